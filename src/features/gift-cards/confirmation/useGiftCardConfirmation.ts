import { useState } from 'react';
import { useRouteParams } from '@/core';
import { endPayment } from '@/domain/paying/endPayment';
import { paidFigure } from '@/domain/paying/figures';
import { PaymentService, StatusLabel } from '@/domain/paying/result';
import { type Payer, useCardPayment } from '@/domain/paying/useCardPayment';
import { useCashback } from '@/domain/paying/useCashback';
import { buyGiftCard, merchantOf } from './way';

/** A gift card between its figures and its end. */
export function useGiftCardConfirmation(payer: Payer) {
  const { purchase } = useRouteParams<'giftCardConfirmationScreen'>();
  const [way] = useState(() => buyGiftCard(purchase));
  const [merchant] = useState(() => merchantOf(purchase.giftCard));
  const payment = useCardPayment(way, payer, ({ quote, paid }) => {
    const { fee, total } = quote.figures;
    endPayment('paymentStatusNewScreen', {
      amountValue: paidFigure(paid, total),
      feeValue: fee,
      paymentService: PaymentService.shopping,
      statusLabel: StatusLabel.default,
    });
  });
  return { ...payment, purchase, cashback: useCashback(merchant, payment.figures) ?? 0 };
}
