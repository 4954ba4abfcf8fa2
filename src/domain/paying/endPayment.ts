import { changed, moneyInMotion, sessionsEnded } from '@/api';
import {
  appEvents,
  DestinationBackup,
  NavigationService,
  popupIsOpen,
  PopupManager,
  type RouteArguments,
  type RouteKey,
  screenInFront,
} from '@/core';
import { pinIsAsked } from '@/common-ui';

/** The screen that tells how the last payment ended. */
let resultScreen: string | undefined;

/**
 * Once money has moved: cards, balance and points are asked for anew, and the member sees how it ended,
 * on whichever route tells it.
 */
export function endPayment<Key extends RouteKey>(result: Key, ...told: RouteArguments<Key>) {
  changed('getCardList');
  // No later sign-in leads back to it, nor to the form that it ends.
  DestinationBackup.reset();
  NavigationService.navigateWithoutAuthentication(result, ...told);
  resultScreen = screenInFront();
}

/** The newest result that was drawn, also one that a message has opened. */
export const resultShown: { key?: string } = {};

const isUnderWay = () => pinIsAsked.get() || moneyInMotion.isRunning();
const isBeingRead = () => popupIsOpen.get() || screenInFront() === resultScreen;

/** Whether a payment is under way, or the member reads how one ended. */
export const isPaymentInFront = () =>
  isUnderWay() || isBeingRead() || screenInFront() === resultShown.key;

const nextChange = () =>
  new Promise<void>((resolve) => {
    const stops = [pinIsAsked, moneyInMotion, popupIsOpen].map(({ subscribe }) => subscribe(end));
    // Told by whichever window there is by then.
    const route = appEvents.addListener('currentRouteName', end);
    function end() {
      stops.forEach((stop) => stop());
      route.remove();
      resolve();
    }
  });

/**
 * Opens something else, unless a PIN is asked for or at work. It waits then, and until the member has left
 * what tells how the payment ended; what nobody has pressed always does. With the session it is over.
 */
export async function afterPayment(step: () => void, isPressed: boolean) {
  if (!isUnderWay() && (isPressed || !isBeingRead())) {
    PopupManager.instance?.leaveQuestion();
    return step();
  }
  const session = sessionsEnded();
  while (isUnderWay() || isBeingRead()) {
    await nextChange();
    // Whoever asked for the PIN goes first, and opens what it has led to.
    await new Promise((resolve) => setTimeout(resolve));
  }
  if (session === sessionsEnded()) step();
}
