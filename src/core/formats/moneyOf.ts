import { __isQwvTenant } from '../config/tenant';
import { AppService } from '../services/AppService';
import { toMoneyString } from './money';

/** "BSD 12.50" in the currency of what is paid, or in that of the application. */
export const moneyOf = (
  amount: unknown,
  currency?: string | null,
  hasDecimals = !__isQwvTenant,
): string =>
  toMoneyString(amount, {
    symbol: currency || AppService.instance.currency,
    forceDecimalDigits: hasDecimals,
  });
