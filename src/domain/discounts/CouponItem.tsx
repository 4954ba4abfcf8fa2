import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { scaled, scaledSize } from '@/core';
import { ImageBase } from '@/common-ui/image';
import { SkeletonPlaceholder } from '@/common-ui/loading';
import { Text } from '@/common-ui/text';
import { LightTheme } from '@/common-ui/theme';
import { Touchable } from '@/common-ui/touchable';
import { type ShownCoupon, termOf, valueOf } from './couponWords';

type CouponItemProps = { data: ShownCoupon; onPress?: () => void; testID?: string };

/** A coupon that stands upright, two to a row. */
export const CouponItem = memo(function CouponItem({ data, onPress, testID }: CouponItemProps) {
  return (
    <Touchable onPress={onPress} style={styles.card} testID={testID}>
      <ImageBase source={{ uri: data.imageUrl ?? undefined }} style={styles.picture} />
      <View style={styles.texts}>
        <Text variants="bodyLargeBold" numberOfLines={2} style={styles.name}>
          {data.couponName}
        </Text>
        <Text variants="body" color={colors.secondaryText} numberOfLines={1}>
          {data.merchantName}
        </Text>
        <Text variants="caption" color={colors.secondaryText} numberOfLines={1}>
          {termOf(data, 'expireDate')}
        </Text>
        <Text
          variants="bodyLargeBold"
          color={colors.primary}
          numberOfLines={1}
          style={styles.value}
        >
          {valueOf({ ...data, offerDetail: undefined })}
        </Text>
      </View>
      <ImageBase source={images.coupon_card_dash} resizeMode="stretch" style={styles.dash} />
    </Touchable>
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

const { colors, images, radius, space } = LightTheme;
const { deviceWidth } = scaledSize;
const width = (deviceWidth - scaledSize.scale(32) - scaledSize.scale(12)) / 2;
const height = scaledSize.scale(244);
const corner = scaled(radius.xl);
const bar = scaledSize.scale(16);
const short = scaledSize.scale(116);

const styles = StyleSheet.create({
  card: { width, height, overflow: 'hidden', borderRadius: corner },
  picture: { width: '100%', height: scaledSize.scale(120) },
  texts: {
    flex: 1,
    gap: scaled(space[0.5]),
    padding: scaled(space[2]),
    backgroundColor: colors.primaryOpacity8,
  },
  name: { minHeight: scaled(space[10]) },
  value: { marginTop: 'auto' },
  dash: { position: 'absolute', width, height },
  skeleton: { width, height },
  top: { borderTopLeftRadius: corner, borderTopRightRadius: corner },
  bars: { flex: 1, gap: scaled(space[1]), paddingVertical: scaled(space[2]) },
});
