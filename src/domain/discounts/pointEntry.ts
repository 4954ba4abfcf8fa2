import { formatNumberInput, isEditedAtEnd, unFormatNumberInput } from '@/core';

/** Whole points, or with one decimal, in groups of three digits. Nothing else can be points. */
export function groupedPoints(typed: string): string | undefined {
  const text = unFormatNumberInput(typed);
  if (!text || /^\d+\.\d$/.test(text)) return formatNumberInput(text);
  const whole = /^(\d+)\.?$/.exec(text)?.[1];
  return whole && formatNumberInput(Number(whole));
}

/**
 * What a field of points shows after a change. One in its middle is grouped when the field is left, and what
 * can't be points leaves it as it was.
 */
export function typedPoints(typed: string, before: string): string {
  const grouped = groupedPoints(typed);
  if (grouped === undefined) return before;
  return isEditedAtEnd(before, typed) ? grouped : typed;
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
