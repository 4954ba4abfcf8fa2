import { answers, tellNext } from '@/api';
import { appEvents, routeNameRef, ScreenName } from '@/core';
import { getNumberUnreadMessage } from '@/domain/notifications/notificationCases';
import { PUSH_TYPE } from '@/domain/notifications/pushTypes';
import { isChatPush } from '@/features/chat/offers';
import { appLifecycle } from '@/platform/app-lifecycle';
import { serverNow, steadyNow } from '@/platform/clock';
import { push, type PushMessage } from '@/platform/push';
import { isOfFormerMember, isOfFormerSession, wasSentBefore } from './arrival';
import { type Coming, takeUp, isComing, type Known, openInTurn } from './opening';
import { pushes, textOf } from './pushes';

/** What names no type is a chat's. */
const typeOf = (data: PushMessage['data']) =>
  (!isChatPush(data) && Number(textOf(data.pushType))) || PUSH_TYPE.PUSH_NEW_MESSAGE_CHAT;

const isAwaited = ({ awaitedOn }: Known) =>
  !!awaitedOn && routeNameRef.current === ScreenName[awaitedOn];

/** When the screen in front was opened, by the steady time: the servers' may not have been known then. */
let openedAt = 0;

/** An old message has nothing to do with the code that is shown now: it opens when it is pressed. */
function isLate(known: Known, message: PushMessage) {
  const age = isAwaited(known) ? steadyNow() - openedAt : 0;
  return !!known.awaitedOn && wasSentBefore(message, serverNow() - age);
}

function tell({ tells, isKept }: Known, data: PushMessage['data']) {
  tells?.(data);
  if (isKept) void getNumberUnreadMessage();
}

/** The latest result for the screen in front that came while nobody looked. */
let missed: Coming | undefined;

/** Deals with a message that was pressed, or that the screen in front waits for. */
function hear(message: PushMessage, isPressed: boolean): boolean {
  const { data } = message;
  // Something has changed that no question of before knows of.
  answers.outdate();
  const known = pushes[typeOf(data)];
  if (!known) return false;
  if (known.isOfSession && isOfFormerSession(message)) return true;
  if (isPressed && isOfFormerMember(message)) return false;
  if (!isPressed && appLifecycle.current() === 'background') {
    // What acts at once waits for the press, and a result for the return too.
    if (isAwaited(known) && !isLate(known, message)) missed = takeUp(known, data, 'handedOn');
    if (!known.isNeverShown || known.awaitedOn) tell(known, data);
    return false;
  }
  if (!isPressed && known.isInSight?.(data)) return true;
  const isDealtWith =
    isPressed || (!isLate(known, message) && (!!known.isNeverShown || isAwaited(known)));
  if (isDealtWith) openInTurn(takeUp(known, data, isPressed ? 'pressed' : 'handedOn'), isPressed);
  tell(known, data);
  return isDealtWith;
}

/** Opens what was handed on meanwhile, or else what the device shows of it. */
async function openMissed(kept: Coming | undefined, away: number) {
  // It gives a press the time to come first, and the end of a session that has run out.
  const shown = await push.shown().catch(() => []);
  if (kept && isComing(kept)) {
    const isInFront = isAwaited(kept.known);
    if (isInFront) openInTurn(kept, false);
    // Another was paid before it, or the code is still open below what a press has led to.
    if (kept.known.isPayment && !(isInFront && isComing(kept))) tellNext();
    if (isInFront) return;
  }
  for (const message of shown) {
    const { data, at = -Infinity } = message;
    const known = pushes[typeOf(data)];
    const isNew = Date.now() - at <= away;
    if (isNew && known && isAwaited(known) && !isLate(known, message))
      return openInTurn(takeUp(known, data, 'shown'), false);
  }
}

/**
 * A phone is often dark, or shows something else, while a cashier is at work. Whoever comes back to the code
 * sees how it has ended, and doesn't take it for one that is still to be scanned.
 */
function followReturns() {
  let leftAt: number | undefined;
  appLifecycle.subscribe((state) => {
    if (state !== 'active') return void (leftAt ??= steadyNow());
    const [kept, away] = [missed, steadyNow() - (leftAt ?? Infinity)];
    missed = leftAt = undefined;
    if (kept || Object.values(pushes).some((known) => known && isAwaited(known)))
      void openMissed(kept, away);
  });
}

export function hearPushes() {
  appEvents.addListener('currentRouteName', ({ name }: { name: string }) => {
    if (name !== routeNameRef.current) openedAt = steadyNow();
  });
  followReturns();
  push.onMessage((message) => hear(message, false));
  push.onPress((message) => void hear(message, true));
}
