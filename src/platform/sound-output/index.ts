import { requireOptionalNativeModule } from 'expo';
import type { SoundOutput } from './types';

export type { SoundOutput };

type Receiver = { addListener(event: 'growsLoud', listener: () => void): { remove(): void } };

export const soundOutput: SoundOutput = {
  onLoud(listener) {
    // Android's alone: an iPhone pauses whatever plays by itself.
    const receiver = requireOptionalNativeModule<Receiver>('SoundOutput');
    const subscription = receiver?.addListener('growsLoud', listener);
    return () => subscription?.remove();
  },
};
