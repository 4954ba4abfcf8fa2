import type { Unsubscribe } from '../observable';

export type PushMessage = {
  title?: string;
  body?: string;
  /** What the platform's servers sent with it, by its names. Android has every value as text. */
  data: Record<string, unknown>;
};

/** Nothing here asks the member for anything: `permissions.request('notifications')` does. */
export type PushFacility = {
  /** The address of this device for whoever sends it messages. Fails where messages can't come. */
  token(): Promise<string>;
  /** Hears of every new address. */
  onToken(listener: (token: string) => void): Unsubscribe;
  /**
   * Messages that arrive while the application is in front. The listener answers whether the system shows
   * the message as a notification. There is one such listener: a new one takes the place of the last.
   */
  onMessage(listener: (message: PushMessage) => boolean): Unsubscribe;
  /** Notifications that the member pressed, the one that started the application among them. */
  onPress(listener: (message: PushMessage) => void): Unsubscribe;
};
