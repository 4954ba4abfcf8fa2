import { formatTimestamp, moneyOf } from '@/core';

// What billers tell, as members read it.

/** "BSD 1,250.00": with two decimals, whatever the tenant's habit. In its own currency when left out. */
export const money = (amount: unknown, currency?: unknown): string =>
  moneyOf(amount, currency ? String(currency) : undefined, true);

/** The same where it is told, else nothing. */
export const moneyIfTold = (amount: unknown): string => (amount == null ? '' : money(amount));

/** A day of the calendar is the same wherever the member is: a time that stands behind it isn't read. */
export function day(value: unknown, format: string): string {
  const text = String(value ?? '');
  return formatTimestamp(/^\d{4}-\d\d-\d\d/.exec(text)?.[0] ?? text, { format });
}
