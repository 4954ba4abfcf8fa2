import { appEvents, EventKeys, NavigationService } from '@/core';
import type { CardRecord } from '@/domain/cards/cardRecord';
import { PaymentService, StatusLabel } from '@/domain/paying/result';
import { useCardPayment } from '@/domain/paying/useCardPayment';
import type { BillPayment } from './bill';
import type { Choices, Paid } from './billFlow';
import { flows } from './flows';

function showPaid({ bill, memo }: BillPayment, choices: Choices, paid: Paid) {
  const { result, isOver } = flows[bill.kind];
  const { logo, businessName } = bill.biller;
  appEvents.emit(EventKeys.getCardList);
  if (isOver?.(choices)) NavigationService.popToTopStack();
  NavigationService.navigate(result, {
    storeInfo: { storeImage: logo, name: businessName },
    paymentService: PaymentService.payBill,
    statusLabel: StatusLabel.default,
    memoValue: memo,
    ...paid,
  });
}

/** A bill between its figures and its end. */
export function useConfirmation(
  payment: BillPayment,
  cards: CardRecord[],
  askCardsAgain: () => void,
) {
  const { pay, ...paying } = useCardPayment(flows[payment.bill.kind].way(payment), {
    cards,
    askCardsAgain,
  });
  return {
    ...paying,
    async pay() {
      const done = await pay();
      if (done) showPaid(payment, done.quote.choices, done.paid);
    },
  };
}
