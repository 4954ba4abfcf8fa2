import { useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { useSelector } from 'react-redux';
import { onConnected, showError } from '@/api';
import { NavigationService, useRouteParams } from '@/core';
import { useAppear, useLatest, useWhenInFront } from '@/common-ui';
import { getBalance } from '@/domain/cards/cardCases';
import { holdsMoney, isSameCard } from '@/domain/cards/cardRecord';
import { getCardListState } from '@/domain/cards/paymentSlice';
import { removeCardWithPopup } from '@/domain/cards/removeCardWithPopup';
import { useLatestTransactions } from '@/domain/transactions/TransactionList';

export function useCardDetail() {
  const { card: opened } = useRouteParams<'cashCardDetailScreen'>();
  const navigation = useNavigation();
  // What the wallet knows of it by now. One that has just been removed is shown until the screen closes.
  const known = useSelector(getCardListState).find((card) => isSameCard(card, opened));
  const card = known ?? opened;
  const transactions = useLatestTransactions(card);
  const [isBalanceLoading, setBalanceLoading] = useState(false);

  /** Where the page asks by itself, a failure leaves the last balance, and nothing to press away. */
  async function fetchBalance({ isWanted = false } = {}) {
    if (!holdsMoney(card)) return;
    setBalanceLoading(true);
    const outcome = await getBalance({ accountToken: card.tokenValue ?? '' });
    if (outcome.kind === 'overtaken') return;
    setBalanceLoading(false);
    if (isWanted && navigation.isFocused()) showError(outcome);
  }
  useAppear(() => fetchBalance());
  const catchUp = useLatest(() => void fetchBalance());
  useEffect(() => onConnected(catchUp), [catchUp]);

  const whenInFront = useWhenInFront();
  const leave = () => whenInFront(NavigationService.goBack);

  return {
    card,
    transactions,
    isBalanceLoading,
    refresh() {
      transactions.reload();
      void fetchBalance({ isWanted: true });
    },
    leave,
    async remove() {
      if (await removeCardWithPopup(card)) leave();
    },
  };
}
