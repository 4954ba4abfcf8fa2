import { createSlice, original, type PayloadAction } from '@reduxjs/toolkit';
import type { Holding } from '@/core';
import type { ChatConversation, ChatMember, ChatMessage } from '@/platform/chat-service';
import { byAge, type Thread, withMessage, withPage } from './threads';

export type Conversation = ChatConversation & {
  unread: number;
  /** Everybody who takes part but the member, once it is known. */
  others?: ChatMember[];
  /** The platform's own, in which nobody would get what the member writes. */
  isOneWay?: boolean;
};

/** What the chat service has told. Nothing of it outlives the session. */
type ChatState = {
  /** Of the list of conversations. */
  progress: 'waiting' | 'failed' | 'loaded';
  /** Opens texts that were written in cipher. */
  secretKey?: string;
  conversations: Partial<Record<string, Conversation>>;
  threads: Partial<Record<string, Thread>>;
  /** The conversation on the screen. */
  openId?: string;
};

const initialState: ChatState = { progress: 'waiting', conversations: {}, threads: {} };

/** Without a watcher on each of its messages: a long thread has thousands. */
const plain = (thread?: Thread) => thread && original(thread);

/** Whichever way it is learnt of: one new message counts as one. */
function takeNews(
  conversation: Conversation | undefined,
  { index, sentAt }: ChatMessage,
  isOwn: boolean,
) {
  if (!conversation || index <= (conversation.lastIndex ?? -1)) return;
  Object.assign(conversation, { lastIndex: index, changedAt: sentAt });
  if (!isOwn) conversation.unread += 1;
}

type Of<Part> = PayloadAction<{ id: string } & Part>;

export const chatSlice = createSlice({
  name: 'chat',
  reducerPath: 'chatState',
  initialState: initialState as ChatState,
  reducers: {
    setSecretKey(state, { payload }: PayloadAction<string | undefined>) {
      state.secretKey = payload;
    },
    listFailed(state) {
      if (state.progress === 'waiting') state.progress = 'failed';
    },
    listWanted(state) {
      if (state.progress === 'failed') state.progress = 'waiting';
    },
    listed(state, { payload }: PayloadAction<ChatConversation[]>) {
      const known = state.conversations;
      state.progress = 'loaded';
      state.conversations = Object.fromEntries(
        payload.map((one) => [one.id, { unread: 0, ...known[one.id], ...one }]),
      );
    },
    /** It is new to the member: opened by somebody, or found by the member. */
    joined({ conversations }, { payload }: PayloadAction<ChatConversation>) {
      conversations[payload.id] ??= { ...payload, unread: 0 };
    },
    counted({ conversations }, { payload: { id, unread } }: Of<{ unread: number }>) {
      const conversation = conversations[id];
      if (conversation) conversation.unread = unread;
    },
    introduced(
      { conversations },
      {
        payload: { id, others, isOneWay },
      }: Of<Required<Pick<Conversation, 'others' | 'isOneWay'>>>,
    ) {
      const conversation = conversations[id];
      if (conversation) Object.assign(conversation, { others, isOneWay });
    },
    received(
      { conversations, threads },
      { payload: { message, isOwn } }: PayloadAction<{ message: ChatMessage; isOwn: boolean }>,
    ) {
      const { conversationId: id } = message;
      takeNews(conversations[id], message, isOwn);
      threads[id] = withMessage(plain(threads[id]), message);
    },
    paged(
      { conversations, threads },
      {
        payload: { id, me, page, size, before },
      }: Of<{ me: string; page: ChatMessage[]; size: number; before?: number }>,
    ) {
      for (const message of page) takeNews(conversations[id], message, message.author === me);
      threads[id] = withPage(plain(threads[id]), page, { size, before });
    },
    /** What was read of it is forgotten, and is read anew when it is shown. */
    cleared({ threads }, { payload: id }: PayloadAction<string>) {
      delete threads[id];
    },
    removed({ conversations, threads }, { payload: id }: PayloadAction<string>) {
      delete conversations[id];
      delete threads[id];
    },
    setOpen(state, { payload }: PayloadAction<string | undefined>) {
      state.openId = payload;
    },
  },
});

export const chatActions = chatSlice.actions;
export type ChatRoot = Holding<typeof chatSlice>;

const isBetweenTwo = ({ attributes: { type, conversationType } }: ChatConversation) =>
  type === 'p2p' || conversationType === 'p2p';

export const chatSelectors = {
  getState: (root: ChatRoot) => root.chatState,
  getConversations: (root: ChatRoot) => root.chatState.conversations,
  getConversation: (root: ChatRoot, id = '') => root.chatState.conversations[id],
  getThread: (root: ChatRoot, id = '') => root.chatState.threads[id],
  getSecretKey: (root: ChatRoot) => root.chatState.secretKey,
};

/** The conversations between two, the latest first. */
export const latestFirst = (conversations: ChatState['conversations']): Conversation[] =>
  Object.values(conversations)
    .filter((one) => one !== undefined)
    .filter(isBetweenTwo)
    .sort(byAge);

/** What all clients call the conversation of two members. Some were named the other way round. */
export function namesBetween(one: string, other: string): [string, string] {
  const [first, second] = [one, other].sort();
  return [`${first}-${second}`, `${second}-${first}`];
}

/**
 * Whom a conversation of two is with. Who isn't in it, yet or any more, is known by its name alone, or else as
 * the one who has made it: anybody may name one as they like, but not as somebody else.
 */
export function partnersIn(conversation: Conversation, me: string): ChatMember[] {
  const { others = [], isOneWay, uniqueName, createdBy } = conversation;
  if (others.length || isOneWay) return others;
  const both = uniqueName?.split('-') ?? [];
  const named = both.length === 2 && both.includes(me) ? both : [];
  const id = [...named, createdBy].find((one) => one !== me && Number(one) > 0);
  return id ? [{ id }] : [];
}

/** The platform itself writes as nobody who could be asked. */
export const platform = '0';

/** Anybody may name a conversation after two others. It is theirs only where no third one reads along. */
export const isFreeOfOthers = (members: readonly ChatMember[], userId: string) =>
  members.every(({ id }) => id === userId || id === platform);

/** The conversation with somebody, where there is one. */
export function conversationWith(
  conversations: ChatState['conversations'],
  me: string,
  userId: string,
): Conversation | undefined {
  const all = Object.values(conversations);
  for (const name of namesBetween(me, userId)) {
    const found = all.find((one) => one?.uniqueName === name);
    if (found && isFreeOfOthers(found.others ?? [], userId)) return found;
  }
  return undefined;
}
