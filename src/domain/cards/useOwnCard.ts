import { useSelector } from 'react-redux';
import { useAnotherTry, useAppear } from '@/common-ui';
import { getDefaultVelmoCard } from './cardCases';
import { isSameCard, type CardRecord } from './cardRecord';
import { getCardListState, getDefaultVelmoCardState } from './paymentSlice';

/** The card that a screen was opened with, or else the member's cash card, with the balance of today. */
export function useOwnCard(given?: CardRecord): CardRecord | undefined {
  const cashCard = useSelector(getDefaultVelmoCardState);
  const ask = () => given || cashCard || getDefaultVelmoCard();
  useAppear(ask);
  useAnotherTry(ask);
  const card = given ?? cashCard;
  return useSelector(getCardListState).find((known) => isSameCard(known, card)) ?? card;
}
