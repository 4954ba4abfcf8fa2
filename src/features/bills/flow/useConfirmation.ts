import { NavigationService, useRouteParams } from '@/core';
import type { CardRecord } from '@/domain/cards/cardRecord';
import { endPayment } from '@/domain/paying/endPayment';
import { PaymentService, StatusLabel } from '@/domain/paying/result';
import { type Payer, useCardPayment } from '@/domain/paying/useCardPayment';
import type { BillPayment } from './bill';
import type { Paid } from './billFlow';
import { flows } from './flows';

function showPaid({ bill, memo }: BillPayment, card: CardRecord, paid: Paid) {
  const { result, isOver } = flows[bill.kind];
  const { logo, businessName } = bill.biller;
  if (isOver?.(card)) NavigationService.popToTopStack();
  endPayment(result, {
    storeInfo: { storeImage: logo, name: businessName },
    paymentService: PaymentService.payBill,
    statusLabel: StatusLabel.default,
    memoValue: memo,
    ...paid,
  });
}

/** A bill between its figures and its end. */
export function useConfirmation(payer: Payer) {
  const payment = useRouteParams<'payBillConfirmationScreen'>();
  const { way } = flows[payment.bill.kind];
  const paying = useCardPayment(way(payment), payer, ({ quote, paid }) =>
    showPaid(payment, quote.choices.card, paid),
  );
  return { ...paying, payment };
}
