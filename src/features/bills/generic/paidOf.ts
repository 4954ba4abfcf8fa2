import { toldFigure } from '@/core';
import { toldPrice } from '@/domain/paying/figures';
import type { Figures, Paid } from '../flow/billFlow';
import { money } from '../flow/told';
import { translate } from '../texts';

type Figure = string | number | boolean | null | undefined;
type Receipt = {
  grandTotal?: Figure;
  totalFee?: Figure;
  currency?: Figure;
  number: Figure;
  memo?: Figure;
};

/** A text is shown as it was sent. Nothing where there is no fee. */
function feeText(fee: Figure, currency: Figure): string | undefined {
  const isNone = toldFigure(fee) !== undefined && !toldPrice(fee);
  if (!fee || isNone) return undefined;
  return typeof fee === 'string' ? fee : money(fee, currency);
}

/** What a receipt says, in words. Each figure keeps the currency that it came with. */
export function paidOf(receipt: Receipt, agreed: Figures): Paid {
  const { grandTotal, totalFee, number, memo } = receipt;
  const currency = receipt.currency ?? agreed.currency;
  return {
    amountValue: toldPrice(grandTotal)
      ? money(grandTotal, currency)
      : money(agreed.total, agreed.currency),
    feeValue: feeText(totalFee, currency) ?? feeText(agreed.fee, agreed.currency),
    memoValue: String(memo ?? ''),
    billPayCourtExtraInfo: {
      billNumber: {
        name: translate('payBill.payBillSuccess.billNumber'),
        value: String(number ?? ''),
      },
    },
  };
}
