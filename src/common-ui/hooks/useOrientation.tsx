import { createContext, type ReactNode, use, useEffect, useState } from 'react';
import { useWindowDimensions } from 'react-native';
import { scaledSize } from '@/core';
import { observable } from '@/platform/observable';
import { orientation as sensor, type Turned, type WayUp } from '@/platform/orientation';

const upright: Turned = { orientation: 'PORTRAIT', isLocked: false };

const recordOf = (
  { orientation, isLocked }: Turned,
  { width, height }: { width: number; height: number },
  readHeld: () => WayUp,
) => ({
  width,
  height,
  orientation,
  isLocked,
  isPortrait: orientation.startsWith('PORTRAIT'),
  isLandscape: orientation.startsWith('LANDSCAPE'),
  /** How the phone itself is held. Its sensor runs from the first time that somebody reads this. */
  get deviceOrientation() {
    return readHeld();
  },
});

const screen = { width: scaledSize.deviceWidth, height: scaledSize.deviceHeight };
const Current = createContext(recordOf(upright, screen, () => 'PORTRAIT'));

/** How the phone is held, for whoever reads it. */
function useHeld() {
  const [held, setHeld] = useState<WayUp>('PORTRAIT');
  const [isRead] = useState(() => observable(false));
  useEffect(() => {
    const watch = () => stops.push(sensor.watchPhone(setHeld));
    const stops = [isRead.subscribe(watch)];
    if (isRead.get()) watch();
    return () => stops.forEach((stop) => stop());
  }, [isRead]);
  return () => {
    isRead.set(true);
    return held;
  };
}

/** Keeps what stands within up to date on how the application is turned, and the phone. */
export function OrientationProvider({ children }: { children: ReactNode }) {
  const { width, height } = useWindowDimensions();
  const [turned, setTurned] = useState(upright);
  const readHeld = useHeld();
  useEffect(() => sensor.subscribe(setTurned), []);
  return <Current value={recordOf(turned, { width, height }, readHeld)}>{children}</Current>;
}

/** How the application is turned, and its size. Outside a provider it stands upright. */
export const useOrientation = () => use(Current);
