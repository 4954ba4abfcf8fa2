import type { Outcome } from '@/api';
import { type Holding, store } from '@/core';
import type { PageAsked } from '@/common-ui';
import { getCardList } from '@/domain/cards/cardCases';
import type { CardRecord } from '@/domain/cards/cardRecord';
import { getCardListState, type paymentSlice } from '@/domain/cards/paymentSlice';
import { AccountType } from '@/domain/cards/vocabulary';
import { accepted } from '@/domain/paying/outcomes';
import { getLinkedDevices } from '../wristbandCases';

async function findSandDollarCard(): Promise<Outcome<CardRecord | undefined>> {
  const known = getCardListState(store.getState<Holding<typeof paymentSlice>>()).find(
    ({ accountType }) => accountType === AccountType.SAND_DOLLAR_CARD,
  );
  if (known) return accepted(known);
  const outcome = await getCardList({ accountSpecification: 'SD' });
  return outcome.kind === 'accepted' ? accepted(outcome.result[0]) : outcome;
}

/** The wristbands that pay from a card; from the member's first Sand Dollar card unless one is given. */
export async function askForWristbands(page: PageAsked, srcCard?: CardRecord) {
  const card = srcCard ? accepted(srcCard) : await findSandDollarCard();
  if (card.kind !== 'accepted') return card;
  if (!card.result) return accepted([]);
  return getLinkedDevices({ ...page, accountId: card.result.accountId ?? -1 });
}
