import { convertToNumberSafely } from '@/core';
import { nameOf, type Person } from '@/domain/connections/person';
import { getChatFriends } from '../chatCases';
import { translate } from '../texts';

export type Partner = {
  /** Without one nobody can be paid. */
  userId?: string;
  /** As the chat calls them: everybody chooses that name themselves. */
  name: string;
  /** The platform's picture of them. */
  avatar?: string;
  conversationId?: string;
};

/**
 * Whom a transfer from a chat names. Where the platform doesn't know them there, the name that they have
 * chosen stands behind the number that they can't choose. Undefined while nothing could be asked.
 */
export async function payeeOf(partner: Partner): Promise<Person | undefined> {
  const { userId, name, avatar, conversationId: channelSid } = partner;
  const fkUser = convertToNumberSafely(userId);
  // Nobody has written yet: the name is the one by which the platform has found them.
  if (!channelSid) return { fkUser, plimName: name, imageMedium: avatar };

  const outcome = await getChatFriends({ page: 1, size: 20, channelSid });
  if (outcome.kind === 'notSent') return undefined;
  const known =
    outcome.kind === 'accepted' &&
    outcome.result.find((friend) => convertToNumberSafely(friend.fkUser) === fkUser);
  if (known && known.plimName)
    return { fkUser, plimName: nameOf(known), imageMedium: known.imageMedium || avatar };
  const user = nameOf({ fkUser });
  const plimName = name === user ? user : translate('chat.messagesList.callsSelf', { user, name });
  return { fkUser, plimName, imageMedium: avatar };
}
