import { answers } from '@/api';
import {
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
import { push, type PushMessage } from '@/platform/push';
import { isOfFormerMember, isOfFormerSession } from './arrival';
import { pushes, textOf } from './pushes';

type Known = NonNullable<(typeof pushes)[number]>;

/** What names no type is a chat's. */
const typeOf = (data: PushMessage['data']) =>
  (!isChatPush(data) && Number(textOf(data.pushType))) || 0;

function open({ opens, tells }: Known, data: PushMessage['data']) {
  if (!opens && !tells) return;
  const place = opens?.(data);
  if (place) NavigationService.navigate(place.opens, place.params);
  if (authSelectors.isLoggedIn(store.getState<AuthRoot>())) return;
  // It was sent to the member who was here last: nobody else who signs in now is led to it.
  DestinationBackup.backup();
  store.dispatch(setForceRequestBiometric({ forceRequestBiometric: true }));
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
  const isOfFormer = known.isOfSession ? isOfFormerSession : isOfFormerMember;
  if (isPressed && isOfFormer(message)) return false;
  if (!isPressed && appLifecycle.current() === 'background') {
    // Nobody looks: what acts at once waits for the press.
    if (!known.isNeverShown) tell(known, data);
    return false;
  }
  if (!isPressed && known.isInSight?.(data)) return true;
  const { awaitedOn, isNeverShown = false } = known;
  const isAwaited = !!awaitedOn && routeNameRef.current === ScreenName[awaitedOn];
  const isDealtWith = isPressed || isNeverShown || isAwaited;
  if (isDealtWith) void afterPayment(() => open(known, data), isPressed);
  tell(known, data);
  return isDealtWith;
}

export function hearPushes() {
  push.onMessage((message) => hear(message, false));
  push.onPress((message) => void hear(message, true));
}
