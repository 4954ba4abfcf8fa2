import { nameOf } from '@/domain/connections/person';
import type { ChatMember } from '@/platform/chat-service';
import { platform } from './chatSlice';

/** Members choose their names themselves: one may be made of blanks that have a width of none. */
const visible = /[^\s\p{C}\u115f\u1160\u2800\u3164\uffa0]/u;

type Named = Pick<ChatMember, 'id'> & { name?: string | null };

/** What a message's author is called, also one who has left since. */
export const nameIn = (members: readonly Named[], id: string) =>
  namesOf([members.find((member) => member.id === id) ?? { id }]);

/** What those who take part are called. Nobody reads along unseen, not even who has no name. */
export const namesOf = (members: readonly Named[]): string =>
  members
    .map(({ id, name }) => ({ fkUser: id, plimName: visible.test(name ?? '') ? name : '' }))
    .filter(({ fkUser, plimName }) => plimName || fkUser !== platform)
    .map(nameOf)
    .join(', ');
