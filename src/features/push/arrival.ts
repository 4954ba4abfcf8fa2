import { deregisterAction, loginSuccessAction, logoutAction, memberId, startTask } from '@/core';
import { onServersClock, serverNow } from '@/platform/clock';
import { keyValueStore } from '@/platform/key-value';
import type { PushMessage } from '@/platform/push';

const key = 'push-member';

/**
 * Whose phone this is, since when, the latest sign-in, and whether that member has signed out. One whose
 * account was deleted has no id. Its moments are the servers': this device's clock may be put right later.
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

/** Whoever has signed out wants to hear nothing more. Whose session ran out, or was ended elsewhere, does. */
export const hasLeft = () => !!read().hasLeft;

const cameAt = ({ at }: PushMessage) => (at === undefined ? serverNow() : onServersClock(at));

/** Messages carry no member. What came before this one was here was for somebody else. */
export const isOfFormerMember = (message: PushMessage) => cameAt(message) < read().since;

/** In milliseconds: by how much the clocks of two servers may differ. */
const clocksDiffer = 600_000;

/** Whether it was sent long before a moment of the servers' time. Where nobody tells when that was, it counts as new. */
export const wasSentBefore = ({ sentAt = Infinity }: PushMessage, moment: number) =>
  sentAt < moment - clocksDiffer;

export function isOfFormerSession(message: PushMessage) {
  const { signedIn = 0 } = read();
  return message.sentAt ? wasSentBefore(message, signedIn) : cameAt(message) < signedIn;
}

/** Notes when another member takes the phone over, and when one signs out. */
export function noteArrivals() {
  startTask({
    actionCreator: loginSuccessAction,
    effect() {
      const { id: former, since, hasLeft: isGone } = read();
      const id = memberId();
      const isAnother = id !== former && (former !== undefined || !!isGone);
      const signedIn = serverNow();
      write({ id, since: isAnother ? signedIn : since, signedIn });
    },
  });
  startTask({
    predicate: (action) =>
      deregisterAction.match(action) || (logoutAction.match(action) && !!action.payload?.isWanted),
    effect(action) {
      const before = read();
      const id = deregisterAction.match(action) ? undefined : before.id;
      write({ ...before, id, hasLeft: true });
    },
  });
}
