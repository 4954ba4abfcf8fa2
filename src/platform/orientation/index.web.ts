import { display, type Size } from '../display';
import { simulated } from '../simulation';
import type { Orientation, Turned, WayUp } from './types';

export type { Turned, WayUp };

export const orientation: Orientation = {
  /** A page goes with its window. */
  turnFreely: () => () => undefined,
  subscribe(listener) {
    const tell = ({ width, height }: Size) =>
      listener({ orientation: width > height ? 'LANDSCAPE-LEFT' : 'PORTRAIT', isLocked: false });
    tell(display.window());
    return display.subscribe(tell);
  },
  /** Not every browser tells it, and some only to whom the member allows it. */
  watchPhone(listener) {
    const tell = () => {
      const { held } = simulated.get();
      if (held) listener(held);
    };
    const first = setTimeout(tell);
    const stop = simulated.subscribe(tell);
    return () => {
      clearTimeout(first);
      stop();
    };
  },
};
