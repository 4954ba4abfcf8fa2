import { useMemo, useState } from 'react';
import { useSelector } from 'react-redux';
import { store } from '@/core';
import { useAnotherTry, useAppear } from '@/common-ui';
import { getCardList, refreshCardList } from './cardCases';
import { type CardRecord, isSameCard } from './cardRecord';
import { getCardListState, getDefaultVelmoCardState } from './paymentSlice';

/** Those that can pay, as far as they are known. */
export type OfferedCards = {
  cards: CardRecord[];
  /** The server has named them. Until then another phone may have added, or removed, any of them. */
  isTold: boolean;
};

/** Whether a card may pay: only an answer of the server can say that it can't. */
export const isOffered = ({ cards, isTold }: OfferedCards, card: CardRecord): boolean =>
  !isTold || cards.some((one) => isSameCard(one, card));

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

/** A default that the list lacks is newer than the list. */
const withDefault = (known: CardRecord[], defaultCard?: CardRecord) =>
  !defaultCard || !known.length || known.some((card) => isSameCard(card, defaultCard))
    ? known
    : [defaultCard, ...known];

/**
 * The cards that may pay, or that a store takes, with what they hold now. Until the server has named them,
 * they are those that the member is known to have. `askAgain` is for when their balances may have changed.
 */
export function usePaymentCards(storeId?: number) {
  const known = useSelector(getCardListState);
  const defaultCard = useSelector(getDefaultVelmoCardState);
  const [named, setNamed] = useState<Named>();
  const [progress, setProgress] = useState<'waiting' | 'told' | 'failed'>('waiting');
  const cards = useMemo(
    () => (named ? renewed(named, known) : withDefault(known, defaultCard)),
    [named, known, defaultCard],
  );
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
    isTold: !!named,
    /** The server has still to answer for the first time. */
    isWaiting: progress === 'waiting',
    /** Who has no cards here may still have some: nobody is told otherwise before the server has answered. */
    hasFailed: progress === 'failed',
    askAgain: () => void ask(),
  };
}
