import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import { showError } from '@/api';
import { NavigationService, scaled } from '@/core';
import {
  Button,
  EGetItemsListStatus,
  Failed,
  inGroups,
  LightTheme,
  NoResultsFound,
  Text,
} from '@/common-ui';
import type { CardRecord } from '@/domain/cards/cardRecord';
import { getBasicCardTitle, getBasicCardTitleWithLast4 } from '@/domain/cards/titles';
import { AccountType } from '@/domain/cards/vocabulary';
import { translate } from './texts';
import { MonthHeader, monthOf, TransactionItem, TransactionSkeleton } from './TransactionItem';
import { useTransactions } from './useTransactions';

/** A card's newest transactions. The page tells of a failure only a member who has asked for them. */
export const useLatestTransactions = ({ tokenValue }: CardRecord) =>
  useTransactions(
    { cardToken: tokenValue ?? '' },
    {
      isKnown: true,
      renewOn: ['return'],
      tell(outcome, status) {
        if (status === EGetItemsListStatus.ManualRefreshing) showError(outcome);
      },
    },
  );

/** Elsewhere a Master cash card stands for cash at a store; among its own transactions it is a card. */
const titleOf = (card: CardRecord) =>
  card.accountType === AccountType.MASTER_CASH_CARD
    ? `${getBasicCardTitle(card.accountType)} *${card.last4 ?? ''}`
    : getBasicCardTitleWithLast4(card);

type TransactionListProps = {
  list: ReturnType<typeof useLatestTransactions>;
  cardInfo: CardRecord;
};

/** On the page of a card: its latest transactions by month, and the way to all of them. */
export function TransactionList({ list, cardInfo }: TransactionListProps) {
  const cardToken = cardInfo.tokenValue ?? '';
  // The history may have added to them.
  const rows = inGroups(list.items.slice(0, 15), monthOf);

  function insteadOfRows() {
    if (list.isWaiting)
      return Array.from({ length: 10 }, (_, index) => (
        <TransactionSkeleton key={index} index={index} />
      ));
    if (!list.firstLoaded) return <Failed retry={list.reload} />;
    return <NoResultsFound text={translate('transaction.noResults')} />;
  }
  return (
    <View style={styles.card} testID="transaction_list">
      <View style={styles.heading}>
        <Text variants="h6" role="heading" style={styles.title}>
          {translate('transaction.latestTransactions')}
        </Text>
        {rows.length > 0 && (
          <Button
            type="linked"
            size="small"
            text={translate('viewAll')}
            onPress={() => NavigationService.navigate('transactionHistoryScreen', { cardToken })}
          />
        )}
      </View>
      {!rows.length && insteadOfRows()}
      {rows.map((row, index) => {
        const month = monthOf(row);
        const before = rows[index - 1];
        return (
          <Fragment key={`${row.tranasctionId} ${index}`}>
            {(!before || monthOf(before) !== month) && <MonthHeader month={month} />}
            <TransactionItem data={row} cardToken={cardToken} cardTitle={titleOf(cardInfo)} />
          </Fragment>
        );
      })}
    </View>
  );
}

const { colors, radius, space } = LightTheme;

const styles = StyleSheet.create({
  card: { overflow: 'hidden', borderRadius: scaled(radius['2xl']), backgroundColor: colors.white },
  heading: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaled(space[2]),
    padding: scaled(space[4]),
  },
  title: { flex: 1 },
});
