import { lockAsync, OrientationLock } from 'expo-screen-orientation';
import type { Orientation } from './types';

const allow = (lock: OrientationLock) => void lockAsync(lock).catch(() => undefined);

/** One screen that turns may come before another has gone. */
let turning = 0;

export const orientation: Orientation = {
  turnFreely() {
    if (!turning++) allow(OrientationLock.DEFAULT);
    return () => {
      if (!--turning) allow(OrientationLock.PORTRAIT_UP);
    };
  },
};
