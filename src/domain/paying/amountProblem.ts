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

/** Why a card can't pay an amount, in words for its field; '' when it can, or when only its bank knows. */
export function amountProblem(
  amount: string | null | undefined,
  card: CardRecord | undefined,
): string {
  if (!amount || !limited.includes(card?.accountType)) return '';
  const figure = Number(amount);
  const isCovered = figure <= (card?.balance ?? 0);
  return (
    limitProblem(figure) ||
    (isCovered ? '' : translate('payment.errorMessage.orderPaymentFeeAmount'))
  );
}
