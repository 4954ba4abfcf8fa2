import { moneyOf, sessionId } from '@/core';
import { paidFigure, toldPrice } from '@/domain/paying/figures';
import { accepted } from '@/domain/paying/outcomes';
import { type BillPayment, categories } from '../flow/bill';
import type { BillFlow, BillWay } from '../flow/billFlow';
import { money } from '../flow/told';
import { orderPaymentOf, quoteBy } from '../flow/ways';
import { translate } from '../texts';
import { getOrderPaymentFee, payOrder } from './courtCases';

/** What the court gets is the amount; the member pays a fee on top, by the card. */
function payCourt(payment: BillPayment): BillWay {
  const { bill, amount } = payment;
  return {
    quote: quoteBy(async ({ accountType }) => {
      const outcome = await getOrderPaymentFee({
        amount,
        clientName: categories.court,
        merchantId: bill.biller.norvaneId ?? 0,
        paymentMethod: accountType ?? '',
      });
      if (outcome.kind !== 'accepted') return outcome;
      const { amount: subtotal, fees, finalAmount } = outcome.result ?? {};
      return accepted({
        subtotal: toldPrice(subtotal) || amount,
        fee: toldPrice(fees) ?? 0,
        total: toldPrice(finalAmount) ?? 0,
      });
    }),

    async pay({ choices, figures }, walletPin) {
      const outcome = await payOrder({
        ...orderPaymentOf(payment, choices.card, categories.court),
        amount: figures.total,
        beneficiaryAmount: amount,
        sessionId: sessionId(),
        walletPin,
      });
      if (outcome.kind !== 'accepted') return outcome;
      const { orderNumber, remainingAmount, fees, userInfo, ...paid } = outcome.result ?? {};
      const fee = paidFigure(fees, figures.fee);
      return accepted({
        amountValue: money(paidFigure(paid.amount, figures.total)),
        feeValue: fee ? money(fee) : undefined,
        billPayCourtExtraInfo: {
          caseNumber: {
            name: translate('payBillCourt.orderInfo.caseNumber'),
            value: bill.number,
          },
          orderNumber: {
            name: translate('payBillCourt.orderInfo.orderNumber'),
            value: String(orderNumber ?? ''),
          },
          orderRemaining: {
            name: translate('payBillCourt.orderInfo.orderRemaining'),
            value: moneyOf(remainingAmount, userInfo?.locale?.currency),
          },
        },
      });
    },
  };
}

export const court: BillFlow = {
  confirmation: 'payBillCourtPaymentConfirmationScreen',
  describe: ({ facts }) => Object.values(facts).map(({ value }) => String(value ?? '')),
  startsWithCashCard: true,
  way: payCourt,
  result: 'paymentStatusNewScreen',
};
