import type { WayUp } from './types';

/** Of gravity's 1: with less of it along the screen, the phone lies flat. */
const leastAlong = 0.4;

/** How many times more one edge has to be up than its neighbour. Between two, none is. */
const clearly = 2;

/**
 * How a phone is held, where `x` and `y` say how far its right edge and its top are up. What is neither one
 * way nor another stays as it was.
 */
export function heldBy({ x, y }: { x: number; y: number }, last: WayUp): WayUp {
  const [across, along] = [Math.abs(x), Math.abs(y)];
  if (Math.max(across, along) < leastAlong) return last;
  if (along > across * clearly) return y > 0 ? 'PORTRAIT' : 'PORTRAIT-UPSIDEDOWN';
  if (across > along * clearly) return x > 0 ? 'LANDSCAPE-RIGHT' : 'LANDSCAPE-LEFT';
  return last;
}
