import { StyleSheet, View, type ViewProps } from 'react-native';
import { scaled } from '@/core';
import { LightTheme } from '../theme';

/** The white card that each part of a confirmation stands on. */
export const Panel = ({ style, ...rest }: ViewProps) => (
  <View {...rest} style={[styles.panel, style]} />
);

export const PanelLine = () => <View style={styles.line} />;

const { colors, radius, space } = LightTheme;

const styles = StyleSheet.create({
  panel: {
    gap: scaled(space[3]),
    padding: scaled(space[4]),
    borderRadius: scaled(radius.lg),
    backgroundColor: colors.white,
  },
  line: { height: 1, backgroundColor: colors.black12 },
});
