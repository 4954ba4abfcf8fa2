import { createSlice, isAnyOf, type PayloadAction } from '@reduxjs/toolkit';
import { deregisterAction, forgetFormerMember, type Holding, logoutAction } from '@/core';
import type { ChatMessage } from '@/platform/chat-service';
import { chatActions } from './chatSlice';
import type { MessageType } from './vocabulary';

export type MediaFile = { uri: string; contentType: string; name?: string };

/** To whom: into a conversation, or to somebody with whom there is none yet. */
export type Address = { conversationId?: string; userId?: string; name?: string };

/** A message that the service hasn't confirmed. */
export type Outgoing = Address & {
  /** Travels with the message, so that it is known again. */
  id: string;
  author: string;
  body: string;
  type: MessageType;
  writtenAt: number;
  /** The newest message that was known then: this one's place is behind it. */
  after?: number;
  file?: MediaFile;
  /** It has left, or may have. */
  isTried?: boolean;
  /** It didn't leave at once: another tab may have sent it meanwhile. */
  hasWaited?: boolean;
  /** It waits for the member to try again. */
  hasFailed?: boolean;
};

/** In the order in which they were written. They outlive a restart: no message is lost. */
type OutboxState = { messages: Outgoing[] };

const initialState: OutboxState = { messages: [] };

/** Messages for the same ears go one after the other. */
export const isFor = (one: Address, other: Address) =>
  (!!one.conversationId && one.conversationId === other.conversationId) ||
  (!!one.userId && one.userId === other.userId);

function forget(state: OutboxState, arrived: ChatMessage[]) {
  const names = new Set(
    arrived.map(({ author, attributes }) => `${author} ${attributes.messageId}`),
  );
  const left = state.messages.filter(({ author, id }) => !names.has(`${author} ${id}`));
  if (left.length < state.messages.length) state.messages = left;
}

const slice = createSlice({
  name: 'chatOutbox',
  initialState,
  reducers: {
    written(state, { payload }: PayloadAction<Outgoing>) {
      state.messages.push(payload);
    },
    /** There is a conversation with somebody now. */
    addressed(
      { messages },
      { payload }: PayloadAction<{ userId: string; conversationId: string }>,
    ) {
      for (const message of messages)
        if (!message.conversationId && message.userId === payload.userId)
          message.conversationId = payload.conversationId;
    },
    waited({ messages }) {
      for (const message of messages) message.hasWaited = true;
    },
    tried({ messages }, { payload: id }: PayloadAction<string>) {
      for (const message of messages) if (message.id === id) message.isTried = true;
    },
    failed({ messages }, { payload: ids }: PayloadAction<string[]>) {
      for (const message of messages) if (ids.includes(message.id)) message.hasFailed = true;
    },
    triedAgain({ messages }, { payload: to }: PayloadAction<Address>) {
      for (const message of messages) if (isFor(message, to)) message.hasFailed = false;
    },
    /** Nobody knows what has become of those that were under way when the program ended. */
    restored(state, { payload: me }: PayloadAction<string>) {
      state.messages = state.messages.filter(({ author }) => author === me);
      for (const message of state.messages) if (message.isTried) message.hasFailed = true;
    },
    dropped(state, { payload: id }: PayloadAction<string>) {
      state.messages = state.messages.filter((message) => message.id !== id);
    },
  },
  extraReducers: (builder) =>
    builder
      .addCase(logoutAction, (state, { payload }) => (payload?.isWanted ? initialState : state))
      .addCase(chatActions.removed, (state, { payload: id }) => {
        state.messages = state.messages.filter(({ conversationId }) => conversationId !== id);
      })
      .addMatcher(isAnyOf(deregisterAction, forgetFormerMember), () => initialState)
      .addMatcher(isAnyOf(chatActions.received, chatActions.paged), (state, { payload }) =>
        forget(state, 'page' in payload ? payload.page : [payload.message]),
      ),
});

/** After a session that ran out, the same member finds again what couldn't be sent in it. */
export const outboxSlice = {
  ...slice,
  survivesRestart: true,
  isOnlyHere: true,
  survivesSignOut: true,
};
export const outboxActions = slice.actions;
export type OutboxRoot = Holding<typeof outboxSlice>;
export const getOutbox = (root: OutboxRoot) => root.chatOutbox.messages;
