import { useRouteParams } from '@/core';
import { useCardList } from '@/domain/cards/useCardList';
import { useOwnCard } from '@/domain/cards/useOwnCard';
import { AccountType } from '@/domain/cards/vocabulary';

const { BANK_CARD, DEFAULT_CASH_CARD, SAVING_CARD } = AccountType;
const loadsNothing: unknown[] = [BANK_CARD, SAVING_CARD];

export function useLoadSource() {
  const params = useRouteParams<'paymentMethod'>();
  const { interactionType = 'load', initTargetCardLoadAtStore: given, isQWV = false } = params;
  const list = useCardList();
  const { card: targetCard } = useOwnCard(given);

  const isCashCard = ({ accountType }: { accountType?: unknown }) =>
    accountType === DEFAULT_CASH_CARD;
  const items = list.items.filter((card) =>
    interactionType === 'loadToSavingCard'
      ? isCashCard(card)
      : !loadsNothing.includes(card.accountType),
  );
  return {
    list: { ...list, items },
    interactionType,
    /** Until it is known there is nothing to choose. */
    targetCard,
    isQWV,
  };
}
