import { useState } from 'react';
import { useSelector } from 'react-redux';
import { showError } from '@/api';
import { useAppear } from '@/common-ui/hooks/useAppear';
import { getCardList, refreshCardList } from './cardCases';
import type { CardRecord } from './cardRecord';
import { getCardListState } from './paymentSlice';

/**
 * The cards that may pay, or that a store takes, with what they hold now. Until the server has named them,
 * they are those that the member is known to have. `askAgain` is for when their balances may have changed.
 */
export function usePaymentCards(storeId?: number) {
  const known = useSelector(getCardListState);
  const [named, setNamed] = useState<CardRecord[]>();
  const [isWaiting, setWaiting] = useState(true);
  async function ask() {
    const hasCards = !!(named ?? known).length;
    const getCards = hasCards ? refreshCardList : getCardList;
    const outcome = await getCards({ action: 'PAYMENTMETHOD', storeId });
    if (outcome.kind === 'accepted') setNamed(outcome.result);
    // Who has no cards here may still have some: nobody is told otherwise before the server has answered.
    else if (!hasCards) return showError(outcome);
    setWaiting(false);
  }
  useAppear(ask);
  return {
    cards: named ?? known,
    /** The server has still to answer for the first time. */
    isWaiting,
    askAgain: () => void ask(),
  };
}
