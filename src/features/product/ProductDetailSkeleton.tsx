import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { scaled, scaledSize } from '@/core';
import { LightTheme, SkeletonPlaceholder } from '@/common-ui';
import { StoreSkeleton } from './StoreInformation';

const { Item } = SkeletonPlaceholder;

/** In place of the page of a product that nothing is known of. */
export function ProductDetailSkeleton() {
  const { width } = useWindowDimensions();
  return (
    <View style={styles.panels} aria-busy>
      <SkeletonPlaceholder angle="leftTopToBottomRight" borderRadius={0}>
        <Item width={width} height={width} />
      </SkeletonPlaceholder>
      <SkeletonPlaceholder style={styles.panel}>
        <Item width="100%" height={line} />
        <Item width={scaledSize.scale(190)} height={line} />
      </SkeletonPlaceholder>
      <StoreSkeleton />
      <SkeletonPlaceholder style={styles.panel}>
        <Item width={scaledSize.scale(160)} height={line} />
        <Item width="100%" height={line} />
        <Item width="100%" height={line} />
        <Item width="100%" height={line} />
        <Item width={scaledSize.scale(198)} height={line} />
      </SkeletonPlaceholder>
    </View>
  );
}

const { colors, sizes, space } = LightTheme;
const line = scaledSize.verticalScale(20);

const styles = StyleSheet.create({
  panels: { gap: scaled(space[3]) },
  panel: {
    gap: scaled(space[3]),
    padding: scaled(sizes.horizontalPadding),
    backgroundColor: colors.white,
  },
});
