import type { ClientOptions, Conversation, Message, Paginator } from '@twilio/conversations';
import { type ChatConversation, type ChatMessage, ChatRefusal, type ChatService } from './types';

export type Library = Pick<typeof import('@twilio/conversations'), 'Client'>;

const mostConversations = 1_000;

/**
 * No phone tells the library that the connection is back. Left to itself it would try once in two minutes
 * in the end, and what is written meanwhile fails after twenty seconds.
 */
const options: ClientOptions & { retryPolicy: object } = {
  retryPolicy: { min: 1_000, max: 10_000, randomness: 0.2 },
};

const recordOf = (value: unknown) =>
  (typeof value === 'object' && value !== null && !Array.isArray(value) ? value : {}) as Record<
    string,
    unknown
  >;

const messageOf = (message: Message): ChatMessage => ({
  conversationId: message.conversation.sid,
  index: message.index,
  author: message.author ?? '',
  body: message.body ?? '',
  sentAt: message.dateCreated?.getTime() ?? Date.now(),
  attributes: recordOf(message.attributes),
  fileType: message.attachedMedia?.[0]?.contentType,
});

const conversationOf = (conversation: Conversation): ChatConversation => ({
  id: conversation.sid,
  uniqueName: conversation.uniqueName ?? undefined,
  name: conversation.friendlyName ?? undefined,
  createdBy: conversation.createdBy,
  attributes: recordOf(conversation.attributes),
  lastIndex: conversation.lastMessage?.index,
  readIndex: conversation.lastReadMessageIndex ?? undefined,
  changedAt: (conversation.lastMessage?.dateCreated ?? conversation.dateUpdated)?.getTime() ?? 0,
});

async function allOf<Item>(first: Paginator<Item>, most: number): Promise<Item[]> {
  const items = [...first.items];
  let page = first;
  while (page.hasNextPage && items.length < most) {
    page = await page.nextPage();
    items.push(...page.items);
  }
  return items.slice(0, most);
}

/** The library tells the service's answer as a status, or in its own words alone. */
function codeOf(error: unknown): number {
  const { status, message = '' } = recordOf(error) as { status?: unknown; message?: string };
  const told = /non-success code (\d+)/.exec(String((error as Error)?.message ?? message))?.[1];
  return Number(recordOf(status).code ?? status ?? told);
}
function isRefusal(error: unknown): boolean {
  const code = codeOf(error);
  return code >= 400 && code < 500 && ![401, 408, 429].includes(code);
}

function fail(error: unknown): never {
  throw isRefusal(error) ? new ChatRefusal((error as Error).message) : error;
}

/** Nobody comes in twice: whoever is there already is there. The library itself learns that late. */
const comeIn = (step: Promise<unknown>) =>
  step.catch((error) => (codeOf(error) === 409 ? undefined : fail(error)));

/** The hosted service through its own library, or through what plays it. */
export const hostedThrough = (load: () => Promise<Library>): ChatService => ({
  async open(token, listener) {
    const { Client } = await load();
    const client = new Client(token, options);
    let isReady = false;
    client.on('initialized', () => {
      isReady = true;
      listener.onConnected();
    });
    client.on('connectionStateChanged', (state) => {
      if (isReady && state === 'connected') listener.onConnected();
      // The library tries no more by itself, and doesn't always say that it was for the token.
      if (isReady && (state === 'denied' || state === 'disconnected')) listener.onTokenEnding();
    });
    client.on('initFailed', () => listener.onFailure());
    const told = new Map<string, number>();
    function tell(message: Message) {
      const { sid } = message.conversation;
      told.set(sid, Math.max(message.index, told.get(sid) ?? -1));
      listener.onMessage(messageOf(message));
    }
    client.on('messageAdded', tell);
    client.on('conversationUpdated', ({ conversation, updateReasons }) => {
      if (updateReasons.includes('lastReadMessageIndex')) listener.onRead(conversation.sid);
      const newest = conversation.lastMessage?.index ?? -1;
      // Whatever has been read meanwhile, if only to be counted or marked, is no news to the library.
      if (updateReasons.includes('lastMessage') && newest > (told.get(conversation.sid) ?? -1))
        conversation.getMessages(1, newest, 'backwards').then(
          ({ items }) => items.forEach(tell),
          () => undefined,
        );
    });
    client.on('conversationJoined', (joined) => listener.onJoined(conversationOf(joined)));
    for (const change of ['participantJoined', 'participantLeft'] as const)
      client.on(change, ({ conversation }) => listener.onMembers(conversation.sid));
    client.on('tokenAboutToExpire', () => listener.onTokenEnding());
    client.on('tokenExpired', () => listener.onTokenEnding());

    const at = (id: string) => client.getConversationBySid(id).catch(fail);
    /** Nobody finds by its name a conversation that they aren't in yet, not even who has just made it. */
    const made = new Map<string, Conversation>();
    return {
      async updateToken(fresh) {
        await client.updateToken(fresh);
      },
      async close() {
        client.removeAllListeners();
        await client.shutdown();
      },
      registerPush: (channel, deviceToken) => client.setPushRegistrationId(channel, deviceToken),
      withdrawPush: (channel, deviceToken) => client.removePushRegistrations(channel, deviceToken),

      async conversations() {
        const all = await allOf(await client.getSubscribedConversations(), mostConversations);
        return all.map(conversationOf);
      },
      async find(uniqueName) {
        try {
          return conversationOf(await client.getConversationByUniqueName(uniqueName));
        } catch (error) {
          const own = made.get(uniqueName);
          if (!own && !isRefusal(error)) throw error;
          return own && conversationOf(own);
        }
      },
      async create(uniqueName, attributes) {
        const conversation = await client
          .createConversation({ uniqueName, attributes })
          .catch(fail);
        made.set(uniqueName, conversation);
        await comeIn(conversation.join());
        return conversationOf(conversation);
      },
      async createGroup(friendlyName) {
        const conversation = await client.createConversation({ friendlyName }).catch(fail);
        await comeIn(conversation.join());
        return conversationOf(conversation);
      },
      conversation: (id) => client.getConversationBySid(id).then(conversationOf, () => undefined),
      async remove(id) {
        await (await at(id)).delete().catch(fail);
      },
      async mute(id, isMuted) {
        await (await at(id)).setUserNotificationLevel(isMuted ? 'muted' : 'default');
      },
      async add(id, identity) {
        const conversation = await at(id);
        if (conversation.status !== 'joined') await comeIn(conversation.join());
        await comeIn(conversation.add(identity));
      },
      async members(id) {
        const participants = await (await at(id)).getParticipants().catch(fail);
        return Promise.all(
          participants.map(async (participant) => ({
            id: participant.identity ?? '',
            name: (await participant.getUser()).friendlyName ?? undefined,
          })),
        );
      },

      async page(id, { before, size }) {
        if (before !== undefined && before <= 0) return [];
        const anchor = before === undefined ? undefined : before - 1;
        return (await (await at(id)).getMessages(size, anchor, 'backwards')).items.map(messageOf);
      },
      async unread(id) {
        const conversation = await at(id);
        // None is told of a conversation that the member has never opened.
        const unread = await conversation.getUnreadMessagesCount();
        return unread ?? conversation.getMessagesCount();
      },
      readUpTo: async (id) => (await at(id)).lastReadMessageIndex ?? -1,
      async markRead(id, index) {
        const conversation = await at(id);
        if (index === undefined) await conversation.setAllMessagesRead();
        else await conversation.advanceLastReadMessageIndex(index);
      },
      async send(id, body, attributes) {
        const conversation = await at(id);
        return conversation.sendMessage(body, attributes as Record<string, string>).catch(fail);
      },
      async sendFile(id, { uri, contentType }, attributes) {
        const conversation = await at(id);
        const media = await (await fetch(uri)).blob();
        const message = { contentType, media };
        return conversation.sendMessage(message, attributes as Record<string, string>).catch(fail);
      },
      async fileAddress(id, index) {
        const { items } = await (await at(id)).getMessages(1, index, 'backwards');
        const address = await items[0]?.attachedMedia?.[0]?.getContentTemporaryUrl();
        return address ?? undefined;
      },

      async rename(name) {
        await client.user.updateFriendlyName(name);
      },
      async nameOther(identity, name) {
        const user = await client.getUser(identity);
        if (!user.friendlyName) await user.updateFriendlyName(name);
      },
    };
  },
});

// Evaluated when the chat starts: it is the heaviest library of all.
export const hosted = hostedThrough(() => import('@twilio/conversations'));
