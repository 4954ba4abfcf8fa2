import { moneyOf } from '@/core';
import type { Paid } from '../flow/billFlow';
import { translate } from '../texts';

type Figure = string | number | boolean | null | undefined;
type Receipt = {
  total: Figure;
  number: Figure;
  currency?: Figure;
  totalFee?: Figure;
  memo?: Figure;
};

/** What a receipt says, in words. */
export function paidOf({ total, number, currency, totalFee, memo }: Receipt): Paid {
  const symbol = currency ? String(currency) : undefined;
  const fee = typeof totalFee === 'string' ? totalFee : moneyOf(totalFee, symbol, true);
  return {
    amountValue: moneyOf(total, symbol, true),
    feeValue: Number(totalFee) ? fee : undefined,
    memoValue: String(memo ?? ''),
    billPayCourtExtraInfo: {
      billNumber: {
        name: translate('payBill.payBillSuccess.billNumber'),
        value: String(number ?? ''),
      },
    },
  };
}
