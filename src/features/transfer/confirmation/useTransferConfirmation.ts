import { useSelector } from 'react-redux';
import { useRouteParams } from '@/core';
import { isSameCard } from '@/domain/cards/cardRecord';
import { getDefaultVelmoCardState } from '@/domain/cards/paymentSlice';
import { endPayment } from '@/domain/paying/endPayment';
import { PaymentService, StatusLabel } from '@/domain/paying/result';
import { type Payer, useCardPayment } from '@/domain/paying/useCardPayment';
import type { Transfer } from '../transfer';
import { type Sent, sendMoney } from '../way';

function showEnd({ receiver, memo }: Transfer, fee: number, { isPaid, amount }: Sent) {
  const isToTill = 'address' in receiver && receiver.isTill;
  endPayment('paymentStatusNewScreen', {
    isPaymentSuccess: isPaid,
    amountValue: amount,
    feeValue: fee,
    memoValue: memo,
    paymentService: isToTill ? PaymentService.payToMerchant : PaymentService.transfer,
    statusLabel: isToTill ? StatusLabel.default : StatusLabel.transferSuccess,
    ...('address' in receiver
      ? { externalSDRecipient: receiver.address }
      : { receiverInfo: { name: receiver.recipient.name, avatar: receiver.recipient.imageUrl } }),
  });
}

/** A transfer between its figures and its end. */
export function useTransferConfirmation(payer: Payer) {
  const { transfer, sourceCard } = useRouteParams<'transferConfirmationScreen'>();
  const cashCard = useSelector(getDefaultVelmoCardState);
  const card = payer.cards.find((one) => isSameCard(one, sourceCard ?? cashCard));
  const payment = useCardPayment(sendMoney(transfer), { ...payer, card }, ({ quote, paid }) =>
    showEnd(transfer, quote.figures.fee, paid),
  );
  return { ...payment, transfer };
}
