import type { LinqoZubGQL } from '@/api';
import type { ResultOf, Selected } from '@/api/registry';
import { __hasDecimals, AppService, convertToNumberSafely, toMoneyString } from '@/core';
import { toldPrice } from '@/domain/paying/figures';
import { translate } from './texts';

/** What is sold: some gift cards, coupons and tickets together. A pack holds a few of these. */
export type SubPack = ResultOf<typeof LinqoZubGQL.GetLinqoSubZubMobileDetails>;
export type Asset = NonNullable<SubPack['assets']>[number];
export type PackId = Selected<'value'>;

type Currency = SubPack['currency'] | undefined;

/** What the member pays, if the server tells. */
export const priceOf = ({ totalPrice }: SubPack) => toldPrice(totalPrice);

export const moneyIn = (currency: Currency, amount: unknown): string =>
  toMoneyString(amount, {
    symbol: currency?.currencyCode || AppService.instance.currency,
    decimalDigits: currency?.fractionalLength || undefined,
    forceDecimalDigits: __hasDecimals,
  });

/** As members read them. What it is worth without the pack is told only where that differs. */
export function pricesIn(currency: Currency, price: unknown, worth: unknown) {
  const [paid, full] = [convertToNumberSafely(price), convertToNumberSafely(worth)];
  return {
    price: paid > 0 ? moneyIn(currency, paid) : translate('free'),
    worth: paid && full && paid !== full ? moneyIn(currency, full) : undefined,
  };
}

const counted = [
  ['giftPlimNum', 'giftPlimNums'],
  ['couponNum', 'couponNums'],
  ['ticketNum', 'ticketNums'],
] as const;

/** "2 gift cards, 1 coupon" */
export const contentsOf = (pack: SubPack): string =>
  counted
    .map(([one, many]) => ({ key: pack[one] === 1 ? one : many, count: Number(pack[one]) }))
    .filter(({ count }) => count > 0)
    .map(({ key, count }) => translate(`linqoZub.${key}`, { count }))
    .join(', ');
