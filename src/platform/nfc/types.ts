import type { NfcTech, TagEvent } from 'react-native-nfc-manager';
import type { Unsubscribe } from '../observable';

/** "missing" is said of a phone without NFC, and of a build that wants none. */
export type NfcState = 'missing' | 'off' | 'on';

/** What the system tells of a tag. */
export type Tag = TagEvent;

export type CommandTechnology = 'NfcA' | 'IsoDep' | 'NfcV';
/** Some have another name on an iPhone. */
export type TagTechnology = `${NfcTech}`;

export type TagOptions = {
  /** What an iPhone's own sheet says meanwhile. */
  alertMessage?: string;
  /** Gives it up. */
  signal?: AbortSignal;
};

/** A tag that is held to the phone. Messages and commands are bytes. */
export type HeldTag = {
  read(): Promise<Tag | null>;
  ndefStatus(): Promise<{ status: number; capacity: number }>;
  write(message: number[]): Promise<void>;
  format(message: number[]): Promise<void>;
  makeReadOnly(): Promise<void>;
  send(technology: CommandTechnology, command: number[]): Promise<number[]>;
};

/** Each of them fails with a `TagFailure`, or with the system's own error. */
export type Nfc = {
  state(): Promise<NfcState>;
  /** Tells it now, and whenever it changes. */
  follow(listener: (state: NfcState) => void): Unsubscribe;
  /** Where the member switches it on. */
  openSettings(): Promise<void>;
  /** Waits for a tag, which is held until `letGo`. */
  hold(technologies: TagTechnology[], options?: TagOptions): Promise<HeldTag>;
  /** Ends an iPhone's sheet with a last word: a problem's or, as a rule, a good one. */
  letGo(last?: { message: string; isProblem?: boolean }): Promise<void>;
  /** Only looks at the next tag. Nothing when the system ends it before there is one. */
  next(options?: TagOptions): Promise<Tag | undefined>;
};
