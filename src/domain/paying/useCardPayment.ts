import { useEffect, useEffectEvent, useState } from 'react';
import { isSameCard, type CardRecord } from '@/domain/cards/cardRecord';
import { coversTotal } from './coversTotal';
import { type PaymentWay, usePaying } from './usePaying';

type Choices = {
  card?: CardRecord;
  points?: number;
  /** What one of them is worth. */
  pointRate?: number;
};

type Payer = {
  cards: CardRecord[];
  /** Pays unless another is chosen: the first of the cards when left out. */
  card?: CardRecord;
  askCardsAgain: () => void;
};

/** A payment of which all is settled but the card and the points: the state of a `PaymentConfirmation`. */
export function useCardPayment<Figures extends { total: number }, Paid>(
  way: PaymentWay<Choices, Figures, Paid>,
  { cards, card = cards[0], askCardsAgain }: Payer,
) {
  const payment = usePaying(way, { choices: { card } });
  const { choices, figures, isAsking, isPaying, choose } = payment;
  const [isPulled, setPulled] = useState(false);

  // The server may name other cards than those that the member was known to have: none pays unseen.
  const isOffered = !choices.card || cards.some((one) => isSameCard(one, choices.card));
  const chooseAnew = useEffectEvent(() => choose({ card }));
  useEffect(() => {
    if (!isOffered && !isPaying) chooseAnew();
  }, [isOffered, isPaying]);

  return {
    ...payment,
    chooseCard(chosen: CardRecord) {
      setPulled(false);
      choose({ card: chosen });
    },
    isRefreshing: isPulled && isAsking,
    refresh() {
      setPulled(true);
      askCardsAgain();
      choose({});
    },
    async pay() {
      const isCovered = coversTotal(figures?.total, choices.card, cards);
      const done = isCovered ? await payment.pay() : undefined;
      // What it holds may have changed.
      if (!done) askCardsAgain();
      return done;
    },
  };
}
