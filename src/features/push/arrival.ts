import { deregisterAction, loginSuccessAction, logoutAction, memberId, startTask } from '@/core';
import { knowsServerTime, onServersClock, serverNow } from '@/platform/clock';
import { keyValueStore } from '@/platform/key-value';
import type { PushMessage } from '@/platform/push';

const key = 'push-member';

/** Since when this is a member's phone, and the latest sign-in. */
type Moments = { since: number; signedIn?: number };

/**
 * Whose phone this is, and whether that member has signed out. One whose account was deleted has no id. Its
 * moments are the servers': this device's clock may be put right later.
 */
type Arrival = Moments & {
  id?: number;
  hasLeft?: boolean;
  /** By this device's own clock, for what is pressed before the servers have told their time. */
  own?: Moments;
};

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

/** By the clock that tells now when a message came. */
function moments(): Moments {
  const { own, ...servers } = read();
  return (!knowsServerTime() && own) || servers;
}

/** Messages carry no member. What came before this one was here was for somebody else. */
export const isOfFormerMember = (message: PushMessage) => cameAt(message) < moments().since;

/** In milliseconds: by how much the clocks of two servers may differ. */
const clocksDiffer = 600_000;

/** Whether it was sent long before a moment of the servers' time. Where nobody tells when that was, it counts as new. */
export const wasSentBefore = ({ sentAt = Infinity }: PushMessage, moment: number) =>
  sentAt < moment - clocksDiffer;

export function isOfFormerSession(message: PushMessage) {
  if (message.sentAt) return wasSentBefore(message, read().signedIn ?? 0);
  return cameAt(message) < (moments().signedIn ?? 0);
}

/** Notes when another member takes the phone over, and when one signs out. */
export function noteArrivals() {
  startTask({
    actionCreator: loginSuccessAction,
    effect() {
      const { id: former, since, hasLeft: isGone, own = { since } } = read();
      const id = memberId();
      const isAnother = id !== former && (former !== undefined || !!isGone);
      const from = (signedIn: number, before: number): Moments => ({
        since: isAnother ? signedIn : before,
        signedIn,
      });
      write({ id, ...from(serverNow(), since), own: from(Date.now(), own.since) });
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
