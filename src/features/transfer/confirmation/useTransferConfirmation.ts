import { appEvents, EventKeys, NavigationService } from '@/core';
import { isSameCard, type CardRecord } from '@/domain/cards/cardRecord';
import { PaymentService, StatusLabel } from '@/domain/paying/result';
import { useCardPayment } from '@/domain/paying/useCardPayment';
import type { Transfer } from '../transfer';
import { type Sent, sendMoney } from '../way';

function showEnd({ receiver, memo }: Transfer, fee: number, { isPaid, amount }: Sent) {
  if (isPaid) appEvents.emit(EventKeys.getCardList);
  const isToTill = 'address' in receiver && receiver.isTill;
  NavigationService.navigate('paymentStatusNewScreen', {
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

export type Confirmed = {
  transfer: Transfer;
  /** Those that can pay it; the first does unless there is a source. */
  cards: CardRecord[];
  sourceCard?: CardRecord;
  askCardsAgain: () => void;
};

/** A transfer between its figures and its end. */
export function useTransferConfirmation(confirmed: Confirmed) {
  const { transfer, cards, sourceCard, askCardsAgain } = confirmed;
  const card = cards.find((one) => isSameCard(one, sourceCard)) ?? cards[0];
  const payment = useCardPayment(sendMoney(transfer), { cards, card, askCardsAgain });
  return {
    ...payment,
    async pay() {
      const done = await payment.pay();
      if (done) showEnd(transfer, done.quote.figures.fee, done.paid);
    },
  };
}
