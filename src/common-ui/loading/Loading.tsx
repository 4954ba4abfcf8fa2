import { ActivityIndicator, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { translate } from '@/core';
import { LightTheme } from '../theme';

type LoadingProps = {
  size?: 'small' | 'large' | number;
  color?: string;
  /** A factor, or a percentage such as "80%". */
  scale?: number | string;
  /** Lays the spinner over its parent. */
  absolute?: boolean;
  style?: StyleProp<ViewStyle>;
  testID?: string;
};

function factorOf(scale: number | string): number {
  if (typeof scale === 'number') return scale;
  return scale.includes('%') ? Math.round(parseFloat(scale)) / 100 || 1 : 1;
}

export function Loading({
  size = 'large',
  color = LightTheme.colors.black38,
  scale = '100%',
  absolute = false,
  style,
  testID,
}: LoadingProps) {
  return (
    <View style={[absolute && styles.overlay, style]}>
      <ActivityIndicator
        accessibilityLabel={translate('loading')}
        size={size}
        color={color}
        style={{ transform: [{ scale: factorOf(scale) }] }}
        testID={testID}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  overlay: {
    position: 'absolute',
    width: '100%',
    height: '100%',
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
