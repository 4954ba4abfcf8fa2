import { difference, digitsOf, toMoneyString } from '@/core';

export type AmountRules = {
  /** Decimals. Without `hasDecimals` none are shown or typed. */
  precision: number;
  hasDecimals: boolean;
  delimiter: string;
  /** The decimal mark as it is shown. */
  separator: string;
  maxLength: number;
  maxValue: number;
  minValue: number;
  /** Whether deleting the last digits leaves nothing, where else it leaves 0.00. */
  canBeEmpty: boolean;
};

export type Amount = string | number | null | undefined;

/** "1,234.50". Nothing for what holds no amount, the number 0 included. */
export function shownAmount(value: Amount, rules: AmountRules): string {
  if (!value || !Number.isFinite(Number(value)) || !String(value).trim()) return '';
  const { precision, hasDecimals, delimiter, separator } = rules;
  const shown = toMoneyString(value, {
    thousandsSeparator: delimiter,
    decimalDigits: precision,
  });
  if (!precision) return shown;
  const whole = shown.slice(0, -precision - 1);
  return hasDecimals ? whole + separator + shown.slice(-precision) : whole;
}

/**
 * The amount that a copied text stands for, without separators: "BSD 1,234.5" is 1234.5, and so is
 * "1.234,5". Nothing for a text that could mean two amounts, or none.
 */
export function readAmount(text: string): string | undefined {
  const figure = text.replace(/^[\p{L}\p{Sc}\s]+|[\p{L}\p{Sc}\s]+$/gu, '');
  if (/^\d+(\.\d+)?$/.test(figure)) return figure;
  if (/^\d{1,3}(,\d{3})+(\.\d+)?$/.test(figure)) return figure.replaceAll(',', '');
  const hasDecimalComma = /^\d+,\d{1,2}$/.test(figure);
  if (hasDecimalComma || /^\d{1,3}(([. ])\d{3})(\2\d{3})*(,\d+)?$/.test(figure))
    return figure.replace(/[. ]/g, '').replace(',', '.');
  return undefined;
}

/** The amount's digits, counted in its smallest unit. Nothing when a part would be lost. */
function digitsOfCopied(text: string, { precision, hasDecimals }: AmountRules) {
  const [whole = '', fraction = ''] = (readAmount(text) ?? '').split('.');
  const places = hasDecimals ? precision : 0;
  if (!whole || /[1-9]/.test(fraction.slice(places))) return undefined;
  return whole + fraction.slice(0, places).padEnd(places, '0');
}

/** Whether one key can have made the one text of the other. It puts in or takes away a single character, or all. */
export function isKeystroke(before: string, after: string): boolean {
  const [removed, added] = difference(before, after);
  return removed.length + added.length <= 1 || after.length <= 1;
}

/**
 * The amount to report for a new text of the field: each typed digit enters at the right-hand end, as at a
 * till, and a pasted amount takes the place of the old one. Nothing for a change that isn't taken.
 */
export function enteredAmount(
  before: string,
  after: string,
  isTyped: boolean,
  rules: AmountRules,
): string | undefined {
  const { precision, hasDecimals, maxValue, minValue } = rules;
  const copied = after.startsWith(before) ? after.slice(before.length) : after;
  const digits = isTyped ? digitsOf(after) : digitsOfCopied(copied, rules);
  if (digits === undefined) return undefined;

  const places = hasDecimals ? precision : 0;
  const padded = digits.padStart(places + 1, '0');
  const whole = padded.slice(0, padded.length - places).replace(/^0+(?=\d)/, '');
  const amount = places ? `${whole}.${padded.slice(-places)}` : whole;
  const isZero = !/[1-9]/.test(digits);

  const figure = Number(amount);
  const isBelow = figure < minValue && !(isZero && !hasDecimals);
  if (figure > maxValue || isBelow) return undefined;
  if (shownAmount(amount, rules).length > rules.maxLength) return undefined;
  return hasDecimals && digits === '00' && rules.canBeEmpty ? '' : amount;
}
