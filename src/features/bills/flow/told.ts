import { formatTimestamp, moneyOf } from '@/core';

// What billers tell, as members read it.

/** "BSD 1,250.00": with two decimals, whatever the tenant's habit. */
export const money = (amount: unknown): string => moneyOf(amount, undefined, true);

/** The same where it is told, else nothing. */
export const moneyIfTold = (amount: unknown): string => (amount == null ? '' : money(amount));

/** A day of the calendar is the same wherever the member is: a time that stands behind it isn't read. */
export function day(value: unknown, format: string): string {
  const text = String(value ?? '');
  return formatTimestamp(/^\d{4}-\d\d-\d\d/.exec(text)?.[0] ?? text, { format });
}
