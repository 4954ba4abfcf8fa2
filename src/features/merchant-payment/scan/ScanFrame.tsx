import { StyleSheet, View, type ViewStyle } from 'react-native';
import { scaled } from '@/core';
import { LightTheme } from '@/common-ui';

const { colors, borderWidths, space } = LightTheme;

/** Centres what it holds on the frame. The eye takes what stands a little higher for the middle. */
export const aroundFrame: ViewStyle = {
  ...StyleSheet.absoluteFill,
  alignItems: 'center',
  justifyContent: 'center',
  paddingBottom: scaled(space[10]),
};

/** Shows where to hold the code. It's read anywhere in the picture. */
export const ScanFrame = () => (
  <View pointerEvents="none" style={aroundFrame}>
    <View style={styles.window}>
      <View style={[styles.corner, styles.topLeft]} />
      <View style={[styles.corner, styles.topRight]} />
      <View style={[styles.corner, styles.bottomLeft]} />
      <View style={[styles.corner, styles.bottomRight]} />
    </View>
  </View>
);

const round = scaled(space[6]);
const line = borderWidths.medium;

const styles = StyleSheet.create({
  window: {
    width: scaled(272),
    aspectRatio: 1,
    borderRadius: round,
    // Darkens all that is around it.
    boxShadow: `0px 0px 0px 2000px ${colors.black60}`,
  },
  corner: {
    position: 'absolute',
    width: scaled(space[12]),
    aspectRatio: 1,
    borderColor: colors.white,
  },
  topLeft: {
    top: -line,
    left: -line,
    borderTopWidth: line,
    borderLeftWidth: line,
    borderTopLeftRadius: round + line,
  },
  topRight: {
    top: -line,
    right: -line,
    borderTopWidth: line,
    borderRightWidth: line,
    borderTopRightRadius: round + line,
  },
  bottomLeft: {
    bottom: -line,
    left: -line,
    borderBottomWidth: line,
    borderLeftWidth: line,
    borderBottomLeftRadius: round + line,
  },
  bottomRight: {
    bottom: -line,
    right: -line,
    borderBottomWidth: line,
    borderRightWidth: line,
    borderBottomRightRadius: round + line,
  },
});
