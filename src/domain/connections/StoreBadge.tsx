import { StyleSheet, View } from 'react-native';
import { scaled } from '@/core';
import { LightTheme, withIconResizeHOC } from '@/common-ui';

/** At the corner of a picture: whoever it shows is a business. */
export const StoreBadge = ({ side }: { side: number }) => (
  <View style={[styles.badge, { width: scaled(side), height: scaled(side) }]}>
    {withIconResizeHOC(components.icons.storeCustom, { s: side * (2 / 3), color: colors.white })}
  </View>
);

const { borderWidths, colors, components, radius } = LightTheme;

const styles = StyleSheet.create({
  badge: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: borderWidths.tiny,
    borderColor: colors.grayscale12,
    borderRadius: radius.full,
    backgroundColor: colors.primary,
  },
});
