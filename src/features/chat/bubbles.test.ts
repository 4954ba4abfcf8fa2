import { createCipheriv, createHash } from 'node:crypto';
import type { ChatMessage } from '@/platform/chat-service';
import { drawThread } from './bubbles';
import { previewOf } from './list/preview';
import { encipher as encipherText } from './cipher';
import { MessageType } from './vocabulary';

const secretKey = 'a secret of the server';
const conversationId = 'CH1';

function encipher(text: string, header = Buffer.alloc(0)) {
  const digest = createHash('md5')
    .update(conversationId + secretKey)
    .digest('hex');
  const cipher = createCipheriv('aes-192-ecb', Buffer.from(digest, 'base64'), null);
  return Buffer.concat([header, cipher.update(text), cipher.final()]).toString('base64');
}

const from = (author: string, message: Partial<ChatMessage>): ChatMessage => ({
  ...{ conversationId, index: 1, sentAt: 1, body: '', attributes: {} },
  ...message,
  author,
});
const file = 'https://files.example/one';

it.each<[string, Partial<ChatMessage>, object[], own: string, theirs: string]>([
  ['plain', { body: 'Hello' }, [{ text: 'Hello' }], 'You: Hello', 'Hello'],
  ['enciphered', { body: encipher('Olá') }, [{ text: 'Olá' }], 'You: Olá', 'Olá'],
  [
    'enciphered behind a salt',
    { body: encipher('Hello', Buffer.from('Salted__12345678')) },
    [{ text: 'Hello' }],
    'You: Hello',
    'Hello',
  ],
  [
    'an enciphered address of a picture',
    { body: encipher(`${file}.JPG`) },
    [{ picture: `${file}.JPG` }],
    'You: Sent a photo',
    'Sent a photo',
  ],
  [
    'an uploaded video',
    {
      body: 'sent a video.',
      attributes: { type: MessageType.video, attachmentUrl: `${file}.mp4` },
    },
    [{ video: `${file}.mp4` }],
    'You: Sent a video',
    'Sent a video',
  ],
  [
    'a picture with words',
    { body: 'Look', attributes: { type: MessageType.textImage, attachmentUrl: `${file}.png` } },
    [{ picture: `${file}.png` }, { text: 'Look' }],
    'You: Sent a photo',
    'Sent a photo',
  ],
  [
    'a picture that the service holds',
    { fileType: 'image/png' },
    [{ held: { kind: 'image', index: 1 } }],
    'You: Sent a photo',
    'Sent a photo',
  ],
  [
    'a picture that the service holds, with words',
    { fileType: 'image/png', body: 'Look' },
    [{ held: { kind: 'image', index: 1 } }, { text: 'Look' }],
    'You: Sent a photo',
    'Sent a photo',
  ],
  [
    'a spoken message that the service holds',
    { fileType: 'audio/mp4' },
    [{ held: { kind: 'audio', index: 1 } }],
    'You: Sent a audio',
    'Sent a audio',
  ],
  [
    'an enciphered address of a spoken message',
    { body: encipher(`${file}.m4a`) },
    [{ audio: `${file}.m4a` }],
    'You: Sent a audio',
    'Sent a audio',
  ],
  [
    'an enciphered address of a file on this device',
    { body: encipher('file:///private/one.jpg') },
    [{ text: 'file:///private/one.jpg' }],
    'You: file:///private/one.jpg',
    'file:///private/one.jpg',
  ],
  [
    'a document',
    { fileType: 'application/pdf', body: 'The bill' },
    [{ text: 'The bill' }],
    'You: The bill',
    'The bill',
  ],
  ['a sticker', { attributes: { type: MessageType.sticker } }, [], '', ''],
])('shows what was written: %s', (_kind, message, bubbles, own, theirs) => {
  const drawn = drawThread([from('1003', message)], [], secretKey);
  expect(drawn).toMatchObject(bubbles);
  expect(drawn).toHaveLength(bubbles.length);
  const reader = { me: '1001', partners: [{ id: '1003' }], secretKey };
  expect(previewOf([from('1001', message)], reader)).toBe(own);
  expect(previewOf([from('1003', message)], reader)).toBe(theirs);
  const stranger = theirs && `User 1004: ${theirs}`;
  expect(previewOf([from('1004', message)], reader)).toBe(stranger);
});

it('draws once what has come twice, and lets nobody take the place of another’s message', () => {
  const attributes = { messageId: 'ME-1001-1' };
  const messages = [
    from('1003', { index: 3, body: 'Mine now', attributes }),
    from('1001', { index: 2, body: 'Hello', attributes }),
    from('1001', { index: 1, body: 'Hello', attributes }),
  ];
  expect(drawThread(messages, []).map(({ text }) => text)).toEqual(['Mine now', 'Hello']);
});

it.each(['Olá', 'Olá '.repeat(50_000)])('writes in cipher what it reads, however long', (text) => {
  expect(encipherText(text, conversationId, secretKey) === encipher(text)).toBe(true);
});
