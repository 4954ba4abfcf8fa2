/** What a member has written, as the service keeps it. */
export type ChatMessage = {
  conversationId: string;
  /** Its place: later messages have higher ones, and there may be gaps. */
  index: number;
  /** The writer's user id. */
  author: string;
  body: string;
  sentAt: number;
  /** What clients agree on among themselves. */
  attributes: Record<string, unknown>;
  /** Of a file that the service itself holds: "image/jpeg" and the like. */
  fileType?: string;
};

export type ChatConversation = {
  id: string;
  uniqueName?: string;
  name?: string;
  createdBy: string;
  attributes: Record<string, unknown>;
  /** Of the newest message; without one nobody has written yet. */
  lastIndex?: number;
  /** Of the newest one that the member has read, where the service can tell. */
  readIndex?: number;
  changedAt: number;
};

export type HeldFile = { uri: string; contentType: string };

export type ChatMember = { id: string; name?: string };

/** The service has said no: asking again changes nothing. Any other failure may pass. */
export class ChatRefusal extends Error {}

export type ChatListener = {
  /** Of any conversation, the member's own included. */
  onMessage(message: ChatMessage): void;
  /** The member has read on, perhaps on another device. */
  onRead(conversationId: string): void;
  /** Somebody has opened a conversation with the member. */
  onJoined(conversation: ChatConversation): void;
  /** Somebody else has come into a conversation, or has left it. */
  onMembers(conversationId: string): void;
  /** For the first time, or anew: what came meanwhile may not have been told. */
  onConnected(): void;
  /** This client will never connect. */
  onFailure(): void;
  /** It ends soon, or has ended. */
  onTokenEnding(): void;
};

/** What phones are reached by. */
type PushChannel = 'fcm' | 'apn';

/** The member's line to the hosted chat service. */
export type ChatClient = {
  /** Goes on with a fresh token. */
  updateToken(token: string): Promise<void>;
  close(): Promise<void>;
  registerPush(channel: PushChannel, deviceToken: string): Promise<void>;
  withdrawPush(channel: PushChannel, deviceToken: string): Promise<void>;

  /** At most 1,000. */
  conversations(): Promise<ChatConversation[]>;
  find(uniqueName: string): Promise<ChatConversation | undefined>;
  create(uniqueName: string, attributes: Record<string, string>): Promise<ChatConversation>;
  /** One of many, with nobody in it but the member. */
  createGroup(name: string): Promise<ChatConversation>;
  /** Undefined where there is none, or it isn't the member's. */
  conversation(id: string): Promise<ChatConversation | undefined>;
  /** For everybody. */
  remove(id: string): Promise<void>;
  /** Whether its messages are pushed to the member. */
  mute(id: string, isMuted: boolean): Promise<void>;
  /** Brings somebody into a conversation. Who is there already stays. */
  add(id: string, identity: string): Promise<void>;
  members(id: string): Promise<ChatMember[]>;

  /** The newest messages below an index, or of all; the oldest first. */
  page(id: string, asked: { before?: number; size: number }): Promise<ChatMessage[]>;
  /** A number that lags behind a little, and counts the member's own messages too. */
  unread(id: string): Promise<number>;
  /** The newest message that the member has read, or -1. */
  readUpTo(id: string): Promise<number>;
  /** All that is there, or up to an index. */
  markRead(id: string, index?: number): Promise<void>;
  send(id: string, body: string, attributes: Record<string, unknown>): Promise<number>;
  /** The service itself holds the file, which lies at an address of this device. */
  sendFile(id: string, file: HeldFile, attributes: Record<string, unknown>): Promise<number>;
  /** Where the file of a message can be fetched for a while. */
  fileAddress(id: string, index: number): Promise<string | undefined>;

  /** What others call the member. */
  rename(name: string): Promise<void>;
  /** Names somebody who has no name yet. */
  nameOther(identity: string, name: string): Promise<void>;
};

export type ChatService = {
  /** Gives a client that connects by itself, and again whenever the connection comes back. */
  open(token: string, listener: ChatListener): Promise<ChatClient>;
};
