import { type Call, type Known, type News, openLine, type Written } from './standInLine';

type Listener = (told: never) => void;

const base64Of = async (file: Blob) => {
  const bytes = new Uint8Array(await file.arrayBuffer());
  return btoa(Array.from(bytes, (byte) => String.fromCharCode(byte)).join(''));
};

function playConversation(call: Call, first: Known) {
  const { id } = first;
  let record = first;
  /** What was read is no news any more: nobody tells of it. */
  const known = new Set<number>();
  const sent = new Set<number>();
  const ask = <Result>(name: string, given: object = {}) => call<Result>(name, { id, ...given });

  function know({ index, author, body, attributes, sentAt, fileType: contentType }: Written) {
    known.add(index);
    const getContentTemporaryUrl = () => ask('fileAddress', { index });
    return {
      ...{ conversation, index, author, body, attributes },
      dateCreated: new Date(sentAt),
      attachedMedia: contentType ? [{ contentType, getContentTemporaryUrl }] : null,
    };
  }
  const conversation = {
    status: 'notParticipating',
    sid: id,
    uniqueName: first.uniqueName || null,
    friendlyName: first.name ?? null,
    createdBy: first.createdBy,
    attributes: first.attributes,
    dateUpdated: new Date(first.changedAt),
    get lastReadMessageIndex() {
      return record.readIndex ?? null;
    },
    get lastMessage() {
      const { lastIndex: index, changedAt } = record;
      return index === undefined ? undefined : { index, dateCreated: new Date(changedAt) };
    },

    learn(changes: Partial<Known>) {
      record = { ...record, ...changes };
    },
    /** A message as the library tells of it, unless it knows it already. */
    hear(written: Written): object | undefined {
      conversation.learn({ lastIndex: written.index, changedAt: written.sentAt });
      return known.has(written.index) ? undefined : know(written);
    },

    async join() {
      await ask('join');
      return conversation;
    },
    add: (identity: string) => ask('add', { identity }),
    delete: () => ask('remove'),
    setUserNotificationLevel: (level: string) => ask('mute', { isMuted: level === 'muted' }),
    async getParticipants() {
      const members = await ask<{ id: string; name?: string }[]>('members');
      return members.map(({ id: identity, name: friendlyName }) => ({
        identity,
        getUser: async () => ({ friendlyName }),
      }));
    },
    async getMessages(size: number, newest?: number): Promise<{ items: object[] }> {
      const before = newest === undefined ? undefined : newest + 1;
      return { items: (await ask<Written[]>('page', { size, before })).map(know) };
    },
    getUnreadMessagesCount: () => ask<number>('unread'),
    /** Up to the newest that is known here, which the member's own isn't yet when it has just left. */
    async setAllMessagesRead() {
      if (!known.size) await conversation.getMessages(1);
      const newest = Math.max(-1, ...[...known].filter((index) => !sent.has(index)));
      if (newest >= 0) await conversation.advanceLastReadMessageIndex(newest);
    },
    advanceLastReadMessageIndex: (index: number) => ask('read', { index }),
    async sendMessage(message: string | { contentType: string; media: Blob }, attributes: object) {
      const given =
        typeof message === 'string'
          ? { body: message }
          : { contentType: message.contentType, base64: await base64Of(message.media) };
      const index = await ask<number>('body' in given ? 'send' : 'sendFile', {
        ...given,
        attributes,
      });
      sent.add(index);
      return index;
    },
  };
  return conversation;
}
type Conversation = ReturnType<typeof playConversation>;

/**
 * The part of the hosted service's library that is used here, played by the sandbox. It is no kinder than the
 * real one. Its tokens are addresses.
 */
export class Client {
  private readonly listeners = new Map<string, Listener[]>();
  private readonly conversations = new Map<string, Conversation>();
  private readonly line: ReturnType<typeof openLine>;
  private isInitialized = false;
  constructor(token: string) {
    this.line = openLine(token, (news) => this.hear(news));
  }
  private readonly call: Call = (name, given) => this.line.call(name, given);

  on(event: string, listener: Listener) {
    this.listeners.set(event, [...(this.listeners.get(event) ?? []), listener]);
  }
  removeAllListeners = () => this.listeners.clear();
  private emit(event: string, told?: unknown) {
    this.listeners.get(event)?.forEach((listener) => listener(told as never));
  }

  private hear(news: News) {
    if (news.kind === 'tokenEnding') return this.emit('tokenAboutToExpire');
    if (news.kind === 'tokenEnded') return this.emit('tokenExpired');
    if (news.kind === 'listening') {
      if (this.isInitialized) return this.emit('connectionStateChanged', 'connected');
      this.isInitialized = true;
      return this.emit('initialized');
    }
    if (news.kind === 'joined') {
      const joined = this.know(news.conversation);
      joined.status = 'joined';
      return this.emit('conversationJoined', joined);
    }
    const conversation = this.conversations.get(
      news.kind === 'message' ? news.message.conversationId : news.id,
    );
    if (!conversation) return undefined;
    if (news.kind === 'members') return this.emit('participantJoined', { conversation });
    if (news.kind === 'read') conversation.learn({ readIndex: news.index });
    const message = news.kind === 'message' && conversation.hear(news.message);
    if (message) this.emit('messageAdded', message);
    const updateReasons = [news.kind === 'read' ? 'lastReadMessageIndex' : 'lastMessage'];
    return this.emit('conversationUpdated', { conversation, updateReasons });
  }
  private know(record: Known): Conversation {
    const known = this.conversations.get(record.id) ?? playConversation(this.call, record);
    known.learn(record);
    this.conversations.set(record.id, known);
    return known;
  }

  updateToken = (fresh: string) => this.line.updateToken(fresh);
  shutdown = async () => this.line.close();
  setPushRegistrationId = (_channel: string, deviceToken: string) =>
    this.call('registerPush', { deviceToken });
  removePushRegistrations = (_channel: string, deviceToken: string) =>
    this.call('withdrawPush', { deviceToken });

  async getSubscribedConversations() {
    const items = (await this.call<Known[]>('conversations')).map((record) => {
      const conversation = this.know(record);
      conversation.status = 'joined';
      return conversation;
    });
    return { items, hasNextPage: false };
  }
  getConversationBySid = async (id: string) =>
    this.know(await this.call<Known>('conversation', { id }));
  getConversationByUniqueName = async (uniqueName: string) =>
    this.know(await this.call<Known>('find', { uniqueName }));
  createConversation = async ({ friendlyName: name, ...given }: { friendlyName?: string }) =>
    this.know(await this.call<Known>('create', { name, ...given }));

  readonly user = { updateFriendlyName: (name: string) => this.call('rename', { name }) };
  /** Everybody has a name here. */
  getUser = async () => ({ friendlyName: 'Somebody' });
}
