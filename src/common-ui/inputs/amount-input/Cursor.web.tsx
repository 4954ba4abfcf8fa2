import { StyleSheet, View, type ViewStyle } from 'react-native';
import { bar, type CursorProps, fadesIn } from './bar';

/** The browser blinks it by itself, without a line of script for each frame. */
export const Cursor = ({ isShown, color }: CursorProps) => (
  <View
    style={[bar, color && { backgroundColor: color }, isShown ? styles.blinking : styles.hidden]}
  />
);

const styles = StyleSheet.create({
  blinking: {
    animationDuration: `${fadesIn}ms`,
    animationIterationCount: 'infinite',
    animationTimingFunction: 'ease-in-out',
    animationKeyframes: { from: { opacity: 1 }, to: { opacity: 0 } },
  } as ViewStyle,
  hidden: { opacity: 0 },
});
