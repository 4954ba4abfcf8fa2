import type { Unsubscribe } from '../observable';

/** "missing" is said of a phone without NFC, and of a build that wants none. */
export type NfcState = 'missing' | 'off' | 'on';

export type Nfc = {
  state(): Promise<NfcState>;
  /** Tells it now, and whenever it changes. */
  follow(listener: (state: NfcState) => void): Unsubscribe;
  /** Where the member switches it on. */
  openSettings(): Promise<void>;
};
