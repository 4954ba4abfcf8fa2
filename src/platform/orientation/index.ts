import {
  addOrientationChangeListener,
  getOrientationAsync,
  getOrientationLockAsync,
  lockAsync,
  Orientation as Way,
  OrientationLock,
} from 'expo-screen-orientation';
import type { Orientation, Turned } from './types';

export type { Turned };

const allow = (lock: OrientationLock) => void lockAsync(lock).catch(() => undefined);

/** One screen that turns may come before another has gone. */
let turning = 0;

const names: Partial<Record<Way, Turned['orientation']>> = {
  [Way.PORTRAIT_DOWN]: 'PORTRAIT-UPSIDEDOWN',
  [Way.LANDSCAPE_LEFT]: 'LANDSCAPE-LEFT',
  [Way.LANDSCAPE_RIGHT]: 'LANDSCAPE-RIGHT',
};
const told = (way: Way, lock: OrientationLock): Turned => ({
  orientation: names[way] ?? 'PORTRAIT',
  isLocked: lock !== OrientationLock.DEFAULT && lock !== OrientationLock.ALL,
});

export const orientation: Orientation = {
  turnFreely() {
    if (!turning++) allow(OrientationLock.DEFAULT);
    return () => {
      if (!--turning) allow(OrientationLock.PORTRAIT_UP);
    };
  },
  subscribe(listener) {
    let isFirst = true;
    const subscription = addOrientationChangeListener(({ orientationInfo, orientationLock }) => {
      isFirst = false;
      listener(told(orientationInfo.orientation, orientationLock));
    });
    Promise.all([getOrientationAsync(), getOrientationLockAsync()]).then(
      ([way, lock]) => isFirst && listener(told(way, lock)),
      () => undefined,
    );
    return () => {
      isFirst = false;
      subscription.remove();
    };
  },
};
