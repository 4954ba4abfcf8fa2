import { roundMoney, sessionId } from '@/core';
import { isCreditCard } from '@/domain/cards/cardRecord';
import { FeeType, getBillPayLegacyFee } from '@/domain/paying/feeCases';
import { paidFigure } from '@/domain/paying/figures';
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
      const { fee = 0, total = 0, currency } = outcome.result;
      return accepted({ fee, currency, total });
    }),

    async pay({ choices, figures }, pin) {
      const outcome = await conductWithBillPayLegacy({
        accountNumber: bill.number,
        amount,
        memo,
        merchantNorvaneId: merchantId,
        nameCategory: 'Bill Payment',
        sessionId: sessionId(),
        sourceCardToken: choices.card.tokenValue ?? '',
        walletPin: pin,
      });
      if (outcome.kind !== 'accepted') return outcome;
      const { accountNumber, ...receipt } = outcome.result ?? {};
      // It tells the fee alone, which may have changed.
      const isComparable = (receipt.currency ?? figures.currency) === figures.currency;
      const fee = isComparable ? paidFigure(receipt.totalFee, figures.fee) : figures.fee;
      const total = roundMoney(figures.total - figures.fee + fee);
      return accepted(
        paidOf({ ...receipt, number: accountNumber ?? bill.number }, { ...figures, total }),
      );
    },

    telling: () => ({ isPaymentFlow: true }),
  };
};
