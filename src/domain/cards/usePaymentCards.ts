import { useState } from 'react';
import { useSelector } from 'react-redux';
import { useAppear } from '@/common-ui/hooks/useAppear';
import { refreshCardList } from './cardCases';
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
    const outcome = await refreshCardList({ action: 'PAYMENTMETHOD', storeId });
    if (outcome.kind === 'accepted') setNamed(outcome.result);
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
