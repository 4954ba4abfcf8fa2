import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { scaled, scaledSize } from '@/core';
import {
  concatTestID,
  ImageBase,
  LightTheme,
  SkeletonPlaceholder,
  Text,
  Touchable,
} from '@/common-ui';
import { type ShownCoupon, termOf, valueOf } from './couponWords';

type CouponItemProps = {
  data: ShownCoupon;
  /** How it is cut. Gift cards and tickets look much the same. */
  paper?: 'coupon' | 'ticket' | 'plain';
  /** The coupon's own when left out. */
  value?: string;
  onPress?: () => void;
  testID?: string;
};

/** A coupon that stands upright, two to a row. */
export const CouponItem = memo(function CouponItem(props: CouponItemProps) {
  const { data, paper = 'coupon', value, onPress, testID = '' } = props;
  const Card = onPress ? Touchable : View;
  const part = (name: string) => concatTestID(testID, name);
  return (
    <Card onPress={onPress} style={styles.card} testID={testID}>
      <ImageBase
        source={{ uri: data.imageUrl ?? undefined }}
        style={styles.picture}
        testID={part('image')}
      />
      <View style={styles.texts}>
        <Text
          variants="bodyLargeBold"
          numberOfLines={2}
          style={styles.name}
          testID={part('asset_name')}
        >
          {data.couponName}
        </Text>
        <Text
          variants="body"
          color={colors.secondaryText}
          numberOfLines={1}
          testID={part('merchant_name')}
        >
          {data.merchantName}
        </Text>
        <Text
          variants="caption"
          color={colors.secondaryText}
          numberOfLines={1}
          testID={part('expireDate')}
        >
          {termOf(data, 'expireDate')}
        </Text>
        <Text
          variants="bodyLargeBold"
          color={colors.primary}
          numberOfLines={1}
          style={styles.value}
          testID={part('asset_value')}
        >
          {value ?? valueOf({ ...data, offerDetail: undefined }, true)}
        </Text>
      </View>
      {paper === 'coupon' && (
        <ImageBase source={images.coupon_card_dash} resizeMode="stretch" style={styles.dash} />
      )}
      {paper === 'ticket' && (
        <>
          <View style={[styles.notch, { left: -notch / 2 }]} />
          <View style={[styles.notch, { right: -notch / 2 }]} />
        </>
      )}
    </Card>
  );
});

/** Stands in for one that is being loaded. */
export const SkeletonItem = () => (
  <View style={styles.skeleton}>
    <SkeletonPlaceholder angle="leftTopToBottomRight">
      <SkeletonPlaceholder.Item style={[styles.picture, styles.top]} />
    </SkeletonPlaceholder>
    <SkeletonPlaceholder style={styles.bars}>
      <SkeletonPlaceholder.Item width="100%" height={bar} />
      <SkeletonPlaceholder.Item width={short} height={bar} />
      <SkeletonPlaceholder.Item width={short} height={bar} style={styles.value} />
    </SkeletonPlaceholder>
  </View>
);

const { colors, images, lineHeights, radius, space } = LightTheme;
const { deviceWidth } = scaledSize;
const width = (deviceWidth - scaledSize.scale(32) - scaledSize.scale(12)) / 2;
const pictureHeight = scaledSize.scale(120);
/** Lines of text are as high on a small screen: two of the name, and one each of the others. */
const leastTexts =
  3 * lineHeights.body1 +
  lineHeights.body2 +
  lineHeights.caption +
  2 * scaled(space[2]) +
  3 * scaled(space[0.5]);
const height = Math.max(scaledSize.scale(244), pictureHeight + leastTexts);
const corner = scaled(radius.xl);
/** Across. */
const notch = scaled(24);
const bar = scaledSize.scale(16);
const short = scaledSize.scale(116);

const styles = StyleSheet.create({
  card: { width, height, overflow: 'hidden', borderRadius: corner },
  picture: { width: '100%', height: pictureHeight },
  texts: {
    flex: 1,
    gap: scaled(space[0.5]),
    padding: scaled(space[2]),
    backgroundColor: colors.primaryOpacity8,
  },
  name: { minHeight: scaled(space[10]) },
  value: { marginTop: 'auto' },
  dash: { position: 'absolute', width, height },
  notch: {
    position: 'absolute',
    top: scaled(48),
    width: notch,
    height: notch,
    borderRadius: notch / 2,
    backgroundColor: colors.white,
  },
  skeleton: { width, height },
  top: { borderTopLeftRadius: corner, borderTopRightRadius: corner },
  bars: { flex: 1, gap: scaled(space[1]), paddingVertical: scaled(space[2]) },
});
