import { AppConfig, convertToNumberSafely, toMoneyString } from '@/core';
import { translate, type TextKey } from '../texts';

type Limit =
  | 'limitHold'
  | 'limitTransactionPerDay'
  | 'limitTransactionPerMonth'
  | 'limitTransactionPerYear'
  | 'limitLoadPerDay';
type Limits = { [Name in Limit]?: string | number | boolean | null } & { currency?: string | null };
type LimitInfo = { [Group in 'VP' | 'SD' | 'CC']?: { LEVEL2?: Limits | null } | null };

const lines: [text: string, limit: Limit][] = [
  ['walletLimit', 'limitHold'],
  ['dailyTransactionLimit', 'limitTransactionPerDay'],
  ['monthlyTransactionLimit', 'limitTransactionPerMonth'],
  ['yearlyTransactionLimit', 'limitTransactionPerYear'],
  ['dailyLoadLimit', 'limitLoadPerDay'],
];

type Card = { group: keyof LimitInfo; texts: string; testID: string; withoutMonth?: boolean };

const cards: Card[] = [
  { group: 'VP', texts: 'kyc.cashCardBenefit', testID: 'cash_card' },
  // What Sand Dollars may do is counted by the year.
  { group: 'SD', texts: 'kyc.sandDollarBenefit', testID: 'sand_dollar_card', withoutMonth: true },
  { group: 'CC', texts: 'kyc.creditCardBenefit', testID: 'credit_card' },
];

/** What a verified member may do with each kind of card. */
export const benefitsOf = (info: LimitInfo) =>
  cards.map(({ group, texts, testID, withoutMonth }) => {
    const limits: Limits = info[group]?.LEVEL2 ?? {};
    const prefix = `${limits.currency || AppConfig.DEFAULT_CURRENCY} `;
    const shown = lines.filter(([, name]) => !withoutMonth || name !== 'limitTransactionPerMonth');
    return {
      testID,
      title: translate(`${texts}.title` as TextKey),
      lines: shown.flatMap(([text, name]) => {
        const amount = convertToNumberSafely(limits[name]);
        if (!(amount > 0)) return [];
        return translate(`${texts}.${text}` as TextKey, {
          amount: toMoneyString(amount, { prefix }),
        });
      }),
    };
  });
