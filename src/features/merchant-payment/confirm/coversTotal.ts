import { toastDanger } from '@/common-ui';
import { type CardRecord, isSameCard } from '@/domain/cards/cardRecord';
import { amountProblem } from '@/domain/paying/amountProblem';

/**
 * Whether a card can pay a total, by what it holds today. Nobody gives a PIN for what it can't: the member
 * is told instead. A total that isn't known stands in nobody's way.
 */
export function coversTotal(
  total: number | undefined,
  chosen: CardRecord | undefined,
  cards: CardRecord[],
): boolean {
  const card = cards.find((one) => isSameCard(one, chosen)) ?? chosen;
  const problem = total ? amountProblem(String(total), card) : '';
  if (problem) toastDanger(problem);
  return !problem;
}
