import { StyleSheet, View } from 'react-native';
import {
  AppService,
  type DateValue,
  formatTimestamp,
  scaled,
  toMoneyString,
  unknownFigure,
} from '@/core';
import type { GiftCardGQL } from '@/api';
import type { ResultOf } from '@/api/registry';
import { Image, LightTheme, Row, SkeletonPlaceholder, Text } from '@/common-ui';
import { translate } from '../texts';

export type Redemption = NonNullable<
  ResultOf<typeof GiftCardGQL.GetGiftCardRedemptionHistory>['content']
>[number];

/** What a merchant took from a gift card, and when. */
export function RedemptionHistoryItem({ item, testID }: { item: Redemption; testID: string }) {
  const { destPlimInfo, giftCardReportInfo, referenceId, transactionDate, source } = item;
  const taken = source.amount;
  const symbol = AppService.instance.currency;
  const told = taken == null ? unknownFigure : `-${toMoneyString(taken, { symbol })}`;
  return (
    <Row
      leading={
        <Image source={{ uri: destPlimInfo?.imageMedium ?? undefined }} style={styles.picture} />
      }
      title={giftCardReportInfo?.giftcardName ?? ''}
      style={styles.row}
      testID={testID}
    >
      <Text variants="caption" color={colors.secondaryText}>
        {destPlimInfo?.name}
      </Text>
      <Text variants="caption" color={colors.secondaryText}>
        {translate('redemptionHistory.transactionId', { id: referenceId ?? '' })}
      </Text>
      <View style={styles.ends}>
        <Text variants="caption" color={colors.secondaryText}>
          {formatTimestamp((transactionDate ?? '') as DateValue)}
        </Text>
        <Text variants="bodyLargeBold">{told}</Text>
      </View>
    </Row>
  );
}

export const RedemptionHistorySkeleton = () => (
  <View style={styles.row}>
    <SkeletonPlaceholder>
      <SkeletonPlaceholder.Item style={styles.picture} />
    </SkeletonPlaceholder>
    <SkeletonPlaceholder style={styles.texts}>
      <SkeletonPlaceholder.Item height={20} />
      <SkeletonPlaceholder.Item width="60%" height={16} />
      <SkeletonPlaceholder.Item width="40%" height={16} />
    </SkeletonPlaceholder>
  </View>
);

const { colors, radius, space } = LightTheme;
const side = scaled(64);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaled(space[4]),
    paddingHorizontal: scaled(space[4]),
    paddingVertical: scaled(space[2]),
  },
  picture: { width: side, height: side, borderRadius: scaled(radius.lg) },
  texts: { flex: 1, gap: scaled(space[1]) },
  ends: { flexDirection: 'row', justifyContent: 'space-between', alignItems: 'baseline' },
});
