import { StyleSheet, View } from 'react-native';
import {
  convertToNumberSafely,
  formatPoint,
  moneyOf,
  scaled,
  scaledSize,
  toldFigure,
} from '@/core';
import { Image, LightTheme, SkeletonPlaceholder, Text, Touchable } from '@/common-ui';
import type { getGiftCardsList } from '../rewardCases';

type Page = Extract<Awaited<ReturnType<typeof getGiftCardsList>>, { kind: 'accepted' }>['result'];
export type RewardGiftCard = Page[number];

/** What the least that it can hold costs in points; '' for one that points don't buy. */
function pointPriceOf({ price, minValue, pointsToPrice }: Partial<RewardGiftCard>): string {
  const points = convertToNumberSafely(minValue) / convertToNumberSafely(pointsToPrice);
  const isSold = convertToNumberSafely(price) !== 0;
  return isSold && Number.isFinite(points) && points > 0 ? formatPoint(points) : '';
}

type GiftCardItemProps = {
  giftCard: RewardGiftCard;
  onPress: (giftCard: RewardGiftCard) => void;
  testID: string;
};

export const GiftCardItem = ({ giftCard, onPress, testID }: GiftCardItemProps) => (
  <Touchable onPress={() => onPress(giftCard)} style={styles.tile} testID={testID}>
    <Image
      source={giftCard.imgThumbnail ? { uri: giftCard.imgThumbnail } : undefined}
      style={styles.picture}
    />
    <View style={styles.texts}>
      <Text variants="bodyLargeBold" numberOfLines={2} style={styles.name}>
        {giftCard.displayName ?? ''}
      </Text>
      <Text variants="caption" color={colors.black60} numberOfLines={1}>
        {giftCard.merchantName ?? ''}
      </Text>
      <Text variants="caption" color={colors.black60} numberOfLines={1}>
        {toldFigure(giftCard.minValue) === undefined ? '' : moneyOf(giftCard.minValue)}
      </Text>
      <Text variants="bodyLargeBold" color={colors.primary} numberOfLines={1}>
        {pointPriceOf(giftCard)}
      </Text>
    </View>
  </Touchable>
);

export const GiftCardItemSkeleton = () => (
  <SkeletonPlaceholder>
    <SkeletonPlaceholder.Item style={styles.tile} height={scaledSize.scale(244)} />
  </SkeletonPlaceholder>
);

const { colors, radius, space } = LightTheme;
const width = (scaledSize.deviceWidth - scaled(32) - scaled(12)) / 2;

const styles = StyleSheet.create({
  tile: {
    width,
    borderRadius: scaled(radius.xl),
    backgroundColor: colors.primaryOpacity8,
    overflow: 'hidden',
  },
  picture: { width, height: scaledSize.scale(120) },
  texts: { gap: scaled(space[1]), padding: scaled(space[2]) },
  name: { minHeight: scaledSize.verticalScale(44) },
});
