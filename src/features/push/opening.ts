import { isSessionOver, noteAsPaid, sessionsEnded } from '@/api';
import {
  type AuthRoot,
  authSelectors,
  DestinationBackup,
  NavigationService,
  setForceRequestBiometric,
  store,
} from '@/core';
import type { PushData } from '@/domain/notifications/pushData';
import { afterPayment } from '@/domain/paying/endPayment';
import type { pushes } from './pushes';

export type Known = NonNullable<(typeof pushes)[number]>;

/** What a message leads to, until it opens. */
export type Coming = {
  known: Known;
  data: PushData;
  /** The session that it came in. */
  session: number;
  forgetNote?: () => void;
};

const coming = new Set<Coming>();

const isMember = () => authSelectors.isLoggedIn(store.getState<AuthRoot>());

function end(one: Coming) {
  coming.delete(one);
  one.forgetNote?.();
}

const resultOf = ({ known, data }: Coming) => JSON.stringify(known.opens?.(data));

const isSame = (one: Coming, other: Coming) =>
  !!one.known.awaitedOn &&
  one.known.awaitedOn === other.known.awaitedOn &&
  one.session === other.session &&
  resultOf(one) === resultOf(other);

/**
 * Has it open later, in the place of the same result that came another way: handed on, shown, or pressed.
 * Who has paid is to know of it, also where the session or the program ends before.
 */
export function takeUp(known: Known, data: PushData): Coming {
  const one: Coming = { known, data, session: sessionsEnded() };
  for (const other of coming) if (isSame(one, other)) end(other);
  if (known.isPayment && isMember()) one.forgetNote = noteAsPaid();
  coming.add(one);
  return one;
}

/** Whether it may still open by itself. */
export const isComing = (one: Coming) => coming.has(one) && !isSessionOver(one.session);

function open({ known: { opens, tells }, data, session }: Coming) {
  if (!opens && !tells) return;
  const place = opens?.(data);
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
