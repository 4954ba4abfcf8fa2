import { display } from '../display';
import type { Orientation, Turned } from './types';

export type { Turned };

export const orientation: Orientation = {
  /** A page goes with its window. */
  turnFreely: () => () => undefined,
  subscribe(listener) {
    const tell = () => {
      const { width, height } = display.window();
      listener({ orientation: width > height ? 'LANDSCAPE-LEFT' : 'PORTRAIT', isLocked: false });
    };
    tell();
    return display.subscribe(tell);
  },
};
