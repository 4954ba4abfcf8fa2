import { roundMoney, toldFigure } from '@/core';

/** What something costs, as the server tells it. Nobody is paid for paying: one below 0 is no figure. */
export function toldPrice(told: unknown): number | undefined {
  const figure = toldFigure(told);
  return figure !== undefined && figure >= 0 ? roundMoney(figure) : undefined;
}

/** A fee on top. An answer that leaves it out says that there is none; one that can't be read isn't known. */
export const toldFee = (told: unknown): number | undefined =>
  String(told ?? '').trim() ? toldPrice(told) : 0;

/**
 * What a result shows: the receipt's figure, and the one that the member agreed to where the receipt has
 * none. A receipt of 0 for what was to cost something has none either.
 */
export const paidFigure = (receipt: unknown, agreed: number): number =>
  toldPrice(receipt) || agreed;
