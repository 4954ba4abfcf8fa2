import { __hasDecimals, AppService, convertToNumberSafely, toMoneyString } from '@/core';
import type { AppTheme } from '@/common-ui';
import { translate, type TextKey } from './texts';

type Figure = string | number | boolean | null | undefined;
type Used = 'transactionPerDay' | 'transactionPerMonth' | 'transactionPerYear' | 'loadPerDay';
type Limit =
  | 'limitTransactionPerDay'
  | 'limitTransactionPerMonth'
  | 'limitTransactionPerYear'
  | 'limitLoadPerDay'
  | 'limitHold';
type AccountLimits = { [Name in Used | Limit | 'balance' | 'level']?: Figure } & {
  currency?: string | null;
};

type Row = [title: TextKey, limit: Limit, used: Used | 'balance'];
const monthly: Row = [
  'accountLimit.monthlyTransactionLimit',
  'limitTransactionPerMonth',
  'transactionPerMonth',
];
const yearly: Row = [
  'accountLimit.yearlyTransactionLimit',
  'limitTransactionPerYear',
  'transactionPerYear',
];

/** The colour that says how much of a limit is used. */
export function getColorAccountLimit(usedPercent: number, { colors }: AppTheme): string {
  if (usedPercent < 51) return colors.success100;
  return usedPercent <= 80 ? colors.warning100 : colors.critical60;
}

/** An account's limits as a screen lists them; those that it doesn't have are left out. */
export function convertDataAccountLimitInfo(
  limits: AccountLimits,
  accountType: string | undefined,
  theme: AppTheme,
) {
  const figure = (name: keyof AccountLimits) => convertToNumberSafely(limits[name]);
  const prefix = `${limits.currency || AppService.instance.currency} `;
  const money = (amount: number) =>
    toMoneyString(amount, { prefix, forceDecimalDigits: __hasDecimals });

  const isYearly =
    limits.level === 'LEVEL2' && accountType === 'SD' && !!figure('limitTransactionPerYear');
  const rows: Row[] = [
    ['accountLimit.dailyTransactionLimit', 'limitTransactionPerDay', 'transactionPerDay'],
    ...(figure('limitTransactionPerMonth') ? [isYearly ? yearly : monthly] : []),
    ['accountLimit.dailyLoadLimit', 'limitLoadPerDay', 'loadPerDay'],
    ['accountLimit.holdingLimit', 'limitHold', 'balance'],
  ];
  return rows
    .map(([title, limitName, usedName]) => ({
      title: translate(title),
      limit: figure(limitName),
      used: figure(usedName),
    }))
    .filter(({ limit }) => limit)
    .map(({ title, limit, used }) => {
      const usedPercent = Math.round((used * 100) / limit);
      return {
        title,
        usedPercent,
        limit: money(limit),
        remain: money(limit - used),
        color: getColorAccountLimit(usedPercent, theme),
      };
    });
}
