import { __hasDecimals } from '../config/tenant';
import { AppService } from '../services/AppService';
import { toMoneyString } from './money';

/** Stands where a figure isn't known: that is no 0. */
export const unknownFigure = '–';

/** "BSD 12.50" in the currency of what is paid, or in that of the application. */
export const moneyOf = (
  amount: unknown,
  currency?: string | null,
  hasDecimals = __hasDecimals,
): string =>
  toMoneyString(amount, {
    symbol: currency || AppService.instance.currency,
    forceDecimalDigits: hasDecimals,
  });
