import type { ChatMessage } from '@/platform/chat-service';
import { kindOfAddress, wordsOf } from '../bubbles';
import { translate } from '../texts';
import { kindOf, type MediaKind, MessageType } from '../vocabulary';

const words: Record<MediaKind, string> = {
  image: translate('chat.conversationsList.aPhoto'),
  video: translate('chat.conversationsList.aVideo'),
  audio: translate('chat.conversationsList.anAudio'),
};
const kinds = new Map<unknown, MediaKind>([
  [MessageType.image, 'image'],
  [MessageType.textImage, 'image'],
  [MessageType.video, 'video'],
  [MessageType.textVideo, 'video'],
]);

/** Nobody can hear it here. */
const isVoice = ({ attributes: { type, attachmentUrl } }: ChatMessage) =>
  !!attachmentUrl && (type === MessageType.audio || type === MessageType.textAudio);

/** What was said last, in a line. */
export function previewOf(messages: readonly ChatMessage[], me: string, secretKey?: string) {
  const message = messages.find((one) => !isVoice(one));
  if (!message) return '';
  const { fileType, attributes } = message;
  const { body, isDeciphered } = wordsOf(message, secretKey);
  const kind = isDeciphered
    ? kindOfAddress(body)
    : (kinds.get(attributes.type) ?? (fileType && kindOf(fileType)));
  const isOwn = message.author === me;
  const media = words[kind as MediaKind];
  if (media)
    return translate(`chat.conversationsList.${isOwn ? 'youSentMedia' : 'sentMedia'}`, {
      message: media,
    });
  return isOwn && body ? translate('chat.conversationsList.youSent', { message: body }) : body;
}
