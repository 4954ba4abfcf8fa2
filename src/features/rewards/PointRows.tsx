import { StyleSheet, View } from 'react-native';
import { scaled, scaledSize } from '@/core';
import { LightTheme, SkeletonPlaceholder } from '@/common-ui';

/** Between two rows of points. */
export const PointLine = () => <View style={styles.line} />;

export const PointSkeleton = () => (
  <SkeletonPlaceholder style={styles.row}>
    <SkeletonPlaceholder.Item width={180} height={18} />
    <SkeletonPlaceholder.Item width={64} height={18} />
  </SkeletonPlaceholder>
);

const { colors, sizes } = LightTheme;
const side = scaled(sizes.horizontalPadding);

const styles = StyleSheet.create({
  line: { height: 1, marginHorizontal: side, backgroundColor: colors.black4 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: scaledSize.verticalScale(60),
    paddingHorizontal: side,
  },
});
