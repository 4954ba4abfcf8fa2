/** The kinds of messages, as all clients write them into a message's attributes. */
export const MessageType = {
  text: 0,
  sticker: 1,
  image: 2,
  video: 3,
  audio: 4,
  textImage: 7,
  textVideo: 8,
  textAudio: 9,
  textOther: 10,
} as const;
export type MessageType = (typeof MessageType)[keyof typeof MessageType];

export type MediaKind = 'image' | 'video' | 'audio';

/** "image/jpeg" is an image. */
export const kindOf = (contentType = '') => contentType.split('/')[0] as MediaKind | string;
