import type { TextStyle } from 'react-native';
import { scaled } from '@/core';
import { os } from '@/platform/os';
import { LightTheme } from '../theme';

export const TextVariants = {
  h1: 'h1',
  h2: 'h2',
  h3: 'h3',
  h4: 'h4',
  h5: 'h5',
  h6: 'h6',
  caption: 'caption',
  body: 'body',
  bodyLarge: 'bodyLarge',
  bodyBold: 'bodyBold',
  bodyLargeBold: 'bodyLargeBold',
} as const;
export type TextVariant = keyof typeof TextVariants;

export const FontScaleType = {
  default: 'default',
  small: 'small',
  large: 'large',
  xLarge: 'xLarge',
  xxLarge: 'xxLarge',
} as const;
type FontScale = keyof typeof FontScaleType;

const factors: Record<FontScale, number> = {
  default: 1,
  small: 0.75,
  large: 1.25,
  xLarge: 1.5,
  xxLarge: 1.75,
};

type Type = { fontSize: number; lineHeight: number; fontFamily?: string };

const { colors, fontConfig, fonts, fontWeights, styles } = LightTheme;
const strong = os() === 'ios' ? fontWeights.semibold : fontWeights.bold;

const types: Record<TextVariant, Type> = {
  h1: styles.h1,
  h2: styles.h2,
  h3: styles.h3,
  h4: styles.h4,
  h5: styles.h5,
  h6: styles.h6,
  caption: styles.caption,
  body: styles.body2,
  bodyLarge: styles.body1,
  bodyBold: styles.body2Bold,
  bodyLargeBold: { ...styles.body1Bold, fontFamily: fontConfig[fonts.body][strong].normal },
};
/** What a text without a variant is drawn in: the device's own face. */
const plain: Type = { fontSize: 16, lineHeight: 20 };

export type TypeOptions = {
  variants?: TextVariant;
  color?: string;
  /** In the design's points. */
  fontSize?: number;
  fontScale?: FontScale;
  marginBottom?: number;
  textAlignCenter?: boolean;
};

export function typeStyle(options: TypeOptions & { isTabular?: boolean }): TextStyle {
  const { variants, color, fontSize, fontScale = 'default', marginBottom } = options;
  // The weight shows through the face. One named beside it would be drawn on top of it.
  const type = variants ? (types[variants] ?? styles.body2) : plain;
  return {
    marginBottom,
    fontFamily: type.fontFamily,
    lineHeight: type.lineHeight,
    color: color || colors.darkText,
    fontSize: scaled(fontSize || type.fontSize) * (factors[fontScale] ?? 1),
    ...(options.textAlignCenter && { textAlign: 'center' }),
    ...(options.isTabular && { fontVariant: ['tabular-nums'] }),
  };
}
