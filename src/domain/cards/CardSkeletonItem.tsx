import { StyleSheet, View } from 'react-native';
import { scaled } from '@/core';
import { LightTheme, SkeletonPlaceholder } from '@/common-ui';
import { faceSize } from './CardFace';

const { colors, radius, space } = LightTheme;

/** Stands where a card's face will. */
export const CardSkeletonItem = () => (
  <SkeletonPlaceholder angle="leftTopToBottomRight" style={[faceSize, styles.face]}>
    <SkeletonPlaceholder.Item width={64} height={32} />
    <View style={styles.foot}>
      <SkeletonPlaceholder.Item width={144} height={20} />
      <View style={styles.digits}>
        <SkeletonPlaceholder.Item width={56} height={12} />
        <SkeletonPlaceholder.Item width={56} height={20} />
      </View>
    </View>
  </SkeletonPlaceholder>
);

const styles = StyleSheet.create({
  face: {
    justifyContent: 'space-between',
    padding: scaled(space[5]),
    borderRadius: scaled(radius['2xl']),
    backgroundColor: colors.white,
  },
  foot: { flexDirection: 'row', alignItems: 'flex-end', justifyContent: 'space-between' },
  digits: { gap: scaled(space[1]) },
});
