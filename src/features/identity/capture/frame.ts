import { scaledSize } from '@/core';
import type { Cut, Photo } from '@/platform/document-camera';
import { isPassport } from '../documents';

type Size = { width: number; height: number };

/** Width to height: of a passport's page, and of a card. */
export const proportionsOf = (documentType: string) => (isPassport(documentType) ? 1.42 : 1.586);

/** Where the document is to be held. It stands in the middle of the camera's picture. */
export function frameOf(documentType: string): Size {
  const width = scaledSize.scale(396);
  return { width, height: width / proportionsOf(documentType) };
}

/** Room around the frame, so that a document that is held a little off keeps its corners. */
const margin = 1.04;

/** What a photo shows within the frame. The camera's picture covers its area, so that some of it lies outside. */
export function cutOf(photo: Photo, area: Size, frame: Size): Cut {
  const { isTurned } = photo;
  const [across, down] = isTurned ? [area.height, area.width] : [area.width, area.height];
  const pixels = Math.min(photo.width / across, photo.height / down) * margin;
  const [wide, high] = isTurned ? [frame.height, frame.width] : [frame.width, frame.height];
  const width = Math.min(Math.round(wide * pixels), photo.width);
  const height = Math.min(Math.round(high * pixels), photo.height);
  return {
    x: Math.round((photo.width - width) / 2),
    y: Math.round((photo.height - height) / 2),
    width,
    height,
  };
}
