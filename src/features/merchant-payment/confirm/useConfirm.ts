import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { AppService, NavigationService, toMoneyString, useRouteParams } from '@/core';
import type { CardRecord } from '@/domain/cards/cardRecord';
import { isOffered, usePaymentCards } from '@/domain/cards/usePaymentCards';
import type { Discount } from '@/domain/discounts/DiscountDrawers';
import { endPayment } from '@/domain/paying/endPayment';
import { paidFigure } from '@/domain/paying/figures';
import { PaymentService, StatusLabel } from '@/domain/paying/result';
import { useCashback } from '@/domain/paying/useCashback';
import { useOfferedCard } from '@/domain/paying/useOfferedCard';
import { usePaying } from '@/domain/paying/usePaying';
import { usePoints } from '@/domain/paying/usePoints';
import { verifyPayment } from '@/domain/paying/verifyPayment';
import type { Paid } from '../merchantCases';
import type { PaymentTarget } from '../target';
import { type MerchantQuote, payMerchant } from '../way';
import { coversTotal } from './coversTotal';
import { useTarget } from './useTarget';
import { useWayBack } from './useWayBack';

/** Shows what was really charged. */
function showPaid({ storeInfo }: PaymentTarget, { figures }: MerchantQuote, paid: Paid) {
  const amount = paidFigure(paid.amount, figures.grandTotal);
  endPayment('paymentStatusNewScreen', {
    amountValue: toMoneyString(amount, { symbol: AppService.instance.currency }),
    feeValue: paidFigure(paid.fee, figures.fee),
    storeInfo: { storeImage: storeInfo.imageMedium, name: storeInfo.plimName },
    paymentService: PaymentService.payToMerchant,
    statusLabel: StatusLabel.default,
  });
}

/** A merchant's payment between its figures and its end. */
export function useConfirm() {
  const { target: given, quote: first } = useRouteParams<'paymentConfirm'>();
  const { target, askTargetAgain } = useTarget(given);
  const payment = usePaying(payMerchant(target), { choices: first.choices, quote: first });
  const { choices, figures, choose, isPaying } = payment;
  const onNewDiscount = useEffectEvent(() => void (target === given || choose({})));
  useEffect(() => onNewDiscount(), [target]);
  const offered = usePaymentCards();
  const { cards, askAgain } = offered;
  const hasPicker = !!target.qrCode;
  useOfferedCard(offered, payment, hasPicker ? cards[0] : undefined);
  const isCardGone = !!choices.card && !isOffered(offered, choices.card);
  useWayBack(!hasPicker && isCardGone && !isPaying);
  const points = usePoints(target.storeInfo, {
    card: choices.card,
    isTold: figures?.isAcceptPointRedemption,
  });
  /** Whether a chosen card is being looked at: a busy phone hands over that choice and a press on Pay at once. */
  const isChoosing = useRef(false);
  // Nothing until one is opened: until then the screen doesn't draw them.
  const [openDrawer, setOpenDrawer] = useState<Discount | 'none'>();

  return {
    ...payment,
    target,
    /** In a store the card was chosen with the amount. */
    hasPicker,
    cards,
    points: {
      ...points,
      // Points that are worth nothing would be given away.
      isDisabled: !points.rate || !!figures?.isDisabledPointRedemption,
    },
    cashback: useCashback(target.storeInfo, figures),
    async chooseCard(card: CardRecord) {
      isChoosing.current = true;
      const mayPay = await verifyPayment(card, choices.amount);
      isChoosing.current = false;
      if (mayPay) choose({ card });
    },
    openDrawer,
    setOpenDrawer,
    goBack: () => isPaying || NavigationService.goBack(),
    async pay() {
      if (isChoosing.current) return;
      // It may have been loaded since.
      if (!coversTotal(figures?.grandTotal, choices.card, cards)) return askAgain();
      const done = await payment.pay();
      if (done) return showPaid(target, done.quote, done.paid);
      askAgain();
      void askTargetAgain(choices.card);
    },
  };
}
