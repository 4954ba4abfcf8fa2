import { useState } from 'react';
import { appEvents, EventKeys, NavigationService, useRouteParams } from '@/core';
import { toastDanger } from '@/common-ui';
import type { CardRecord } from '@/domain/cards/cardRecord';
import { amountProblem } from '@/domain/paying/amountProblem';
import { PaymentService, StatusLabel } from '@/domain/paying/result';
import { useCashback } from '@/domain/paying/useCashback';
import { usePaying } from '@/domain/paying/usePaying';
import { buyGiftCard, merchantOf } from './way';

export type Confirmed = { cards: CardRecord[]; askCardsAgain: () => void };

/** A gift card between its figures and its end. */
export function useGiftCardConfirmation({ cards, askCardsAgain }: Confirmed) {
  const { purchase } = useRouteParams<'giftCardConfirmationScreen'>();
  const [way] = useState(() => buyGiftCard(purchase));
  const [merchant] = useState(() => merchantOf(purchase.giftCard));
  const { choose, ...payment } = usePaying(way, { choices: { card: cards[0] } });
  const { choices, figures, isAsking } = payment;
  const [isPulled, setPulled] = useState(false);
  return {
    ...payment,
    purchase,
    cashback: useCashback(merchant, figures) ?? 0,
    chooseCard(card: CardRecord) {
      setPulled(false);
      choose({ card });
    },
    isRefreshing: isPulled && isAsking,
    refresh() {
      setPulled(true);
      askCardsAgain();
      choose({});
    },
    async pay() {
      // Nobody gives a PIN for what the card can't pay.
      const problem = figures && amountProblem(String(figures.total), choices.card);
      if (problem) toastDanger(problem);
      const done = problem ? undefined : await payment.pay();
      if (!done) return askCardsAgain();
      appEvents.emit(EventKeys.getCardList);
      NavigationService.navigate('paymentStatusNewScreen', {
        amountValue: done.paid,
        feeValue: done.quote.figures.fee,
        paymentService: PaymentService.shopping,
        statusLabel: StatusLabel.default,
      });
    },
  };
}
