import {
  difference,
  digitsOf,
  formatNumberInput,
  isEditedAtEnd,
  unFormatNumberInput,
} from '@/core';

/** Whole points, or with one decimal, in groups of three digits. Nothing else can be points. */
export function groupedPoints(typed: string): string | undefined {
  const text = unFormatNumberInput(typed);
  if (/^\d*\.\d$/.test(text)) return formatNumberInput(text);
  const whole = /^(\d*)\.?$/.exec(text)?.[1];
  return whole && formatNumberInput(Number(whole));
}

/** Whether the last comma is the decimal mark, as on some keypads, and not one between thousands. */
function hasDecimalComma(typed: string, before: string): boolean {
  const [old, now] = [digitsOf(before), digitsOf(typed)];
  const isCopied = difference(old, now)[1].length > 1;
  if (isCopied) return /^\d*,\d{1,2}$/.test(typed);
  const [whole, decimals] = unFormatNumberInput(before).split('.');
  // The next key can be faster than the point that takes the comma's place.
  if (decimals !== undefined) return unFormatNumberInput(typed.replace(/,\d*$/, '')) === whole;
  return old === now && (typed.endsWith(',') || typed.length > before.length);
}

/**
 * What a field of points shows after a change. Its mark stays, for the decimal that follows. A change in its
 * middle is grouped when the field is left, and what can't be points leaves it as it was.
 */
export function typedPoints(entered: string, before: string): string {
  // As copied from elsewhere: " 1 234 ", "12.50".
  const typed = entered.replace(/\s/g, '').replace(/(\.\d)0$/, '$1');
  const text = hasDecimalComma(typed, before)
    ? typed.replace(/,(?=\d*$)/, '.')
    : typed.replace(/,$/, '');
  const grouped = groupedPoints(text);
  if (grouped === undefined) return before;
  if (!isEditedAtEnd(before, text)) return text;
  return text.endsWith('.') ? `${grouped}.` : grouped;
}

type Given = {
  exchangeRate: number;
  pointBalance: number;
  totalAmount: number;
  initValue?: number;
};

/** What the member is offered to spend: what was chosen before, else enough for the whole amount. */
export function suggestedPoints({ exchangeRate, pointBalance, totalAmount, initValue }: Given) {
  if (initValue && initValue > 0) return initValue;
  // Where points are worth nothing, none are given away.
  return exchangeRate > 0 ? Math.min(Math.round(totalAmount / exchangeRate), pointBalance) : 0;
}
