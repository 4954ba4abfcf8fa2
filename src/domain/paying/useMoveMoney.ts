import { useState } from 'react';
import { useSelector } from 'react-redux';
import { isCreditCard, isSameCard, type CardRecord } from '@/domain/cards/cardRecord';
import { getCardListState } from '@/domain/cards/paymentSlice';
import { holdsEnough, limitProblem } from './amountProblem';
import { accepted } from './outcomes';
import { translate } from './texts';
import { type PaymentWay, usePaying } from './usePaying';

type Choices = { amount: number };
export type MoveFigures = {
  fee?: number;
  /** Nothing where the amount can't be moved. */
  total?: number;
  /** What the other end gets of it, and at which rate, where that isn't the amount. */
  arrives?: number;
  rate?: unknown;
};
/** How money gets from one place to another. */
export type MoveWay<Moved> = PaymentWay<Choices, MoveFigures, Moved> & {
  /** There is something to ask before an amount is typed: a rate. */
  hasRate?: boolean;
  /** Why an amount can't be moved, in words for its field, where balance and limits don't say it. */
  judge?: (amount: number, figures: MoveFigures | undefined) => string;
  /** It says so once the field is left: the first digits are always too few. */
  letsFinish?: boolean;
};

const nothing = { choices: { amount: 0 }, figures: { fee: 0, total: 0 } };
/** In milliseconds. */
const restOfTyping = 800;

function createTyping() {
  const typing = {
    /** Tells, a little after the newest key, whether it was the last one. */
    rests: Promise.resolve(true),
    goesOn() {
      const rests: Promise<boolean> = new Promise((resolve) =>
        setTimeout(() => resolve(typing.rests === rests), restOfTyping),
      );
      typing.rests = rests;
    },
  };
  return typing;
}

/** An amount that is typed where its figures are shown: they are asked for when the typing rests. */
export function useMoveMoney<Moved>(way: MoveWay<Moved>, source: CardRecord) {
  const [typing] = useState(createTyping);
  const { choices, choose, ...payment } = usePaying<Choices, MoveFigures, Moved>(
    {
      ...way,
      settles: ({ total, arrives }) => [total, arrives],
      isGain: (now, shown) =>
        now.total === shown.total && (now.arrives ?? 0) > (shown.arrives ?? Infinity),
      async quote(wanted) {
        if (!wanted.amount) return way.hasRate ? way.quote(wanted) : accepted(nothing);
        return (await typing.rests) ? way.quote(wanted) : { kind: 'overtaken' };
      },
    },
    { choices: nothing.choices, quote: way.hasRate ? undefined : nothing },
  );
  const [isTouched, setTouched] = useState(false);
  // The list knows the balance of today.
  const card = useSelector(getCardListState).find((one) => isSameCard(one, source)) ?? source;

  function findProblem(): string {
    if (way.judge) return isTouched ? way.judge(choices.amount, payment.figures) : '';
    if (!choices.amount) return isTouched ? limitProblem(0) : '';
    if (!payment.figures) return '';
    const { total = 0 } = payment.figures;
    const isCovered = isCreditCard(card) || holdsEnough(card, total);
    return isCovered
      ? limitProblem(total)
      : translate('payment.errorMessage.orderPaymentFeeAmount');
  }

  return {
    ...payment,
    amount: choices.amount,
    problem: findProblem(),
    touch: () => setTouched(true),
    changeAmount(typed: string | null) {
      // What is corrected is judged at once.
      setTouched(!way.letsFinish || !!findProblem());
      typing.goesOn();
      choose({ amount: Number(typed) });
    },
  };
}
