import { StyleSheet, View } from 'react-native';
import { NavigationService, scaled, scaledSize } from '@/core';
import { Image, LightTheme, SkeletonPlaceholder, Text, Touchable } from '@/common-ui';
import { Collected, Star } from './Collected';
import { isStampCard, type LoyaltyCardRecord, offerOf, punchCardOf, standOf } from './loyaltyCard';

type LoyaltyCardItemProps = { card: LoyaltyCardRecord; testID: string };

const Stamp = ({ place, picture }: { place: number; picture?: string | null }) =>
  picture === undefined ? (
    <View style={[styles.cell, styles.empty]}>
      <Text variants="bodyBold" color={colors.black60}>
        {place}
      </Text>
    </View>
  ) : (
    <Image source={picture ? { uri: picture } : undefined} style={styles.cell} />
  );

/** A merchant's card with what is on it. A punch card opens its code; a stamp card is only looked at. */
export function LoyaltyCardItem({ card, testID }: LoyaltyCardItemProps) {
  const isOfStamps = isStampCard(card);
  const content = (
    <>
      <View style={styles.head}>
        <Image source={card.logos ? { uri: card.logos } : undefined} style={styles.logo} />
        <View style={styles.texts}>
          <Text variants="bodyLargeBold">{card.merchantName ?? ''}</Text>
          <Text variants="body" color={colors.black60} numberOfLines={2}>
            {offerOf(card)}
          </Text>
        </View>
      </View>
      <Collected
        {...standOf(card)}
        renderPlace={(place, isFilled) =>
          isOfStamps ? (
            <Stamp place={place} picture={isFilled ? card.fileNameIconStamp : undefined} />
          ) : (
            <Star isFilled={isFilled} size={42} />
          )
        }
      />
    </>
  );
  return isOfStamps ? (
    <View style={styles.card} testID={testID}>
      {content}
    </View>
  ) : (
    <Touchable
      onPress={() => NavigationService.navigate('punchCardDetailScreen', punchCardOf(card))}
      style={styles.card}
      testID={testID}
    >
      {content}
    </Touchable>
  );
}

export const LoyaltyCardItemSkeleton = () => (
  <View style={styles.card}>
    <SkeletonPlaceholder style={styles.head}>
      <SkeletonPlaceholder.Item width={side} height={side} />
      <View style={styles.texts}>
        <SkeletonPlaceholder.Item width={96} height={18} />
        <SkeletonPlaceholder.Item width={192} height={18} />
      </View>
    </SkeletonPlaceholder>
    <SkeletonPlaceholder>
      <SkeletonPlaceholder.Item height={cellHeight} />
    </SkeletonPlaceholder>
  </View>
);

const { colors, radius, shadows, sizes, space } = LightTheme;
const side = scaledSize.moderateScale(64);
const cellHeight = 42;

const styles = StyleSheet.create({
  card: {
    gap: scaled(space[4]),
    marginHorizontal: scaled(sizes.horizontalPadding),
    padding: scaled(space[4]),
    borderRadius: scaled(radius.xl),
    backgroundColor: colors.white,
    ...shadows[3],
  },
  head: { flexDirection: 'row', alignItems: 'center', gap: scaled(space[3]) },
  logo: { width: side, height: side, borderRadius: scaled(radius.lg) },
  texts: { flex: 1, gap: scaled(space[1]) },
  cell: {
    width: '88%',
    height: cellHeight,
    borderRadius: scaled(radius.lg),
  },
  empty: {
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: colors.black38,
  },
});
