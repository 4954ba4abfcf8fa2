import { AppService, maxMoney, toMoneyString } from '@/core';
import type { CardRecord } from '@/domain/cards/cardRecord';
import { AccountType } from '@/domain/cards/vocabulary';
import { translate } from './texts';

/** Those that can hold no more than they say. */
const limited: unknown[] = [
  AccountType.DEFAULT_CASH_CARD,
  AccountType.SAND_DOLLAR_CARD,
  AccountType.GIFT_CARD,
];

/** Why nobody could pay an amount, in words for its field; '' when there is nothing against it. */
export function limitProblem(figure: number): string {
  if (!(figure > 0)) return translate('payment.errorMessage.greaterThan0Msg');
  const currency = AppService.instance.currency || 'BSD';
  const most = maxMoney(currency) ?? Infinity;
  return figure > most
    ? translate('payment.errorMessage.reachMaxLengthMsg', { currency, amount: toMoneyString(most) })
    : '';
}

/** Whether a card holds enough, as far as that can be told: two currencies say nothing of each other. */
export const holdsEnough = ({ balance, currency }: CardRecord, figure: number): boolean =>
  balance == null || (!!currency && currency !== AppService.instance.currency) || figure <= balance;

/** Why a card can't pay an amount, in words for its field; '' when it can, or when only its bank knows. */
export function amountProblem(
  amount: string | null | undefined,
  card: CardRecord | undefined,
): string {
  if (!amount || !card || !limited.includes(card.accountType)) return '';
  const figure = Number(amount);
  return (
    limitProblem(figure) ||
    (holdsEnough(card, figure) ? '' : translate('payment.errorMessage.orderPaymentFeeAmount'))
  );
}
