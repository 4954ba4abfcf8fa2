import {
  addOrientationChangeListener,
  getOrientationAsync,
  getOrientationLockAsync,
  lockAsync,
  Orientation as Way,
  OrientationLock,
} from 'expo-screen-orientation';
import { observable } from '../observable';
import { os } from '../os';
import { heldBy } from './heldBy';
import type { Orientation, Turned, WayUp } from './types';

export type { Turned, WayUp };

const allow = (lock: OrientationLock) => void lockAsync(lock).catch(() => undefined);

/** One screen that turns may come before another has gone. */
let turning = 0;

const names: Partial<Record<Way, WayUp>> = {
  [Way.PORTRAIT_DOWN]: 'PORTRAIT-UPSIDEDOWN',
  [Way.LANDSCAPE_LEFT]: 'LANDSCAPE-LEFT',
  [Way.LANDSCAPE_RIGHT]: 'LANDSCAPE-RIGHT',
};
const told = (way: Way, lock: OrientationLock): Turned => ({
  orientation: names[way] ?? 'PORTRAIT',
  isLocked: lock !== OrientationLock.DEFAULT && lock !== OrientationLock.ALL,
});

/** Milliseconds from one reading of the sensor to the next. */
const pace = 100;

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
  watchPhone(listener) {
    const held = observable<WayUp>('PORTRAIT');
    held.subscribe(listener);
    let sensor: { remove(): void } | undefined;
    let isStopped = false;
    const start = async () => {
      const { Accelerometer } = await import('expo-sensors');
      if (isStopped) return;
      // An iPhone tells where gravity pulls, Android what holds against it.
      const up = os() === 'ios' ? -1 : 1;
      Accelerometer.setUpdateInterval(pace);
      sensor = Accelerometer.addListener(({ x, y }) =>
        held.set(heldBy({ x: x * up, y: y * up }, held.get())),
      );
    };
    // A build without the module has a phone that is always upright.
    start().catch(() => undefined);
    return () => {
      isStopped = true;
      sensor?.remove();
    };
  },
};
