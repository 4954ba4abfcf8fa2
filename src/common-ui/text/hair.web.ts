import type { TextStyle } from 'react-native';

/** Browsers reckon right. */
export const hairBelow = (_style: unknown): TextStyle | undefined => undefined;
