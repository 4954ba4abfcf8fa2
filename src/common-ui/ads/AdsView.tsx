import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { logger, scaled, scaledSize } from '@/core';
import { BannerAd, hasBannerAds } from '@/platform/banner-ad';
import { SkeletonPlaceholder } from '../loading/SkeletonPlaceholder';
import { LightTheme } from '../theme';

/** One ad of a unit, such as those of `AdsScript`, on a card that holds its place until it is there. */
export function AdsView({ script = '' }: { script?: string }) {
  const { width } = useWindowDimensions();
  const [height, setHeight] = useState(0);
  const [hasFailed, setFailed] = useState(false);
  if (!script || hasFailed || !hasBannerAds()) return null;
  return (
    <View>
      <View style={[styles.card, height > 0 && { height: height - 2 * margin }]}>
        {!height && <AdSkeleton />}
      </View>
      <View style={StyleSheet.absoluteFill}>
        <BannerAd
          unitId={script}
          width={width}
          onLoaded={() => undefined}
          onFailed={(error) => {
            logger.error('No ad:', error.message);
            setFailed(true);
          }}
          onSizeChange={(size) => setHeight(size.height)}
        />
      </View>
    </View>
  );
}

const tall = (length: number) => scaledSize.verticalScale(length);
const wide = (length: number) => scaledSize.scale(length);

const AdSkeleton = () => (
  <SkeletonPlaceholder angle="leftTopToBottomRight">
    <SkeletonPlaceholder.Item width="100%" height={tall(364)} />
    <SkeletonPlaceholder.Item flexDirection="row" alignItems="center" gap={wide(8)} padding={8}>
      <SkeletonPlaceholder.Item width={wide(48)} height={wide(48)} borderRadius={wide(24)} />
      <SkeletonPlaceholder.Item flex={1} gap={4}>
        <SkeletonPlaceholder.Item width="100%" height={tall(20)} />
        <SkeletonPlaceholder.Item width={wide(120)} height={tall(20)} />
      </SkeletonPlaceholder.Item>
    </SkeletonPlaceholder.Item>
    <SkeletonPlaceholder.Item
      width={wide(120)}
      height={tall(32)}
      marginHorizontal={8}
      alignSelf="flex-end"
    />
  </SkeletonPlaceholder>
);

const { colors, shadows } = LightTheme;
const margin = scaled(16);

const styles = StyleSheet.create({
  card: {
    height: tall(488),
    margin,
    borderRadius: scaled(12),
    overflow: 'hidden',
    backgroundColor: colors.white,
    pointerEvents: 'none',
    ...shadows[3],
  },
});
