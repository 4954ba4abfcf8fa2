import { useSelector } from 'react-redux';
import { NavigationService, useRouteParams } from '@/core';
import { withPin } from '@/common-ui';
import { type CardRecord, isSameCard } from '@/domain/cards/cardRecord';
import { getDefaultVelmoCardState } from '@/domain/cards/paymentSlice';
import { endPayment } from '@/domain/paying/endPayment';
import { PaymentService, StatusLabel } from '@/domain/paying/result';
import { showReason } from '@/domain/paying/showReason';
import { type Payer, useCardPayment } from '@/domain/paying/useCardPayment';
import type { BillPayment } from './bill';
import { findBillAnew } from './billAnew';
import type { BillWay, Paid } from './billFlow';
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
  const flow = flows[payment.bill.kind];
  const { confirm = withPin, ...way } = flow.way(payment);
  const cashCard = useSelector(getDefaultVelmoCardState);
  const card = flow.startsWithCashCard
    ? payer.cards.find((one) => isSameCard(one, cashCard))
    : undefined;
  const explained: BillWay = {
    ...way,
    confirm: (operation, options) =>
      confirm(operation, {
        ...options,
        tell: (outcome) => showReason(outcome, () => findBillAnew(payment.bill), options),
      }),
  };
  const paying = useCardPayment(explained, { ...payer, card }, ({ quote, paid }) =>
    showPaid(payment, quote.choices.card, paid),
  );
  return { ...paying, payment };
}
