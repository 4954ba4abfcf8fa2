import { isNotedAsPaid, isSessionOver, noteAsPaid, sessionsEnded } from '@/api';
import {
  type AuthRoot,
  authSelectors,
  DestinationBackup,
  NavigationService,
  type Place,
  popupIsOpen,
  setForceRequestBiometric,
  store,
} from '@/core';
import type { PushData } from '@/domain/notifications/pushData';
import { afterPayment } from '@/domain/paying/endPayment';
import type { pushes } from './pushes';

export type Known = NonNullable<(typeof pushes)[number]>;

/** How the application has heard of a message. */
type Way = 'handedOn' | 'shown' | 'pressed';

/** What a message leads to, until it opens. */
export type Coming = {
  known: Known;
  data: PushData;
  way: Way;
  /** What is awaited, by which it is known again. */
  result: string;
  /** The session that it came in. */
  session: number;
  /** A popup tells of it: at this moment, or after the sign-in. */
  isTold?: boolean;
  forgetNote?: () => void;
};

const coming = new Set<Coming>();

const isMember = () => authSelectors.isLoggedIn(store.getState<AuthRoot>());

function end(one: Coming) {
  coming.delete(one);
  one.forgetNote?.();
}

/** Who has paid the same twice is told of both: each message comes only once in each way. */
const isSame = (one: Coming, other: Coming) =>
  !!one.known.awaitedOn &&
  one.known.awaitedOn === other.known.awaitedOn &&
  one.way !== other.way &&
  one.session === other.session &&
  one.result === other.result;

/** A former run of the program has heard of it, and left a note that was found at this start. */
const isToldAnyway = ({ known, way, result }: Coming) =>
  way === 'pressed' &&
  !!known.isPayment &&
  (popupIsOpen.get() || !isMember()) &&
  isNotedAsPaid(result);

/**
 * Has it open later, in the place of the same result that came another way: handed on, shown, or pressed.
 * Who has paid is to know of it, also where the session or the program ends before.
 */
export function takeUp(known: Known, data: PushData, way: Way): Coming {
  const result = known.awaitedOn ? JSON.stringify(known.opens?.(data)) : '';
  const one: Coming = { known, data, way, result, session: sessionsEnded() };
  const same = [...coming].find((other) => isSame(one, other));
  if (same) end(same);
  else one.isTold = isToldAnyway(one);
  if (known.isPayment && isMember() && !one.isTold) one.forgetNote = noteAsPaid(result);
  coming.add(one);
  return one;
}

/** Whether it may still open by itself. */
export const isComing = (one: Coming) => coming.has(one) && !isSessionOver(one.session);

function open({ known: { opens, tells }, data, session, isTold }: Coming) {
  if ((!opens && !tells) || (isTold && isMember())) return;
  const place: Place | undefined = isTold ? { opens: 'signInScreen' } : opens?.(data);
  if (place) NavigationService.navigate(place.opens, place.params);
  if (isMember() && !isSessionOver(session)) return;
  // It was sent to the member who was here last: nobody else who signs in now is led to it.
  DestinationBackup.backup();
  store.dispatch(setForceRequestBiometric({ forceRequestBiometric: true }));
}

/** Opens it at once, or as soon as nothing else is being read. */
export const openInTurn = (one: Coming, isPressed: boolean) =>
  void afterPayment(() => {
    if (!(isPressed ? coming.has(one) : isComing(one))) return;
    end(one);
    open(one);
  }, isPressed);
