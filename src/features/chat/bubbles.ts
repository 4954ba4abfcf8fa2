import type { ChatMessage } from '@/platform/chat-service';
import { decipher } from './cipher';
import type { Outgoing } from './outboxSlice';
import { kindOf, type MediaKind, MessageType } from './vocabulary';

/** What is drawn of a message: its text, a picture, a video or a sound. */
export type Bubble = {
  /** The same before and after it was sent. */
  key: string;
  author: string;
  at: number;
  text?: string;
  picture?: string;
  /** A smaller one of the picture. */
  thumbnail?: string;
  video?: string;
  audio?: string;
  /** The service itself holds the file, at this place of the conversation. */
  held?: { kind: MediaKind; index: number };
  /** It isn't sent yet. */
  sending?: Pick<Outgoing, 'hasFailed'>;
};

/** Of one without a text. */
export function mediaKindOf({ video, audio, held }: Bubble): MediaKind {
  if (held) return held.kind;
  if (video) return 'video';
  return audio ? 'audio' : 'image';
}

const endings: Record<MediaKind, RegExp> = {
  image: /\.(jpe?g|png|gif|bmp|svg|webp|tiff?)$/i,
  video: /\.(mp4|mkv|avi|mov|wmv|flv|webm|mpe?g|3gp|m4v)$/i,
  audio: /\.(mp3|wav|aac|flac|ogg|m4a|wma|opus|aiff?|m4b)$/i,
};

const isOfWeb = (text: string) => /^https?:\/\//i.test(text);

/**
 * What an address of the web leads to, by the ending of its file. Nobody else has a say in what is shown of
 * this device's own files.
 */
export function kindOfAddress(text: string): MediaKind | undefined {
  if (!isOfWeb(text)) return undefined;
  return (Object.keys(endings) as MediaKind[]).find((kind) => endings[kind].test(text));
}

const textOf = (value: unknown) => (typeof value === 'string' && value ? value : undefined);

const webAddress = (value: unknown) =>
  typeof value === 'string' && isOfWeb(value) ? value : undefined;

/** What was written, in plain text. */
export function wordsOf(
  { body, conversationId, fileType }: Pick<ChatMessage, 'body' | 'conversationId' | 'fileType'>,
  secretKey?: string,
) {
  const deciphered = secretKey && !fileType && decipher(body, conversationId, secretKey);
  return { body: deciphered || body, isDeciphered: !!deciphered };
}

function draw(message: ChatMessage, secretKey?: string): Bubble[] {
  const { author, index, sentAt: at, fileType, attributes } = message;
  const { messageId, type, attachmentUrl, thumbnailUrl } = attributes;
  const key = textOf(messageId) ? `${author} ${messageId}` : String(index);
  const own = { key, author, at };
  const address = webAddress(attachmentUrl);
  const picture = { picture: address, thumbnail: webAddress(thumbnailUrl) };
  const { image, video, text, textImage, textVideo } = MessageType;

  if (type === textImage || type === textVideo)
    return [
      { ...own, ...(type === textImage ? picture : { video: address }), key: `${key} media` },
      { ...own, text: message.body },
    ];
  if (type !== undefined && type !== text && type !== image && type !== video) return [];
  if (address && type === image) return [{ ...own, ...picture }];
  if (address && type === video) return [{ ...own, video: address }];

  const fileKind = kindOf(fileType);
  if (fileKind === 'image' || fileKind === 'video' || fileKind === 'audio') {
    const media: Bubble = { ...own, held: { kind: fileKind, index } };
    return message.body
      ? [
          { ...media, key: `${key} media` },
          { ...own, text: message.body },
        ]
      : [media];
  }
  // There is nothing here that other files are shown by.
  if (fileType && !message.body) return [];
  const { body, isDeciphered } = wordsOf(message, secretKey);
  const kind = isDeciphered ? kindOfAddress(body) : undefined;
  if (kind === 'image') return [{ ...own, picture: body }];
  if (kind === 'video') return [{ ...own, video: body }];
  return kind === 'audio' ? [{ ...own, audio: body }] : [{ ...own, text: body }];
}

const drawn = new WeakMap<ChatMessage, { secretKey?: string; bubbles: Bubble[] }>();

/** Worked out once for each message: a long thread is redrawn often. */
function bubblesOf(message: ChatMessage, secretKey?: string): Bubble[] {
  const known = drawn.get(message);
  if (known && known.secretKey === secretKey) return known.bubbles;
  const bubbles = draw(message, secretKey);
  drawn.set(message, { secretKey, bubbles });
  return bubbles;
}

const waiting = new WeakMap<Outgoing, Bubble>();
function bubbleToSend(message: Outgoing): Bubble {
  const known = waiting.get(message);
  if (known) return known;
  const { id, author, writtenAt: at, body, type, file, hasFailed } = message;
  const own = { key: `${author} ${id}`, author, at, sending: { hasFailed } };
  const bubble =
    type === MessageType.text
      ? { ...own, text: body }
      : { ...own, [type === MessageType.video ? 'video' : 'picture']: file?.uri };
  waiting.set(message, bubble);
  return bubble;
}

/** All of a conversation, the newest first. What has come twice is drawn once. */
export function drawThread(
  messages: readonly ChatMessage[],
  outgoing: readonly Outgoing[],
  secretKey?: string,
): Bubble[] {
  const keys = new Set<string>();
  return [
    ...outgoing.map(bubbleToSend).reverse(),
    ...messages.flatMap((message) => bubblesOf(message, secretKey)),
  ].filter(({ key }) => !keys.has(key) && keys.add(key));
}
