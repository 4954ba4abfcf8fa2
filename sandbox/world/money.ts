import { roundMoney } from '../../src/core/formats/digits';
import { Refusal } from './refusal';

export const currency = 'BSD';

export const bahamas = {
  country: 'Bahamas',
  alpha2Code: 'BS',
  alpha3Code: 'BHS',
  currency,
  currencySymbol: '$',
  fractionalLength: 2,
};

/** Everything here counts in whole cents; the wire has amounts. */
export const toAmount = (cents: number) => cents / 100;

/** In cents, rounded as the applications round: all of them come to the same price. */
export const inCents = (amount: number) => Math.round(roundMoney(amount) * 100);

export const shareOf = (cents: number, percent: number) =>
  inCents((toAmount(cents) * percent) / 100);
/** What is left without it. */
export const reducedBy = (cents: number, percent: number) =>
  inCents(toAmount(cents) - (percent / 100) * toAmount(cents));

/** An amount that somebody wants to move. */
export function toCents(amount: unknown): number {
  const cents = Math.round(Number(amount) * 100);
  if (!Number.isSafeInteger(cents) || cents <= 0)
    throw new Refusal('invalid_amount', 'Amount entered is not valid.');
  return cents;
}

const figure = new Intl.NumberFormat('en-US', { minimumFractionDigits: 2 });

/** As the platform writes amounts for people: "-BSD 1,250.00". */
export const shown = (cents: number) =>
  `${cents < 0 ? '-' : ''}${currency} ${figure.format(toAmount(Math.abs(cents)))}`;

/** In cents, by what is paid. */
export const fixedFees = {
  p2p_transfer: 50,
  sd_p2p_transfer: 25,
  credit_card_bill_pay_use: 150,
  sd_bill_pay_use: 25,
} as const;
