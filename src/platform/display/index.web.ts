import { Appearance, Dimensions } from 'react-native';
import { simulated } from '../simulation';
import type { Display, Size } from './types';

export type { Display, Size };

// To a browser the "screen" is the monitor; the application's screen is the frame it runs in.
function frame(): Size {
  const { width, height } = Dimensions.get('window');
  return { width, height };
}

export const display: Display = {
  screen: frame,
  window: frame,
  // A monitor is none that folds.
  pixels: () => simulated.get().pixels ?? 1,
  isTablet: () => false,
  isDark: () => Appearance.getColorScheme() === 'dark',
  subscribe(listener) {
    const subscription = Dimensions.addEventListener('change', () => listener(frame()));
    return () => subscription.remove();
  },
};
