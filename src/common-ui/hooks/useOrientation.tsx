import { createContext, type ReactNode, use, useEffect, useState } from 'react';
import { useWindowDimensions } from 'react-native';
import { scaledSize } from '@/core';
import { orientation as sensor, type Turned } from '@/platform/orientation';

const upright: Turned = { orientation: 'PORTRAIT', isLocked: false };

const recordOf = ({ orientation, isLocked }: Turned, width: number, height: number) => ({
  width,
  height,
  orientation,
  isLocked,
  isPortrait: orientation.startsWith('PORTRAIT'),
  isLandscape: orientation.startsWith('LANDSCAPE'),
});

const Current = createContext(recordOf(upright, scaledSize.deviceWidth, scaledSize.deviceHeight));

/** Keeps what stands within up to date on how the application is turned. */
export function OrientationProvider({ children }: { children: ReactNode }) {
  const { width, height } = useWindowDimensions();
  const [turned, setTurned] = useState(upright);
  useEffect(() => sensor.subscribe(setTurned), []);
  return <Current value={recordOf(turned, width, height)}>{children}</Current>;
}

/** How the application is turned, and its size. Outside a provider it stands upright. */
export const useOrientation = () => use(Current);
