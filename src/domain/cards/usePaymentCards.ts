import { useMemo, useState } from 'react';
import { useSelector } from 'react-redux';
import { store } from '@/core';
import { useAnotherTry, useAppear } from '@/common-ui';
import { getCardList, refreshCardList } from './cardCases';
import { type CardRecord, isSameCard } from './cardRecord';
import { getCardListState } from './paymentSlice';

/** The cards that the server has named, and all that the member was known to have by then. */
type Named = { cards: CardRecord[]; known: CardRecord[] };

/** What a card holds may have been told since, with the whole list. */
function renewed({ cards, known }: Named, now: CardRecord[]): CardRecord[] {
  if (known === now) return cards;
  return cards.map((card) => {
    const isIt = (one: CardRecord) => isSameCard(one, card);
    const newest = now.find(isIt);
    const isNewer = newest && newest !== known.find(isIt);
    return isNewer ? { ...card, balance: newest.balance } : card;
  });
}

/**
 * The cards that may pay, or that a store takes, with what they hold now. Until the server has named them,
 * they are those that the member is known to have. `askAgain` is for when their balances may have changed.
 */
export function usePaymentCards(storeId?: number) {
  const known = useSelector(getCardListState);
  const [named, setNamed] = useState<Named>();
  const [progress, setProgress] = useState<'waiting' | 'told' | 'failed'>('waiting');
  const cards = useMemo(() => (named ? renewed(named, known) : known), [named, known]);
  async function ask() {
    const hasCards = !!cards.length;
    if (!hasCards) setProgress('waiting');
    const getCards = hasCards ? refreshCardList : getCardList;
    const outcome = await getCards({ action: 'PAYMENTMETHOD', storeId });
    setProgress(outcome.kind === 'accepted' ? 'told' : 'failed');
    if (outcome.kind === 'accepted')
      setNamed({ cards: outcome.result, known: getCardListState(store.getState()) });
  }
  useAppear(ask);
  useAnotherTry(() => progress === 'failed' && ask());
  return {
    cards,
    /** The server has still to answer for the first time. */
    isWaiting: progress === 'waiting',
    /** Who has no cards here may still have some: nobody is told otherwise before the server has answered. */
    hasFailed: progress === 'failed',
    askAgain: () => void ask(),
  };
}
