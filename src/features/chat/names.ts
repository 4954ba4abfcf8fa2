import { nameOf } from '@/domain/connections/person';
import type { ChatMember } from '@/platform/chat-service';
import { platform } from './chatSlice';
import { translate } from './texts';

/** Members choose their names themselves: one may be made of blanks that have a width of none. */
const visible = /[^\s\p{C}\u115f\u1160\u2800\u3164\uffa0]/u;

type Named = Pick<ChatMember, 'id'> & { name?: string | null };

/** What a message's author is called, also one who has left since. */
export const nameIn = (members: readonly Named[], id: string) =>
  namesOf([members.find((member) => member.id === id) ?? { id }]);

/**
 * Whether an author's words could be taken for another's: anybody may write into a conversation, bring somebody
 * else in, and leave. They can't where the conversation is shown as being with the author alone.
 */
export const isToBeNamed = (members: readonly Named[], me: string, author: string) =>
  author !== me && (members.length !== 1 || members[0]?.id !== author);

/** What those who take part are called. Nobody reads along unseen, not even who has no name. */
export const namesOf = (members: readonly Named[]): string =>
  members
    .map(({ id, name }) => ({ fkUser: id, plimName: visible.test(name ?? '') ? name : '' }))
    .filter(({ fkUser, plimName }) => plimName || fkUser !== platform)
    .map(nameOf)
    .join(', ');

/** Above a conversation there always stands something, also where nobody is left, or has a name. */
export const titleOf = (members: readonly Named[]): string =>
  namesOf(members) || translate('chat.messagesList.messages');
