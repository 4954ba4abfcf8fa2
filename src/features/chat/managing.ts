import { store } from '@/core';
import type { HeldFile } from '@/platform/chat-service';
import { push } from '@/platform/push';
import { chatActions } from './chatSlice';
import { inTime, Line } from './line';
import { conversationIn } from './push';

function client() {
  if (!Line.now) throw new Error('The client does not exist');
  return Line.now.client;
}

/** It is gone for everybody who takes part, with all that was written. */
export async function deleteConversation(id: string) {
  await inTime(client().remove(id));
  store.dispatch(chatActions.removed(id));
}

/** Messages of a muted one arrive without being pushed. */
export const setConversationMuted = (id: string, isMuted: boolean) =>
  inTime(client().mute(id, isMuted));

export const clearMessages = (id: string) => void store.dispatch(chatActions.cleared(id));

export async function joinConversationById(id: string) {
  const conversation = await inTime(client().conversation(id));
  if (!conversation) throw new Error(`Conversation with SID "${id}" not found`);
  store.dispatch(chatActions.joined(conversation));
  return conversation;
}

/** Two have a conversation of their own: a group begins with three. */
export async function createGroupConversation(userIds: readonly string[], name: string) {
  if (userIds.length < 3)
    throw new Error('At least 3 userIds are required for create new group conversation');
  return inTime(client().createGroup(name));
}

/** Sends a file within the message itself, as older clients do. */
export const sendHeldFile = (conversationId: string, messageId: string, file: HeldFile) =>
  inTime(client().sendFile(conversationId, file, { messageId, id: messageId }));

/** What the device shows of a conversation just now. */
export const getDisplayedConversationNotifications = async (id: string) =>
  (await push.shown()).filter(({ data }) => conversationIn(data) === id);
