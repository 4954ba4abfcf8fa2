import { useState } from 'react';
import { moneyOf, useRouteParams } from '@/core';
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
  const currency = purchase.giftCard.locale?.currency ?? undefined;
  const payment = useCardPayment(way, payer, ({ quote, paid }) => {
    const { fee, total } = quote.figures;
    // Without an amount the receipt's currency says nothing of the price.
    const paidIn = (paid?.amount ? paid.currency : undefined) || currency;
    endPayment('paymentStatusNewScreen', {
      amountValue: moneyOf(paidFigure(paid?.amount, total), paidIn, true),
      feeValue: moneyOf(fee, currency, true),
      paymentService: PaymentService.shopping,
      statusLabel: StatusLabel.default,
    });
  });
  const cashback = useCashback(merchant, payment.figures) ?? 0;
  return { ...payment, purchase, currency, cashback };
}
