import type { Unsubscribe } from '../observable';

export type Listening = {
  /** What the receiver's maker gave the operator. */
  keys: { apiKey: string; appSecret: string; appConfig: string };
  /** For whatever the receiver shows by itself. */
  texts: { title: string; message: string; actions: string[] };
  /** A terminal plays its token until somebody has paid: the same one may come again and again. */
  onHeard: (token: string) => void;
  onFailed: (error: Error) => void;
  onCancelled: () => void;
};

/** Hears what a shop's terminal plays to a phone. */
export type SoundReceiver = {
  /** Its decoder is licensed, and comes with the builds of operators who have it. */
  isAvailable(): boolean;
  /** Uses the microphone until it is stopped. */
  listen(listening: Listening): Unsubscribe;
};
