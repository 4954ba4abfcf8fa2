import { type Place, store } from '@/core';
import { type ChatRoot, chatSelectors } from './chatSlice';

type Data = Record<string, unknown>;

/** The hosted service pushes by itself, without the platform's type. */
export const isChatPush = (data: Data) => !!data.twi_message_type;

/** Of the service's present form, of its former one, and of one that is wrapped. */
export function conversationIn(data: Data): string | undefined {
  const { conversation_sid: id = data.channel_sid, data: inner } = data;
  if (typeof id === 'string' && id) return id;
  return inner && typeof inner === 'object' ? conversationIn(inner as Data) : undefined;
}

/** What a new message leads to. */
export function chatPlaceOf(data: Data): Place {
  const conversationId = conversationIn(data);
  return conversationId
    ? { opens: 'chatConversationMessagesListScreen', params: { conversationId } }
    : { opens: 'MessageTab', params: { isNeedNavigate: true } };
}

/** The member is reading that conversation. */
export function isChatInSight(data: Data): boolean {
  const { openId } = chatSelectors.getState(store.getState<ChatRoot>());
  return !!openId && openId === conversationIn(data);
}
