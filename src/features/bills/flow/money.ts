import { AppService, toMoneyString } from '@/core';

/** "BSD 1,250.00", as billers write it: with two decimals whatever the tenant's habit. */
export const money = (amount: unknown): string =>
  toMoneyString(amount, { symbol: AppService.instance.currency });

/** The same where the biller tells it, else nothing. */
export const moneyIfTold = (amount: unknown): string => (amount == null ? '' : money(amount));
