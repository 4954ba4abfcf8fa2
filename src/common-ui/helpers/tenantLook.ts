import { AppConfig } from '@/core';
import type { ButtonType } from '../button/looks';
import { fieldConfig, type FieldConfig } from '../inputs/field/looks';
import { LightTheme, type AppTheme } from '../theme';

// What stands directly on a screen's ground follows it: one tenant's sign-in screens are colourful.
const isOnColor = AppConfig.HAS_COLORFUL_BACKGROUND;

export const getConfigurableColor = ({ colors }: AppTheme) =>
  isOnColor ? colors.white : colors.black;

export const getConfigurableTextColor = ({ colors }: AppTheme) =>
  isOnColor ? colors.white : colors.black87;

export const getConfigurableButtonType = (): ButtonType => (isOnColor ? 'secondary' : 'primary');

const { black8, black12, white, white38, white87 } = LightTheme.colors;
/** A field lets the coloured ground through, so that the one white shape is the main button. */
export const fieldOnColor: FieldConfig = {
  ...fieldConfig,
  colors: {
    ...fieldConfig.colors,
    primary: white,
    secondary: white38,
    text: white,
    placeholder: white87,
  },
  backgroundColor: { ...fieldConfig.backgroundColor, normal: black8, active: black12 },
  border: 1.5,
  clearIcon: { ...fieldConfig.clearIcon, color: white87 },
  icon: { ...fieldConfig.icon, color: white87 },
  cursorColor: white,
  selectionColor: white38,
};

export const configurableField = isOnColor ? fieldOnColor : fieldConfig;
