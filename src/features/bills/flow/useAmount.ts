import { getInlineMessage } from '@/api';
import { AppService, NavigationService, toMoneyString, roundMoney } from '@/core';
import { useForm } from '@/common-ui';
import { limitProblem } from '@/domain/paying/amountProblem';
import { translate } from '../texts';
import type { Bill } from './bill';
import { flows } from './flows';

/** Why this much of a bill can't be paid, in words for its field. */
function problemOf(figure: number, { due }: Bill): string {
  if (!(figure > 0) || due === undefined) return limitProblem(figure);
  const { currency } = AppService.instance;
  return figure > due
    ? getInlineMessage('payment046', { currency, balanceAmount: toMoneyString(due) })
    : '';
}

/** How much of a bill is paid. */
export function useAmount(bill: Bill) {
  const { hasOwnNumber, noAmount, confirmation } = flows[bill.kind];
  const whole = bill.due === undefined ? '' : bill.due.toFixed(2);
  const form = useForm({
    initial: { number: bill.number, amount: bill.start ? whole : '', memo: '' },
    validate: ({ number, amount }) => ({
      number:
        hasOwnNumber &&
        !number.trim() &&
        getInlineMessage('standard001', { fieldName: translate('payBill.billDetails.billNumber') }),
      amount: (!amount && noAmount) || problemOf(Number(amount), bill),
    }),
    onSubmit({ number, amount, memo }) {
      const typed = { number: number.trim(), order: { orderNumber: number.trim() } };
      NavigationService.navigate(confirmation, {
        bill: hasOwnNumber ? { ...bill, ...typed } : bill,
        amount: roundMoney(Number(amount)),
        memo: memo.trim(),
      });
    },
  });
  return { form, payAll: () => form.set('amount', whole) };
}
