import { StyleSheet, View } from 'react-native';
import { scaled } from '@/core';
import { LightTheme, Loading, RecordScreen, Text, withIconResizeHOC } from '@/common-ui';
import { lookOf } from '@/domain/transactions/kinds';
import type { TransactionDetailRecord } from '@/domain/transactions/records';
import { DetailItem } from './DetailItem';
import { detailsOf } from './details';
import { translate } from './texts';
import { useTransactionDetail } from './useTransactionDetail';

/** Who got what, when, with which card and at which fee. */
export default function TransactionDetailScreen() {
  return (
    <RecordScreen
      title={translate('transaction.transactionDetails.title')}
      detail={useTransactionDetail()}
      skeleton={<Loading style={styles.whole} />}
      testID="transaction_details"
    >
      {(transaction) => <Transaction transaction={transaction} />}
    </RecordScreen>
  );
}

function Transaction({ transaction }: { transaction: TransactionDetailRecord }) {
  const { icon, title } = lookOf(transaction);
  const { netAmount, memo } = transaction;
  return (
    <>
      <View style={[styles.card, styles.summary]}>
        <View style={styles.disc}>{withIconResizeHOC(icon, { s: 24 })}</View>
        <Text variants="bodyLarge" color={colors.secondaryText} textAlignCenter>
          {title}
        </Text>
        <Text variants="h3" textAlignCenter>
          {netAmount}
        </Text>
      </View>
      {detailsOf(transaction).map((rows, index) => (
        <View key={index} style={styles.card}>
          {rows.map((row) => (
            <DetailItem key={row.field} {...row} />
          ))}
        </View>
      ))}
      {!!memo && (
        <View style={styles.card}>
          <Text variants="bodyLarge" color={colors.secondaryText}>
            {translate('transaction.transactionDetails.sectionItemTitle.memo')}
          </Text>
          <Text variants="bodyLarge">{memo}</Text>
        </View>
      )}
    </>
  );
}

const { borderWidths, colors, iconSizes, radius, space } = LightTheme;
const side = scaled(iconSizes[8]);

const styles = StyleSheet.create({
  whole: { flexGrow: 1 },
  card: {
    gap: scaled(space[3]),
    padding: scaled(space[4]),
    borderRadius: scaled(radius['2xl']),
    backgroundColor: colors.white,
  },
  summary: { alignItems: 'center', gap: scaled(space[1]), marginTop: side / 2 },
  // Stands half above the card.
  disc: {
    width: side,
    height: side,
    alignItems: 'center',
    justifyContent: 'center',
    marginTop: -side / 2 - scaled(space[4]),
    borderWidth: borderWidths.medium,
    borderColor: colors.white,
    borderRadius: radius.full,
    backgroundColor: colors.primary,
  },
});
