import { useState } from 'react';
import { useSelector } from 'react-redux';
import { useAnotherTry, useAppear } from '@/common-ui';
import { getDefaultVelmoCard } from './cardCases';
import { isSameCard, type CardRecord } from './cardRecord';
import { getCardListState, getDefaultVelmoCardState } from './paymentSlice';
import { AccountType } from './vocabulary';

/** The card that a screen was opened with, or else the member's cash card, with the balance of today. */
export function useOwnCard(given?: CardRecord) {
  const cards = useSelector(getCardListState);
  const cashCard = useSelector(getDefaultVelmoCardState);
  const [isWaiting, setWaiting] = useState(true);
  const card =
    given ??
    cashCard ??
    cards.find(({ accountType }) => accountType === AccountType.DEFAULT_CASH_CARD);

  async function ask() {
    if (given || cashCard) return;
    setWaiting(true);
    await getDefaultVelmoCard();
    setWaiting(false);
  }
  useAppear(ask);
  useAnotherTry(() => !isWaiting && ask());
  return {
    card: cards.find((known) => isSameCard(known, card)) ?? card,
    /** Asks once more for one that hasn't come. */
    retry: card || isWaiting ? undefined : () => void ask(),
  };
}
