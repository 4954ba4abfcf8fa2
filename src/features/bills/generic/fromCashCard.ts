import { getWalletSubsectionId } from '@/domain/cards/cardCases';
import { toldPrice } from '@/domain/paying/figures';
import { accepted } from '@/domain/paying/outcomes';
import type { BillPayment } from '../flow/bill';
import type { BillWay } from '../flow/billFlow';
import { quoteBy } from '../flow/ways';
import { conductWithBillPay, getConfirmationTransferFormForBillPay } from './billCases';
import { paidOf } from './paidOf';

/** Pays from the part of the member's cash card that the platform names. */
export const fromCashCard = ({ bill, amount, memo }: BillPayment): BillWay => {
  const merchantProfileId = bill.biller.profileId ?? '';
  return {
    quote: quoteBy(async (card) => {
      const subsection = await getWalletSubsectionId(card);
      if (subsection.kind !== 'accepted') return subsection;
      const form = await getConfirmationTransferFormForBillPay({
        amount,
        memo,
        merchantProfileId,
        orderNo: bill.number,
        remitterWalletSubsection: subsection.result,
      });
      if (form.kind !== 'accepted') return form;
      const { grandTotal, fee, currency } = form.result ?? {};
      return accepted({
        subtotal: toldPrice(form.result?.amount) || undefined,
        fee: toldPrice(fee) ?? 0,
        total: toldPrice(grandTotal) ?? 0,
        currency: currency ?? undefined,
        subsectionId: subsection.result,
      });
    }),

    async pay({ figures }, pin) {
      const outcome = await conductWithBillPay({
        amount: figures.subtotal ?? amount,
        memo,
        merchantProfileId,
        orderNo: bill.number,
        pin,
        remitterWalletSubsection: figures.subsectionId ?? '',
      });
      if (outcome.kind !== 'accepted') return outcome;
      const { orderNo, ...receipt } = outcome.result ?? {};
      return accepted(paidOf({ ...receipt, number: orderNo ?? bill.number }, figures));
    },

    telling: () => ({ useServerMessage: true }),
  };
};
