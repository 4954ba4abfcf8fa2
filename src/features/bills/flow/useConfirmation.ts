import { appEvents, EventKeys, NavigationService } from '@/core';
import type { CardRecord } from '@/domain/cards/cardRecord';
import { coversTotal } from '@/domain/paying/coversTotal';
import { PaymentService, StatusLabel } from '@/domain/paying/result';
import { usePaying } from '@/domain/paying/usePaying';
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

/** A bill between its figures and its end. The first of the cards pays unless another is chosen. */
export function useConfirmation(
  payment: BillPayment,
  cards: CardRecord[],
  askCardsAgain: () => void,
) {
  const { choose, ...paying } = usePaying(flows[payment.bill.kind].way(payment), {
    choices: { card: cards[0] },
  });
  return {
    ...paying,
    chooseCard: (card: CardRecord) => choose({ card }),
    async pay() {
      const { figures, choices } = paying;
      const done = coversTotal(figures?.total, choices.card, cards) && (await paying.pay());
      if (done) showPaid(payment, done.quote.choices, done.paid);
      else askCardsAgain();
    },
  };
}
