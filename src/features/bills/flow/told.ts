import { formatTimestamp, moneyOf } from '@/core';

// What billers tell, as members read it.

/** "BSD 1,250.00": with two decimals, whatever the tenant's habit. In its own currency when left out. */
export const money = (amount: unknown, currency?: unknown): string =>
  moneyOf(amount, currency ? String(currency) : undefined, true);

/** The same where it is told, else nothing. */
export const moneyIfTold = (amount: unknown): string => (amount == null ? '' : money(amount));

/** A moment in milliseconds, which may lie before 1970, as universal time writes it. */
function momentText(value: unknown): string {
  const text = String(value ?? '');
  const moment = new Date(
    typeof value === 'number' || /^-?\d{9,}$/.test(text) ? Number(text) : NaN,
  );
  return Number.isNaN(moment.getTime()) ? text : moment.toISOString();
}

/** A day of the calendar is the same wherever the member is: a time that stands behind it isn't read. */
export function day(value: unknown, format: string): string {
  const text = momentText(value);
  return formatTimestamp(/^\d{4}-\d\d-\d\d/.exec(text)?.[0] ?? text, { format });
}
