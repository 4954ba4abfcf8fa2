import { answers, type Outcome } from '@/api';
import { priceChanged, refused } from './outcomes';
import type { MoveFigures } from './useMoveMoney';

/**
 * The server isn't told what the member agreed to: the figures are asked for once more, and where they are
 * others nothing is sent.
 */
export async function moveAsAgreed<Moved>(
  agreed: MoveFigures,
  ask: () => Promise<Outcome<MoveFigures>>,
  move: () => Promise<Outcome<Moved>>,
): Promise<Outcome<Moved>> {
  answers.outdate();
  const now = await ask();
  if (now.kind !== 'accepted') return now;
  const isSame = now.result.total === agreed.total && now.result.arrives === agreed.arrives;
  return isSame ? move() : refused(priceChanged.message);
}
