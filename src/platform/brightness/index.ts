import { Platform } from 'react-native';
import {
  getBrightnessAsync,
  restoreSystemBrightnessAsync,
  setBrightnessAsync,
} from 'expo-brightness';
import { inTurn } from '../inTurn';
import type { Brightness } from './types';

const unreadable = 0.5;

let own: number | undefined;

// Or a slow reading would take the raised level for the member's own.
const steps = inTurn();

/** An iPhone has one level for everything; on Android the application only covers the system's. */
export const brightness: Brightness = {
  raise: () =>
    steps(async () => {
      if (Platform.OS === 'ios') own ??= await getBrightnessAsync().catch(() => unreadable);
      await setBrightnessAsync(1);
    }),
  restore: () =>
    steps(async () => {
      if (Platform.OS !== 'ios') return restoreSystemBrightnessAsync();
      const level = own;
      own = undefined;
      if (level !== undefined) await setBrightnessAsync(level);
    }),
};
