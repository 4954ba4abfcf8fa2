import { store } from '@/core';
import type { PushMessage } from '@/platform/push';
import { kindOfAddress } from './bubbles';
import { type ChatRoot, chatSelectors } from './chatSlice';
import { decipher } from './cipher';
import { namesOf } from './names';
import { conversationIn } from './push';
import { mediaWords, translate } from './texts';

const textOf = (value: unknown) => (typeof value === 'string' ? value : '');

/** What may be a text in cipher, which has whole blocks of 16 bytes. */
const cipherLike = /[a-z\d+/]{22,}={0,2}/gi;
const isWhole = (word: string) =>
  word.length % 4 === 0 && ((word.replace(/=+$/, '').length * 3) >> 2) % 16 === 0;

/** A pushed message in words that can be read: the service hands on whatever was written, and by whose number. */
export function readPush({ title, body, data }: PushMessage): PushMessage {
  const id = conversationIn(data) ?? '';
  const root = store.exists() ? store.getState<ChatRoot>() : undefined;
  const secretKey = root && chatSelectors.getSecretKey(root);
  const { others = [] } = (root && chatSelectors.getConversation(root, id)) ?? {};
  const author = others.find((member) => member.id === data.author);

  function read(word: string) {
    if (!isWhole(word)) return word;
    const text = secretKey && decipher(word, id, secretKey);
    if (!text) return translate('chat.notification.newMessage');
    const kind = kindOfAddress(text);
    return kind
      ? translate('chat.conversationsList.sentMedia', { message: mediaWords[kind] })
      : text;
  }
  return {
    title: title || (author ? namesOf([author]) : textOf(data.author)),
    body: (body || textOf(data.twi_body)).replace(cipherLike, read),
    data,
  };
}
