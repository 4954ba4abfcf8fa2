import { unFormatNumberInput } from '@/core';

/**
 * What a field of points holds after a change: whole points, or with one decimal. Whatever else was typed
 * leaves it as it was.
 */
export function typedPoints(typed: string, before: string): string {
  const text = unFormatNumberInput(typed);
  if (!text || /^\d+\.\d$/.test(text)) return text;
  const whole = /^(\d+)\.?$/.exec(text)?.[1];
  return whole ? String(Number(whole)) : before;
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
