import { answers } from '@/api';
import {
  type AuthRoot,
  authSelectors,
  DestinationBackup,
  NavigationService,
  routeNameRef,
  ScreenName,
  store,
} from '@/core';
import { getNumberUnreadMessage } from '@/domain/notifications/notificationCases';
import { isChatPush } from '@/features/chat/offers';
import { push, type PushMessage } from '@/platform/push';
import { pushes } from './pushes';

/** Deals with a message that was pressed, or that the screen in front waits for. */
function hear({ data }: PushMessage, isPressed: boolean): boolean {
  // Something has changed that no question of before knows of.
  answers.outdate();
  const known = pushes[isChatPush(data) ? 0 : Number(data.pushType ?? NaN)];
  if (!known) return false;
  if (!isPressed && known.isInSight?.(data)) return true;
  const { awaitedOn } = known;
  const isDealtWith = isPressed || (!!awaitedOn && routeNameRef.current === ScreenName[awaitedOn]);
  if (isDealtWith) {
    const place = known.opens(data);
    if (place) NavigationService.navigate(place.opens, place.params);
    // It was sent to the member who was here last: nobody else who signs in now is led to it.
    if (!authSelectors.isLoggedIn(store.getState<AuthRoot>())) DestinationBackup.backup();
  }
  known.tells?.(data);
  if (known.isKept) void getNumberUnreadMessage();
  return isDealtWith;
}

export function hearPushes() {
  push.onMessage((message) => hear(message, false));
  push.onPress((message) => void hear(message, true));
}
