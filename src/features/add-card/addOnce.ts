import type { Outcome } from '@/api';
import { removeAllSpaces, store } from '@/core';
import { refreshCardList } from '@/domain/cards/cardCases';
import type { CardRecord } from '@/domain/cards/cardRecord';
import { getCardListState } from '@/domain/cards/paymentSlice';

const cardsNow = () => getCardListState(store.getState());

/**
 * Adds a card. Where the answer was lost the wallet tells whether it is there, and `found` is that card: a
 * second try would be refused for it, or enter it twice.
 */
export async function addOnce<Result>(
  number: string,
  add: () => Promise<Outcome<Result>>,
): Promise<{ outcome: Outcome<Result>; found?: CardRecord }> {
  const before = new Set(cardsNow().map(({ tokenValue }) => tokenValue));
  const outcome = await add();
  const cards = outcome.kind === 'unknown' ? await refreshCardList() : undefined;
  const isNew = ({ tokenValue, last4 }: CardRecord) =>
    !before.has(tokenValue) && !!last4 && removeAllSpaces(number).endsWith(removeAllSpaces(last4));
  return { outcome, found: cards?.kind === 'accepted' ? cards.result.find(isNew) : undefined };
}
