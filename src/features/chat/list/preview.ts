import type { ChatMember, ChatMessage } from '@/platform/chat-service';
import { kindOfAddress, wordsOf } from '../bubbles';
import { isToBeNamed, nameIn } from '../names';
import type { Outgoing } from '../outboxSlice';
import { mediaWords, translate } from '../texts';
import { kindOf, type MediaKind, MessageType } from '../vocabulary';

const kinds = new Map<unknown, MediaKind>([
  [MessageType.image, 'image'],
  [MessageType.textImage, 'image'],
  [MessageType.video, 'video'],
  [MessageType.textVideo, 'video'],
]);

/** Nobody can hear it here. */
const isVoice = ({ attributes: { type, attachmentUrl } }: Said) =>
  !!attachmentUrl && (type === MessageType.audio || type === MessageType.textAudio);

type Said = Pick<ChatMessage, 'author' | 'body' | 'conversationId' | 'fileType' | 'attributes'>;

/** One that is still to be sent has been said already. */
export const saidIn = ({ author, body, type, conversationId = '' }: Outgoing): Said => ({
  ...{ author, body, conversationId },
  attributes: { type },
});

type Reader = {
  me: string;
  /** Whom the conversation is shown as being with. */
  partners: readonly ChatMember[];
  secretKey?: string;
};

/** What was said last, in a line. */
export function previewOf(messages: readonly Said[], { me, partners, secretKey }: Reader) {
  const message = messages.find((one) => !isVoice(one));
  if (!message) return '';
  const { fileType, attributes } = message;
  const { body, isDeciphered } = wordsOf(message, secretKey);
  const kind = isDeciphered
    ? kindOfAddress(body)
    : (kinds.get(attributes.type) ?? (fileType && kindOf(fileType)));
  const isOwn = message.author === me;
  const media = mediaWords[kind as MediaKind];
  if (isOwn && media) return translate('chat.conversationsList.youSentMedia', { message: media });
  if (isOwn) return body && translate('chat.conversationsList.youSent', { message: body });
  const said = media ? translate('chat.conversationsList.sentMedia', { message: media }) : body;
  const name = isToBeNamed(partners, me, message.author) && nameIn(partners, message.author);
  return name && said ? translate('chat.messagesList.said', { name, message: said }) : said;
}
