import { useState } from 'react';
import type { CardRecord } from '@/domain/cards/cardRecord';
import type { OfferedCards } from '@/domain/cards/usePaymentCards';
import { refused } from './outcomes';
import { translate } from './texts';
import { useOfferedCard } from './useOfferedCard';
import { type PaymentWay, type Quote, usePaying } from './usePaying';

type Choices = {
  card: CardRecord;
  points?: number;
  /** What one of them is worth. */
  pointRate?: number;
};

/** How something is paid of which all is settled but the card and the points. */
export type CardWay<Figures, Paid> = PaymentWay<Choices, Figures, Paid>;

export type Payer = OfferedCards & {
  /** Pays unless another is chosen: the first of the cards when left out. */
  card?: CardRecord;
  askCardsAgain: () => void;
};

type Done<Figures, Paid> = { paid: Paid; quote: Quote<Choices, Figures> };

/** Such a payment, with all that a `PaymentConfirmation` shows of it. */
export function useCardPayment<Figures extends { total: number }, Paid>(
  way: CardWay<Figures, Paid>,
  { cards, isTold, card = cards[0], askCardsAgain }: Payer,
  onPaid: (done: Done<Figures, Paid>) => void,
) {
  const withCard =
    (quote: typeof way.quote) =>
    async ({ card: chosen, ...others }: Partial<Choices>) =>
      chosen
        ? quote({ ...others, card: chosen })
        : refused(translate('payment.errorMessage.noCard'));
  const { pay, ...payment } = usePaying<Partial<Choices>, Figures, Paid>(
    {
      ...way,
      quote: withCard(way.quote),
      quoteAnew: withCard(way.quoteAnew ?? way.quote),
    },
    { choices: { card } },
  );
  const { choices, figures, isAsking, isPaying, choose } = payment;
  const [isPulled, setPulled] = useState(false);

  useOfferedCard({ cards, isTold }, payment, card);

  async function onProcessPayment() {
    const done = await pay();
    if (done) onPaid(done as Done<Figures, Paid>);
    // What it holds may have changed.
    else askCardsAgain();
  }

  return {
    ...payment,
    confirmation: {
      cardList: cards,
      itemSelected: choices.card,
      onSelected(chosen: CardRecord) {
        setPulled(false);
        choose({ card: chosen });
      },
      total: figures?.total,
      grandTotal: figures?.total,
      isRefresh: isPulled && isAsking,
      onRefresh() {
        setPulled(true);
        askCardsAgain();
        choose({});
      },
      isAsking,
      isPay: isPaying,
      onProcessPayment: () => void onProcessPayment(),
    },
  };
}
