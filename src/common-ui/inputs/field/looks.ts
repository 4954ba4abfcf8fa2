import { StyleSheet, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { scaledSize } from '@/core';
import { os } from '@/platform/os';
import { withTheme } from '../../theme';

export type FieldStatus = 'Normal' | 'Active' | 'Success' | 'Error' | 'Disabled' | 'Readonly';
export type FieldVariant = 'outline' | 'filled' | 'rounded' | 'underlined' | 'unstyled';
export type FieldSize = 'sm' | 'md' | 'lg';
export type FieldStyle = StyleProp<ViewStyle & TextStyle>;

/** What fields are drawn with, in lengths of the design. A kind of field changes single entries. */
export function defaultTextInputBaseStyleProps() {
  const { borderWidths, colors, fontSizes, iconSizes, radius, sizes, space, styles } =
    withTheme('light');
  const { input } = colors;
  return {
    colors: {
      primary: colors.primary,
      secondary: colors.black12,
      success: colors.success,
      danger: colors.error,
      text: colors.black87,
      helpText: colors.black60,
      placeholder: colors.placeholder,
    },
    backgroundColor: {
      normal: input.normal.backgroundColor,
      active: input.active.backgroundColor,
      disabled: input.disabled.backgroundColor,
      success: input.success.backgroundColor,
      error: input.error.backgroundColor,
      fill: colors.grayscale4,
    },
    size: { sm: sizes[8], md: sizes[12], lg: sizes[14] } as Record<FieldSize, number>,
    fontSize: { sm: fontSizes.body2, md: fontSizes.body1, lg: fontSizes.h4 },
    border: borderWidths.tiny,
    radius: { normal: radius.lg, rounded: radius.full },
    clearIcon: { color: colors.placeholder, size: iconSizes[2] },
    icon: { color: colors.black60, size: iconSizes[2] },
    prefix: { color: colors.black60 },
    suffix: { color: colors.black60 },
    spacing: {
      left: space[4],
      right: space[4],
      leftLayout: space[3],
      rightLayout: space[3],
      betweenAddonsAndInput: space[2],
    },
    fontFamily: styles.body1.fontFamily,
    cursorColor: colors.black87,
    selectionColor: os() === 'ios' ? colors.black87 : colors.black38,
  };
}

export type FieldConfig = ReturnType<typeof defaultTextInputBaseStyleProps>;
export const fieldConfig = defaultTextInputBaseStyleProps();

type FieldState = {
  status: string;
  variants: FieldVariant;
  size: FieldSize;
  isFocused: boolean;
  isDisabled: boolean;
  /** Bullets are drawn in the device's own face. */
  hidesText: boolean;
};

const { scale, verticalScale, moderateScale } = {
  scale: (length: number) => scaledSize.scale(length),
  verticalScale: (length: number) => scaledSize.verticalScale(length),
  moderateScale: (length: number) => scaledSize.moderateScale(length),
};

function borderColor({ status, isFocused }: FieldState, own: unknown, { colors }: FieldConfig) {
  if (status === 'Success') return colors.success;
  if (status === 'Error') return colors.danger;
  if (status === 'Active' || isFocused) return colors.primary;
  return typeof own === 'string' ? own : colors.secondary;
}

function background(state: FieldState, { backgroundColor: grounds }: FieldConfig) {
  const { status, variants, isFocused, isDisabled } = state;
  if (isDisabled || status === 'Readonly') return grounds.disabled;
  if (status === 'Error') return grounds.error;
  if (status === 'Success') return grounds.success;
  if (variants === 'filled') return grounds.fill;
  const hasOwnGround = variants === 'outline' || variants === 'rounded';
  return hasOwnGround && (isFocused || status === 'Active') ? grounds.active : grounds.normal;
}

function border(state: FieldState, style: ViewStyle, config: FieldConfig): ViewStyle {
  const { variants, status, isFocused } = state;
  if (variants === 'unstyled') return {};
  const color = borderColor(state, style.borderColor, config);
  if (variants === 'underlined')
    return {
      borderBottomWidth: verticalScale(style.borderBottomWidth ?? config.border),
      borderColor: color,
    };
  // A filled field keeps room for the border that it shows on focus.
  const isHidden = variants === 'filled' && !isFocused && status !== 'Active';
  return {
    borderWidth: verticalScale(style.borderWidth ?? config.border),
    borderColor: isHidden ? 'transparent' : color,
  };
}

function corners({ variants }: FieldState, style: ViewStyle, { radius }: FieldConfig) {
  if (variants === 'rounded' || style.borderRadius !== undefined) return radius.rounded;
  return variants === 'outline' || variants === 'filled' ? moderateScale(radius.normal) : 0;
}

// A caller gives one style. Its place on the screen is the whole field's, messages included; its text
// is the typed text's; and the rest is the frame's.
const isOfPlace = /^(margin|flex|align|position$|top$|left$|right$|bottom$|zIndex$|m\w+Width$)/;
const isOfText = /^(color$|font|text|letter|line|padding)/;
const isResolved = /^(border(Width|BottomWidth|Radius|Color)|width|height|backgroundColor)$/;

/** What stands beside the text. An icon is nearer to the edge than a text. */
type Beside = { left: boolean; right: boolean; isLeftIcon: boolean; isRightIcon: boolean };

/** The styles of a field's parts, from its state and what its caller gives. */
export function fieldLook(
  state: FieldState,
  given: FieldStyle,
  config: FieldConfig,
  beside: Beside,
) {
  const style: ViewStyle & TextStyle = StyleSheet.flatten(given) ?? {};
  const place: Record<string, unknown> = {};
  const frame: Record<string, unknown> = {};
  const text: Record<string, unknown> = {};
  for (const [key, value] of Object.entries(style)) {
    if (isResolved.test(key)) continue;
    const owner = isOfPlace.test(key) ? place : isOfText.test(key) ? text : frame;
    owner[key] = value;
  }
  const { width, height } = style;
  const { spacing } = config;
  const edge = (space: number) =>
    moderateScale(state.variants === 'underlined' ? space / 2 : space);
  const leftEdge = edge(beside.isLeftIcon ? spacing.leftLayout : spacing.left);
  const rightEdge = edge(beside.isRightIcon ? spacing.rightLayout : spacing.right);
  const between = moderateScale(spacing.betweenAddonsAndInput);
  return {
    leftEdge,
    rightEdge,
    between,
    place: [place, { width: typeof width === 'number' ? scale(width) : '100%' }] as ViewStyle[],
    frame: [
      frame,
      { backgroundColor: style.backgroundColor ?? background(state, config) },
      border(state, style, config),
      { borderRadius: corners(state, style, config) },
      {
        height:
          typeof height === 'number' || height === undefined
            ? verticalScale(height ?? config.size[state.size] ?? config.size.md)
            : height,
      },
    ] as ViewStyle[],
    text: [
      text,
      {
        fontSize: moderateScale(
          style.fontSize ?? config.fontSize[state.size] ?? config.fontSize.md,
        ),
        color: style.color ?? (state.isDisabled ? config.colors.placeholder : config.colors.text),
        fontFamily: state.hidesText ? undefined : (style.fontFamily ?? config.fontFamily),
        paddingLeft: beside.left ? between : (style.paddingLeft ?? leftEdge),
        paddingRight: beside.right ? between : (style.paddingRight ?? rightEdge),
      },
    ] as TextStyle[],
  };
}
