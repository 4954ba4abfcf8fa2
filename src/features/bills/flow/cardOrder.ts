import type { CardRecord } from '@/domain/cards/cardRecord';
import { AccountType } from '@/domain/cards/vocabulary';

const last: unknown[] = [AccountType.SAND_DOLLAR_CARD, AccountType.CREDIT_CARD];
const rankOf = ({ accountType }: CardRecord) => last.indexOf(accountType);

/** Sand Dollar cards come after all others, and credit cards after them. */
export const byKind = (cards: CardRecord[]): CardRecord[] =>
  [...cards].sort((one, other) => rankOf(one) - rankOf(other));

/** The same; of a kind, the newest comes first. */
export const byKindAndAge = (cards: CardRecord[]): CardRecord[] =>
  [...cards].sort(
    (one, other) =>
      rankOf(one) - rankOf(other) || Number(other.timestamp) - Number(one.timestamp) || 0,
  );
