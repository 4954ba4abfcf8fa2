import { LightTheme } from '../../theme';
import { defaultTextInputBaseStyleProps, type FieldConfig } from '../field';

const { colors, iconSizes, radius, sizes } = LightTheme;
const field = defaultTextInputBaseStyleProps();

/** A search field is lower than a form's, and its glyphs are its own. */
export const searchConfig: FieldConfig = {
  ...field,
  colors: { ...field.colors, text: colors.grayscale80, secondary: colors.grayscale12 },
  // One that only leads to a search looks like one to type in.
  backgroundColor: { ...field.backgroundColor, disabled: colors.background },
  size: { ...field.size, md: sizes[10] },
  radius: { ...field.radius, normal: radius.lg },
  clearIcon: { color: colors.grayscale40, size: iconSizes[2] },
  icon: { color: colors.grayscale60, size: iconSizes[2] },
};

/** While it holds a text that nobody is typing: the search that is in force. */
export const filledConfig: FieldConfig = {
  ...searchConfig,
  colors: { ...searchConfig.colors, text: colors.primary, secondary: colors.transparent },
  backgroundColor: {
    ...field.backgroundColor,
    normal: colors.primaryOpacity8,
    disabled: colors.primaryOpacity8,
  },
  clearIcon: { ...searchConfig.clearIcon, color: colors.primary },
  icon: { ...searchConfig.icon, color: colors.primary },
};
