import { useState } from 'react';
import { moneyOf, useRouteParams, roundMoney } from '@/core';
import { pointsFor } from '@/domain/paying/amounts';
import { endPayment } from '@/domain/paying/endPayment';
import { PaymentService, StatusLabel } from '@/domain/paying/result';
import { type Payer, useCardPayment } from '@/domain/paying/useCardPayment';
import { usePoints } from '@/domain/paying/usePoints';
import { usePresentRate } from '@/domain/paying/usePresentRate';
import { buySubPack } from './way';

/** The platform sells packs itself, and takes its own points. */
const platform = {};

/** A pack between its figures and its end. */
export function usePackConfirmation(payer: Payer) {
  const { subZubDetails } = useRouteParams<'orderConfirmationByLinqoZubScreen'>();
  const [way] = useState(() => buySubPack(subZubDetails));
  const payment = useCardPayment(way, payer, ({ quote }) => {
    const { currency } = quote.figures.pack;
    endPayment('paymentStatusNewScreen', {
      amountValue: moneyOf(quote.figures.total, currency?.currencyCode, true),
      paymentService: PaymentService.shopping,
      statusLabel: StatusLabel.default,
    });
  });
  const { subTotal = 0, pointDiscount = 0, pack = subZubDetails } = payment.figures ?? {};
  const points = usePoints(platform, { isTold: true });
  // A payment that was refused has asked for it since.
  const rate = payment.choices.pointRate ?? roundMoney(points.rate);
  usePresentRate(rate, payment);
  // Nothing until it is opened: until then the screen doesn't draw it.
  const [isRedeeming, setRedeeming] = useState<boolean>();

  return {
    ...payment,
    pack,
    points: {
      exchangeRate: rate,
      pointBalance: points.balance,
      totalAmount: pointDiscount,
      maximumPoints: pointsFor(subTotal, rate),
      onSuccess: (given: number) => payment.choose({ points: given, pointRate: rate }),
    },
    isRedeeming,
    setRedeeming,
  };
}
