import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { scaled, scaledSize } from '@/core';
import { LightTheme } from '@/common-ui';

const { colors, borderWidths, space } = LightTheme;

/** Shows where to hold something in front of the camera. */
export const CameraWindow = ({ style }: { style?: StyleProp<ViewStyle> }) => (
  <View pointerEvents="none" style={[styles.window, style]}>
    <View style={[styles.corner, styles.topLeft]} />
    <View style={[styles.corner, styles.topRight]} />
    <View style={[styles.corner, styles.bottomLeft]} />
    <View style={[styles.corner, styles.bottomRight]} />
  </View>
);

const round = scaled(space[6]);
const line = borderWidths.medium;

const styles = StyleSheet.create({
  window: {
    borderRadius: round,
    // Darkens all that is around it, and no more: an iPhone's memory holds all of it.
    boxShadow: `0px 0px 0px ${scaledSize.deviceHeightScreen}px ${colors.black60}`,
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
