import {
  type AuthRoot,
  deregisterAction,
  isSessionExpired,
  loginSuccessAction,
  logoutAction,
  memberId,
  startTask,
} from '@/core';
import { keyValueStore } from '@/platform/key-value';
import type { PushMessage } from '@/platform/push';

const key = 'push-member';

/**
 * Whose phone this is, since when, the latest sign-in, and whether that member has signed out. One whose
 * account was deleted has no id.
 */
type Arrival = { id?: number; since: number; signedIn?: number; hasLeft?: boolean };

function read(): Arrival {
  try {
    return { since: 0, ...JSON.parse(keyValueStore.getString(key) ?? '{}') };
  } catch {
    return { since: 0 };
  }
}

const write = (arrival: Arrival) => keyValueStore.set(key, JSON.stringify(arrival));

/** Whoever has signed out wants to hear nothing more. Whose session merely ran out does. */
export const hasLeft = () => !!read().hasLeft;

/** Messages carry no member. What came before this one was here was for somebody else. */
export const isOfFormerMember = ({ at = Date.now() }: PushMessage) => at < read().since;

export const isOfFormerSession = ({ at = Date.now() }: PushMessage) => at < (read().signedIn ?? 0);

/** Notes when another member takes the phone over, and when one signs out. */
export function noteArrivals() {
  startTask({
    actionCreator: loginSuccessAction,
    effect() {
      const { id: former, since, hasLeft: isGone } = read();
      const id = memberId();
      const isAnother = id !== former && (former !== undefined || !!isGone);
      const signedIn = Date.now();
      write({ id, since: isAnother ? signedIn : since, signedIn });
    },
  });
  startTask({
    predicate: (action, _now, before) =>
      deregisterAction.match(action) ||
      (logoutAction.match(action) && !isSessionExpired(before as AuthRoot)),
    effect(action) {
      const before = read();
      const id = deregisterAction.match(action) ? undefined : before.id;
      write({ ...before, id, hasLeft: true });
    },
  });
}
