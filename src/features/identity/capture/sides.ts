/** Why a side is photographed: for the first time, or again from its preview. */
export const TakePictureSide = {
  frontSize: 0,
  preTakeFrontSize: 1,
  backSide: 2,
  preTakeBackSize: 3,
} as const;
export type TakePictureSide = (typeof TakePictureSide)[keyof typeof TakePictureSide];

export const PreviewPictureSide = { frontSize: 0, backSide: 1 } as const;
export type PreviewPictureSide = (typeof PreviewPictureSide)[keyof typeof PreviewPictureSide];
