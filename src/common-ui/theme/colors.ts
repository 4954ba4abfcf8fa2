import { alpha } from './alpha';
import { palette } from './palette';

const { white, black, primary, danger, success, warning, pressed } = palette;
const transparent = 'rgba(0, 0, 0, 0)';

export const blackColorHues = {
  black87: alpha(black, 0.87),
  black60: alpha(black, 0.6),
  black38: alpha(black, 0.38),
  black12: alpha(black, 0.12),
  black8: alpha(black, 0.08),
  black4: alpha(black, 0.04),
  black30: alpha(black, 0.3),
};

export const whiteColorHues = {
  white87: alpha(white, 0.87),
  white60: alpha(white, 0.6),
  white38: alpha(white, 0.38),
  white12: alpha(white, 0.12),
  white8: alpha(white, 0.08),
  white4: alpha(white, 0.04),
  white0: alpha(white, 0),
  white20: alpha(white, 0.2),
};

const { black87, black60, black38, black12, black8 } = blackColorHues;

/** A text field's colours by its state. */
export const inputColor = {
  normal: { backgroundColor: white, color: black87, borderColor: black12 },
  active: { backgroundColor: white, color: black87, borderColor: primary },
  disabled: { backgroundColor: black8, color: black38, borderColor: black12 },
  readonly: { backgroundColor: black8, color: black87, borderColor: black12 },
  success: { backgroundColor: alpha(success, 0.08), color: black87, borderColor: success },
  error: { backgroundColor: alpha(danger, 0.08), color: black87, borderColor: danger },
};

const gradient = (...colors: string[]) => ({ colors, start: { x: 0, y: 0 }, end: { x: 0, y: 0 } });
const filled = (backgroundColor: string) => ({
  backgroundColor,
  pressed: gradient(backgroundColor, black12, black12),
  text: white,
});
const clear = (text: string) => ({
  backgroundColor: 'transparent',
  pressed: gradient(transparent, transparent),
  colorPressed: pressed,
  text,
});

/** A button's colours by its type. */
export const buttonColor = {
  primary: filled(primary),
  secondary: {
    backgroundColor: white,
    pressed: gradient(white, white),
    colorPressed: pressed,
    text: primary,
  },
  linked: clear(primary),
  success: filled(success),
  error: filled(danger),
  warning: filled(warning),
  outline: clear(white),
};

/** Every colour of the application, by what it is for. */
export const colors = {
  contrastThreshold: 7,
  white,
  black,
  gray: palette.gray,
  lightText: white,
  darkText: black87,
  secondaryText: black60,
  /** The lightest grey that can still be read on white and on pale grounds. */
  placeholder: alpha(black, 0.56),
  line: black12,
  link: primary,
  backgroundSelected: alpha(primary, 0.87),
  backgroundHeader: white,
  ...blackColorHues,
  ...whiteColorHues,
  palette,
  transparent,
  background: white,
  /** From and to: the ground of the screens around signing in, where these are colourful. */
  signInGround: ['#D72259', '#743087'] as const,
  primary,
  primaryscale8: palette.primaryscale8,
  secondary: palette.secondary,
  primaryOpacity4: 'rgba(114, 48, 136, 0.04)',
  primaryOpacity8: alpha(primary, 0.08),
  primaryOpacity12: alpha(primary, 0.12),
  error: danger,
  warning,
  success,
  info: palette.info,
  input: inputColor,
  button: buttonColor,
  sandDollar: palette.sandDollar,
  searchInput: '#F5F5F5',
  grayscale80: '#333333',
  grayscale60: '#666666',
  grayscale40: palette.grey40,
  grayscale2: '#F8F8F8',
  grayscale4: '#F5F5F5',
  grayscale5: '#00000061',
  grayscale6: '#000000DE',
  grayscale7: '#00000099',
  grayscale12: '#E0E0E0',
  grayscale8: '#EBEBEB',
  disabledText: '#CCCCCC',
  keyboardBackground: '#D1D2D9',
  primary150: palette.primary150,
  primary100: palette.primary100,
  primary80: palette.primary80,
  primary60: palette.primary60,
  primary40: palette.primary40,
  primary20: palette.primary20,
  primary12: palette.primary12,
  primary8: palette.primary8,
  primary4: palette.primary4,
  grey80: palette.grey80,
  grey60: palette.grey60,
  grey40: palette.grey40,
  grey20: palette.grey20,
  grey12: palette.grey12,
  grey8: palette.grey8,
  grey4: palette.grey4,
  grey2: palette.grey2,
  warning100: warning,
  info100: palette.info,
  success100: success,
  warning8: '#FFF5E7',
  info8: '#E6F1FD',
  success8: '#E6F6F1',
  critical60: '#F16666',
};
