import { simulated } from '../simulation';
import type { SoundOutput } from './types';

export type { SoundOutput };

const hasHeadphones = () => !!simulated.get().headphones;

/** No browser tells of it. */
export const soundOutput: SoundOutput = {
  onLoud(listener) {
    let had = hasHeadphones();
    return simulated.subscribe(() => {
      const pulledOut = had && !hasHeadphones();
      had = hasHeadphones();
      if (pulledOut) listener();
    });
  },
};
