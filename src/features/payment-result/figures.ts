import { AppService, toMoneyString } from '@/core';

/** "BSD 12.50" of a number or its text; an amount that is written out already stays as it is. */
export function amountText(value: unknown): string {
  if (!value) return '';
  if (Number.isFinite(Number(value)))
    return Number(value) ? toMoneyString(value, { symbol: AppService.instance.currency }) : '';
  return String(value);
}

/** The same for a fee, which is worth a word only where there is one. */
export const feeText = (value: unknown): string =>
  Number(String(value ?? '').replace(/[^\d.]/g, '')) > 0 ? amountText(value) : '';
