import { useEffect, useEffectEvent } from 'react';
import type { CardRecord } from '@/domain/cards/cardRecord';
import { isOffered, type OfferedCards } from '@/domain/cards/usePaymentCards';

type Payment = {
  choices: { card?: CardRecord };
  isPaying: boolean;
  choose: (change: { card?: CardRecord }) => void;
};

/**
 * Sees to it that the card that pays is one of those that are offered, where a picker shows which one does:
 * `instead` takes the place of one that the server doesn't name, with figures of its own.
 */
export function useOfferedCard(
  offered: OfferedCards,
  { choices, isPaying, choose }: Payment,
  instead: CardRecord | undefined,
) {
  const isAmiss = !!instead && !(choices.card && isOffered(offered, choices.card));
  const chooseAnew = useEffectEvent(() => choose({ card: instead }));
  useEffect(() => {
    if (isAmiss && !isPaying) chooseAnew();
  }, [isAmiss, isPaying]);
}
