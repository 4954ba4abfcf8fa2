import { useState } from 'react';
import { appEvents, EventKeys, NavigationService, useRouteParams } from '@/core';
import type { CardRecord } from '@/domain/cards/cardRecord';
import { PaymentService, StatusLabel } from '@/domain/paying/result';
import { useCardPayment } from '@/domain/paying/useCardPayment';
import { useCashback } from '@/domain/paying/useCashback';
import { buyGiftCard, merchantOf } from './way';

export type Confirmed = { cards: CardRecord[]; askCardsAgain: () => void };

/** A gift card between its figures and its end. */
export function useGiftCardConfirmation({ cards, askCardsAgain }: Confirmed) {
  const { purchase } = useRouteParams<'giftCardConfirmationScreen'>();
  const [way] = useState(() => buyGiftCard(purchase));
  const [merchant] = useState(() => merchantOf(purchase.giftCard));
  const payment = useCardPayment(way, { cards, askCardsAgain });
  return {
    ...payment,
    purchase,
    cashback: useCashback(merchant, payment.figures) ?? 0,
    async pay() {
      const done = await payment.pay();
      if (!done) return;
      const { fee, total } = done.quote.figures;
      appEvents.emit(EventKeys.getCardList);
      NavigationService.navigate('paymentStatusNewScreen', {
        // An answer without an amount has still accepted the one that was shown.
        amountValue: done.paid || total,
        feeValue: fee,
        paymentService: PaymentService.shopping,
        statusLabel: StatusLabel.default,
      });
    },
  };
}
