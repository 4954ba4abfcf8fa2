import { ErrorCodeHandling, statusCodeOf } from '@/api';
import { roundMoney } from '@/core';
import { paidFigure } from '@/domain/paying/figures';
import { accepted, noTotal } from '@/domain/paying/outcomes';
import type { CardWay } from '@/domain/paying/useCardPayment';
import type { Transfer } from './transfer';
import {
  getTransferFee,
  processTransferMoney,
  ravloSanddollar,
  transferExternalSandDollarAddress,
} from './transferCases';

type Figures = { fee: number; total: number };
/** A till's merchant may be unable to take the money: the payment then has ended, without success. */
export type Sent = { isPaid: boolean; amount: number };

const { MERCHANT_NOT_ENOUGH_MONEY_FOR_FREE_PAYMENT, MERCHANT_NOT_RECEIVED_AMOUNT_PAYMENT } =
  ErrorCodeHandling;
const merchantsFaults: unknown[] = [
  MERCHANT_NOT_ENOUGH_MONEY_FOR_FREE_PAYMENT,
  MERCHANT_NOT_RECEIVED_AMOUNT_PAYMENT,
];

/** Sends money to whoever it is for, by the one operation that reaches them. */
export function sendMoney({ amount, memo, receiver }: Transfer): CardWay<Figures, Sent> {
  const isTill = 'address' in receiver && receiver.isTill;

  return {
    async quote({ card }) {
      const outcome = isTill ? accepted({ fee: 0 }) : await getTransferFee({ amount, card });
      if (outcome.kind !== 'accepted') return outcome;
      const { fee } = outcome.result;
      if (fee === undefined) return noTotal;
      const figures = { fee, total: roundMoney(amount + fee) };
      return accepted({ choices: { card }, figures });
    },

    settles: ({ total }) => [total],
    async pay({ choices: { card } }, pin) {
      const sent = { amount, memo, card, pin };
      if ('recipient' in receiver) {
        const outcome = await processTransferMoney({ ...sent, recipient: receiver.recipient });
        return outcome.kind === 'accepted' ? accepted({ isPaid: true, amount }) : outcome;
      }
      const pay = isTill ? ravloSanddollar : transferExternalSandDollarAddress;
      const outcome = await pay({ ...sent, address: receiver.address });
      if (isTill && merchantsFaults.includes(statusCodeOf(outcome)))
        return accepted({ isPaid: false, amount });
      return outcome.kind === 'accepted'
        ? accepted({ isPaid: true, amount: paidFigure(outcome.result, amount) })
        : outcome;
    },

    telling: () => ({ isPaymentFlow: true }),
  };
}
