import { LightTheme } from '../theme';

const { colors } = LightTheme;

type Choice = {
  mode?: 'outlined' | 'contained' | 'contained-tonal';
  selected?: boolean;
  iconColor?: string;
  containerColor?: string;
  rippleColor?: string;
};

/** The colours of an icon button; a colour that is given wins. */
export function iconButtonLook({ mode, selected, ...given }: Choice) {
  const icon = selected ? colors.primary : colors.grayscale80;
  const container = {
    contained: selected ? colors.primary8 : colors.grayscale4,
    'contained-tonal': colors.primary8,
    outlined: selected ? colors.primary8 : colors.transparent,
    none: colors.transparent,
  }[mode ?? 'none'];
  return {
    icon: given.iconColor ?? icon,
    container: given.containerColor ?? container,
    ripple: given.rippleColor ?? colors.black12,
    border: colors.line,
  };
}
