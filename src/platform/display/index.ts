import { Appearance, Dimensions } from 'react-native';
import { DeviceType, deviceType } from 'expo-device';
import type { Display, Size } from './types';

export type { Display, Size };

const size = ({ width, height }: Size): Size => ({ width, height });

/** The program may start while the phone lies on its side, for a push message during a film, say. */
function upright({ width, height }: Size): Size {
  return { width: Math.min(width, height), height: Math.max(width, height) };
}

export const display: Display = {
  screen: () => upright(Dimensions.get('screen')),
  window: () => upright(Dimensions.get('window')),
  isTablet: () => deviceType === DeviceType.TABLET,
  isDark: () => Appearance.getColorScheme() === 'dark',
  subscribe(listener) {
    const subscription = Dimensions.addEventListener('change', ({ screen }) =>
      listener(size(screen)),
    );
    return () => subscription.remove();
  },
};
