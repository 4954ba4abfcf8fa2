import { useEffect, useEffectEvent } from 'react';
import { type CardRecord, isSameCard } from '@/domain/cards/cardRecord';

type Payment = {
  choices: { card?: CardRecord };
  isPaying: boolean;
  choose: (change: { card?: CardRecord }) => void;
};

/**
 * Sees to it that the card that pays is one of those that are offered: the server may name others than
 * the member was known to have. `instead` takes the place of one that isn't, with figures of its own.
 */
export function useOfferedCard(
  cards: CardRecord[],
  { choices, isPaying, choose }: Payment,
  instead = cards[0],
) {
  const isAmiss = !!instead && !cards.some((card) => isSameCard(card, choices.card));
  const chooseAnew = useEffectEvent(() => choose({ card: instead }));
  useEffect(() => {
    if (isAmiss && !isPaying) chooseAnew();
  }, [isAmiss, isPaying]);
}
