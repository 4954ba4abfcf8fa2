import { PixelRatio } from 'react-native';
import { scaledSize } from '@/core';

/** Of a coupon or ticket, in lengths of the design. */
export const WalletTabItemWidth = 396;

/** Where each height stands in what `fetchWalletItemHeights` gives. */
export const BACKGROUND = 0;
export const ITEM = 1;

/** A window of this height, at this pixel ratio, draws the design as it is. */
const reference = { height: 956, ratio: 3 };

/**
 * The heights of the paper that a coupon or ticket lies on and of what stands on it, in lengths of the
 * design. They make up for what differs between screens of the same width.
 */
export function fetchWalletItemHeights(
  height = scaledSize.deviceHeight,
  pixelRatio = PixelRatio.get(),
): [background: number, item: number] {
  const ratio = Math.round(pixelRatio * 2) / 2;
  const offRatio = Math.abs(ratio - reference.ratio);
  let off = Math.abs(reference.height - height);
  while (off >= 25 * (offRatio + 1)) off /= 3;

  if (ratio === reference.ratio && height < 900)
    return [106 + Math.ceil(2 * off), 100 + Math.floor(off / 2)];

  // Only a ratio above 1 brings the pixels down to the points, and nothing is below no points at all.
  if (ratio <= 1 || !off) return [106, 100];
  let pixels = Math.abs(reference.height * reference.ratio - height * ratio);
  while (pixels >= off) pixels /= ratio;
  return [106 + Math.ceil(pixels), 100 + Math.floor(pixels - pixels * offRatio)];
}
