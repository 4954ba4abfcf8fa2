/** The whole part of a figure with a separator between its groups of three digits. */
export const groupDigits = (whole: string, separator = ','): string =>
  whole.replace(/\B(?=(\d{3})+(?!\d))/g, () => separator);

/** "-BSD 5", "$5" */
const currencyInFront = /^(-?)(?:[A-Z]{3}|[A-Z]{0,2}[$€£])\s*(?=[-.\d])/;
const grouped = /^-?\d{1,3}(,\d{3})+(\.\d*)?$/;

/**
 * A server's figure: a number or its text, as in "1,250.00" or "BSD 40.00". One that is missing, or can't be
 * read, is no 0.
 */
export function toldFigure(told: unknown): number | undefined {
  const text = String(told ?? '')
    .trim()
    .replace(currencyInFront, '$1');
  const figure = Number((grouped.test(text) ? text.replaceAll(',', '') : text) || NaN);
  return Number.isFinite(figure) ? figure : undefined;
}

/** The same where a 0 can stand for what isn't known. */
export const convertToNumberSafely = (value: unknown): number => toldFigure(value) ?? 0;

/** The one rounding, to whole cents: what lies in the middle goes away from zero. */
export const roundMoney = (amount: number): number => Number(amount.toFixed(2));

// Amounts while they are typed.

export function formatNumberWithCommas(value: string | number): string {
  const [whole = '', ...fraction] = String(value).split('.');
  return [groupDigits(whole), ...fraction].join('.');
}

export const unFormatNumberInput = (text: string, delimiter = ','): string =>
  text.replaceAll(delimiter, '');

export function formatNumberInput(value: string | number, delimiter = ','): string {
  const [whole = '', fraction] = String(value).split('.');
  const grouped = groupDigits(unFormatNumberInput(whole, delimiter));
  return fraction === undefined ? grouped : `${grouped}.${fraction}`;
}
