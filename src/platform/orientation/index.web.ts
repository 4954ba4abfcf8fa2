import { display, type Size } from '../display';
import type { Orientation, Turned } from './types';

export type { Turned };

export const orientation: Orientation = {
  /** A page goes with its window. */
  turnFreely: () => () => undefined,
  subscribe(listener) {
    const tell = ({ width, height }: Size) =>
      listener({ orientation: width > height ? 'LANDSCAPE-LEFT' : 'PORTRAIT', isLocked: false });
    tell(display.window());
    return display.subscribe(tell);
  },
};
