import { answers, noteAsPaid } from '@/api';
import {
  appEvents,
  type AuthRoot,
  authSelectors,
  DestinationBackup,
  NavigationService,
  routeNameRef,
  ScreenName,
  setForceRequestBiometric,
  store,
} from '@/core';
import { getNumberUnreadMessage } from '@/domain/notifications/notificationCases';
import { afterPayment } from '@/domain/paying/endPayment';
import { isChatPush } from '@/features/chat/offers';
import { appLifecycle } from '@/platform/app-lifecycle';
import { onServersClock, serverNow } from '@/platform/clock';
import { push, type PushMessage } from '@/platform/push';
import { isOfFormerMember, isOfFormerSession, wasSentBefore } from './arrival';
import { pushes, textOf } from './pushes';

type Known = NonNullable<(typeof pushes)[number]>;

const isMember = () => authSelectors.isLoggedIn(store.getState<AuthRoot>());

/** What names no type is a chat's. */
const typeOf = (data: PushMessage['data']) =>
  (!isChatPush(data) && Number(textOf(data.pushType))) || 0;

function open({ opens, tells }: Known, data: PushMessage['data']) {
  if (!opens && !tells) return;
  const place = opens?.(data);
  if (place) NavigationService.navigate(place.opens, place.params);
  if (isMember()) return;
  // It was sent to the member who was here last: nobody else who signs in now is led to it.
  DestinationBackup.backup();
  store.dispatch(setForceRequestBiometric({ forceRequestBiometric: true }));
}

const isAwaited = ({ awaitedOn }: Known) =>
  !!awaitedOn && routeNameRef.current === ScreenName[awaitedOn];

/** When the screen in front was opened. */
let openedAt = 0;

/** An old message has nothing to do with the code that is shown now: it opens when it is pressed. */
const isLate = (known: Known, message: PushMessage) =>
  !!known.awaitedOn && wasSentBefore(message, isAwaited(known) ? openedAt : serverNow());

/** Opens it at once, or as soon as nothing else is being read. The session may end before that. */
function openInTurn(known: Known, data: PushMessage['data'], isPressed: boolean) {
  let isTold: (() => void) | undefined;
  let isOpen = false;
  void afterPayment(() => {
    isOpen = true;
    isTold?.();
    open(known, data);
  }, isPressed);
  if (known.isPayment && !isOpen && isMember()) isTold = noteAsPaid();
}

function tell({ tells, isKept }: Known, data: PushMessage['data']) {
  tells?.(data);
  if (isKept) void getNumberUnreadMessage();
}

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
    // Nobody looks: what acts at once waits for the press.
    if (!known.isNeverShown) tell(known, data);
    return false;
  }
  if (!isPressed && known.isInSight?.(data)) return true;
  const isDealtWith =
    isPressed || (!isLate(known, message) && (!!known.isNeverShown || isAwaited(known)));
  if (isDealtWith) openInTurn(known, data, isPressed);
  tell(known, data);
  return isDealtWith;
}

/**
 * A phone is often dark, or shows something else, while a cashier is at work. Whoever comes back to the code
 * sees how it has ended, and doesn't take it for one that is still to be scanned.
 */
function openMissed() {
  let since: number | undefined;
  appLifecycle.subscribe(async (state) => {
    if (state !== 'active') return void (since ??= serverNow());
    const leftAt = since ?? Infinity;
    since = undefined;
    if (!Object.values(pushes).some((known) => known && isAwaited(known))) return;
    for (const message of await push.shown()) {
      const { data, at = -Infinity } = message;
      const known = pushes[typeOf(data)];
      if (onServersClock(at) >= leftAt && known && isAwaited(known) && !isLate(known, message))
        return openInTurn(known, data, false);
    }
  });
}

export function hearPushes() {
  appEvents.addListener('currentRouteName', ({ name }: { name: string }) => {
    if (name !== routeNameRef.current) openedAt = serverNow();
  });
  openMissed();
  push.onMessage((message) => hear(message, false));
  push.onPress((message) => void hear(message, true));
}
