import { convertToNumberSafely, sessionId } from '@/core';
import { isCreditCard } from '@/domain/cards/cardRecord';
import { FeeType, getBillPayLegacyFee } from '@/domain/paying/feeCases';
import { accepted } from '@/domain/paying/outcomes';
import type { BillPayment } from '../flow/bill';
import type { BillWay } from '../flow/billFlow';
import { quoteBy } from '../flow/ways';
import { conductWithBillPayLegacy } from './billCases';
import { paidOf } from './paidOf';

/** Pays from any card but the cash card. */
export const fromOtherCard = ({ bill, amount, memo }: BillPayment): BillWay => {
  const merchantId = bill.biller.norvaneId ?? 0;
  return {
    quote: quoteBy(async (card) => {
      const feeType = FeeType[isCreditCard(card) ? 'CREDIT_CARD' : 'SAND_DOLLAR_CARD'];
      const outcome = await getBillPayLegacyFee({ amount, feeType, merchantId });
      if (outcome.kind !== 'accepted') return outcome;
      const { fee = 0, total, currency } = outcome.result;
      return accepted({ fee, currency, subtotal: amount, total: convertToNumberSafely(total) });
    }),

    async pay({ choices, figures }, pin) {
      const outcome = await conductWithBillPayLegacy({
        accountNumber: bill.number,
        amount: figures.subtotal,
        memo,
        merchantNorvaneId: merchantId,
        nameCategory: 'Bill Payment',
        sessionId: sessionId(),
        sourceCardToken: choices.card.tokenValue ?? '',
        walletPin: pin,
      });
      if (outcome.kind !== 'accepted') return outcome;
      const { accountNumber, ...receipt } = outcome.result ?? {};
      return accepted(
        paidOf({ ...receipt, total: figures.total, number: accountNumber ?? bill.number }),
      );
    },

    telling: ({ choices: { card } }) => ({ card, isPaymentFlow: true }),
  };
};
