import { useState } from 'react';
import { useSelector } from 'react-redux';
import { useAnotherTry, useAppear } from '@/common-ui';
import { getDefaultVelmoCard } from './cardCases';
import { isSameCard, type CardRecord } from './cardRecord';
import { getCardListState, getDefaultVelmoCardState } from './paymentSlice';
import { AccountType } from './vocabulary';

/** Why there is no card yet: the member has none, or it hasn't come and can be asked for once more. */
export type Lack = { isNone?: boolean; retry?: () => void };

/**
 * The card that a screen was opened with, or else the member's cash card, with the balance of today. The one
 * that is known may have been replaced elsewhere: it stands until the server has named the present one.
 */
export function useOwnCard(given?: CardRecord) {
  const cards = useSelector(getCardListState);
  const cashCard = useSelector(getDefaultVelmoCardState);
  const [progress, setProgress] = useState<'waiting' | 'told' | 'failed'>('waiting');
  const card =
    given ??
    cashCard ??
    cards.find(({ accountType }) => accountType === AccountType.DEFAULT_CASH_CARD);

  async function ask() {
    if (given) return;
    setProgress('waiting');
    const { kind } = await getDefaultVelmoCard();
    setProgress(kind === 'accepted' ? 'told' : 'failed');
  }
  useAppear(ask);
  useAnotherTry(() => progress === 'failed' && ask());
  const lacks: Record<typeof progress, Lack> = {
    waiting: {},
    told: { isNone: true },
    failed: { retry: () => void ask() },
  };
  return {
    card: cards.find((known) => isSameCard(known, card)) ?? card,
    lack: card ? undefined : lacks[progress],
  };
}
