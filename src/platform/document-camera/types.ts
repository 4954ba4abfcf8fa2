import type { Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

/** Small print stays sharp, at a sixth of the size. */
export const jpegQuality = 0.85;

/** In pixels. Its address is whole: whatever shows or reads pictures takes it as it is. */
export type Photo = {
  address: string;
  width: number;
  height: number;
  /** Whether it lies on its side, compared with what the camera's view has shown. */
  isTurned?: boolean;
};

/** Of a photo, in its pixels. */
export type Cut = { x: number; y: number; width: number; height: number };

export type DocumentCameraHandle = { takePhoto(): Promise<Photo> };

/**
 * The picture of the back camera, which fills its area. Whether there is a camera, and whether it may be
 * used, is told by `permissions.check('camera')`.
 */
export type DocumentCameraProps = {
  ref?: Ref<DocumentCameraHandle>;
  /** Off, the camera rests. */
  isActive: boolean;
  /** Lights what is photographed, for the moment of the photo. */
  hasFlash?: boolean;
  onReady?: () => void;
  /** There will be no picture: the camera is missing, forbidden, or held by another application. */
  onError?: (error: Error) => void;
  style?: StyleProp<ViewStyle>;
};

/** Pictures of documents. They lie where the system may clear up, and nowhere else. */
export type DocumentPictures = {
  /** Whether the member can choose a picture in place of taking one, and whether there is a flash. */
  canPick: boolean;
  hasFlash: boolean;
  /** Nothing when the member chooses none. */
  pick(): Promise<Photo | undefined>;
  /**
   * Keeps what the cut holds of a photo, or all of it, at most as large as asked for, and drops the photo.
   * Gives the new picture's address.
   */
  keep(photo: Photo, options: { cut?: Cut; longestSide: number }): Promise<string>;
  remove(address: string): Promise<void>;
  /** Also those of a run that was ended in the middle. */
  removeAll(): Promise<void>;
};
