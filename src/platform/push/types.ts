import type { Unsubscribe } from '../observable';

export type PushMessage = {
  title?: string;
  body?: string;
  /** What the platform's servers sent along, by their names. Android has every value as text. */
  data: Record<string, unknown>;
  /** When it reached the device, in milliseconds; for one that is shown or pressed. */
  at?: number;
  /** When it was sent, by the clock of who sent it. An iPhone doesn't tell. */
  sentAt?: number;
};

/** Answers true when it has dealt with the message. */
export type MessageListener = (message: PushMessage) => boolean;

/** In which words a message is shown that has none of its own, and through which of Android's channels. */
export type Announcement = { title: string; body: string; channelId: string };

/** Nothing for what isn't to be shown. */
export type AnnouncementOf = (message: PushMessage) => Promise<Announcement | undefined>;

/** How Android announces messages. The build names the one for those that name none. */
export type Channel = { id: string; name: string; sound?: string };

/** Nothing here asks the member for anything: `permissions.request('notifications')` does. */
export type PushFacility = {
  /** Whether the system shows messages while the application isn't in front. */
  isOfSystem: boolean;
  /**
   * Android takes a channel's name and sound from its first making. One more, without a sound, is for what
   * is shown before its words are known.
   */
  makeChannels(channels: Channel[], silentName: string): Promise<void>;
  /** What the platform's servers call this device by; undefined where no message can come. */
  token(): Promise<string | undefined>;
  /** Hears of every later token. */
  onToken(listener: (token: string) => void): Unsubscribe;
  /**
   * Messages that arrive while the application is in front. The system shows those as notifications that
   * no listener has dealt with, and all that arrive at another time.
   */
  onMessage(listener: MessageListener): Unsubscribe;
  /**
   * Android hands on every message that arrives in front, and at any time those that are data alone: it may
   * start the program without a screen for them. Every listener hears of them, and what none has dealt with
   * is shown in these words. An iPhone hands on those for the application alone, and all to a member who
   * wants none shown.
   */
  announceMessages(announcementOf: AnnouncementOf): Promise<void>;
  /** The notifications that the device shows at this moment. */
  shown(): Promise<PushMessage[]>;
  /**
   * Notifications that the member presses. A press that started the application is told to the first who
   * listens.
   */
  onPress(listener: (message: PushMessage) => void): Unsubscribe;
};
