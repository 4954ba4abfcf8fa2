import type { Unsubscribe } from '../observable';

export type SoundOutput = {
  /** Hears when sound is about to come out of the phone itself: its headphones are being pulled out. */
  onLoud(listener: () => void): Unsubscribe;
};
