import { PixelRatio, StyleSheet, type StyleProp, type TextStyle } from 'react-native';
import { os } from '@/platform/os';

/**
 * An iPhone with three dots to a point can reckon a text a hair too low, and then leaves out its last line: there,
 * a text without room below it gets that hair.
 */
export function hairBelow(style: StyleProp<TextStyle>): TextStyle | undefined {
  if (os() !== 'ios' || PixelRatio.get() !== 3) return undefined;
  const {
    padding = 0.1,
    paddingVertical = padding,
    paddingBottom,
  } = StyleSheet.flatten(style) ?? {};
  return { paddingBottom: paddingBottom ?? paddingVertical };
}
