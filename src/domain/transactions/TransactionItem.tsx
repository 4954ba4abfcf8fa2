import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import {
  formatTimestamp,
  NavigationService,
  readDate,
  formatDate,
  scaled,
  scaledSize,
} from '@/core';
import { LightTheme, Row, SkeletonPlaceholder, Text, withIconResizeHOC } from '@/common-ui';
import { lookOf, stateOf, stateTitle } from './kinds';
import type { TransactionListItem } from './records';

type TransactionItemProps = {
  data: TransactionListItem;
  /** The card whose transactions are listed. */
  cardToken?: string;
  cardTitle?: string;
};

/** A withdrawal to a bank names the account that it went to. */
const accountLine = ({ category, customCardName, last4 }: TransactionListItem, cardTitle = '') =>
  category === 'withdraw_to_bank_account'
    ? `${customCardName ?? ''} *${last4 ?? ''}`.trim()
    : cardTitle;

const badges = { completed: 'successful', failed: 'failed', pending: 'pending' } as const;

/** A transaction among others. A press opens all that there is to tell of it. */
export const TransactionItem = memo(function TransactionItem({
  data,
  cardToken,
  cardTitle,
}: TransactionItemProps) {
  const { icon, title } = lookOf(data);
  const state = stateOf(data);
  return (
    <Row
      onPress={() =>
        NavigationService.navigate('transactionDetails', {
          id: data.tranasctionId ?? '',
          cardToken,
        })
      }
      leading={
        <View style={styles.disc}>
          {withIconResizeHOC(icon, { s: 24 })}
          <View role="img" aria-label={stateTitle(state)} style={styles.badge}>
            {withIconResizeHOC(icons[badges[state]], { s: 20 })}
          </View>
        </View>
      }
      title={title}
      titleLines={2}
      subTitle={accountLine(data, cardTitle)}
      textsStyle={styles.texts}
      style={styles.row}
      testID="transaction_item"
    >
      <View style={styles.ends}>
        <Text variants="body" color={colors.secondaryText}>
          {formatTimestamp(data.date ?? '')}
        </Text>
        <Text variants="bodyBold">{data.amount}</Text>
      </View>
    </Row>
  );
});

/** What stands in a transaction's place until it comes. Some begin a month, as transactions do. */
export const TransactionSkeleton = ({ index }: { index: number }) => (
  <>
    {beginsMonth.has(index) && <MonthHeader />}
    <View style={styles.row}>
      <SkeletonPlaceholder>
        <SkeletonPlaceholder.Item width={side} height={side} borderRadius={side / 2} />
      </SkeletonPlaceholder>
      <SkeletonPlaceholder style={styles.texts}>
        <SkeletonPlaceholder.Item height={bar} />
        <SkeletonPlaceholder.Item width={scaled(160)} height={bar} />
        <SkeletonPlaceholder.Item style={styles.ends}>
          <SkeletonPlaceholder.Item width={scaled(80)} height={bar} />
          <SkeletonPlaceholder.Item width={scaled(80)} height={bar} />
        </SkeletonPlaceholder.Item>
      </SkeletonPlaceholder>
    </View>
  </>
);
const beginsMonth = new Set([0, 4, 10]);

const months = new WeakMap<TransactionListItem, string>();

/** The month that a transaction stands under, on the member's calendar: "December 2026". */
export function monthOf(transaction: TransactionListItem): string {
  // A long list asks for all of them with every page.
  const month = months.get(transaction) ?? formatDate(readDate(transaction.date), 'MMMM YYYY');
  months.set(transaction, month);
  return month;
}

/** Heads the transactions of a month, or those that are still to come. */
export const MonthHeader = ({ month }: { month?: string }) => (
  <View style={styles.month}>
    {month === undefined ? (
      <SkeletonPlaceholder>
        <SkeletonPlaceholder.Item width={scaled(120)} height={bar} />
      </SkeletonPlaceholder>
    ) : (
      <Text variants="bodyBold" role="heading" color={colors.secondaryText}>
        {month}
      </Text>
    )}
  </View>
);

const { borderWidths, colors, components, radius, space } = LightTheme;
const { icons } = components;
const side = scaled(40);
const bar = scaled(18);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaled(space[3]),
    paddingHorizontal: scaled(space[4]),
  },
  disc: {
    width: side,
    height: side,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.full,
    backgroundColor: colors.primary,
  },
  badge: { position: 'absolute', right: -scaled(6), bottom: -scaled(4) },
  // The line stands above every row, and the month's band covers the first one's.
  texts: {
    flex: 1,
    gap: scaled(space[1]),
    paddingVertical: scaled(space[3]),
    borderTopWidth: borderWidths.tiny,
    borderColor: colors.black12,
  },
  ends: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    columnGap: scaled(space[2]),
  },
  month: {
    zIndex: 1,
    justifyContent: 'center',
    minHeight: scaledSize.verticalScale(36),
    marginBottom: -borderWidths.tiny,
    paddingHorizontal: scaled(space[4]),
    backgroundColor: colors.gray,
  },
});
