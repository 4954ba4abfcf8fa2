import { isValidElement, memo, type ReactElement, type ReactNode } from 'react';
import { StyleSheet, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { scaled, scaledSize } from '@/core';
import type { IconBuilder, IconPicture } from '@/icons';
import { concatTestID, makeTestAttributes } from '../helpers/testAttributes';
import { withIconResizeHOC } from '../icon/withIconResizeHOC';
import { Text } from '../text';
import { LightTheme } from '../theme';
import { alpha } from '../theme/alpha';
import { Touchable } from '../touchable';

export type SelectionChipProps = {
  text?: string;
  onPress?: () => void;
  /** Whether it is the chosen one. */
  focused?: boolean;
  disabled?: boolean;
  /** Of the chosen one, in place of the brand's. */
  color?: string;
  /** In front of the text. */
  leading?: ReactNode;
  /** Behind the text; with `iconCustom`, an element that is shown as it is. */
  icon?: IconPicture | IconBuilder | ReactElement;
  iconCustom?: boolean;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  testID?: string;
  labelID?: string;
};

/** The pill to choose with. Its caller says which one is chosen. */
export const SelectionChip = memo(function SelectionChip({
  text,
  onPress,
  focused = true,
  disabled = false,
  color,
  leading,
  icon,
  iconCustom = false,
  style,
  textStyle,
  testID = '',
  labelID = concatTestID(testID, 'label'),
}: SelectionChipProps) {
  const main = color || colors.primary;
  const look = disabled ? 'disabled' : focused ? 'focused' : 'resting';
  const border = { disabled: colors.grayscale4, focused: main, resting: colors.grayscale12 };
  const ink = { disabled: colors.disabledText, focused: main, resting: colors.grayscale80 };

  return (
    <Touchable
      aria-pressed={focused}
      // Phones know of no button that stays pressed.
      accessibilityState={{ selected: focused }}
      disabled={disabled}
      onPress={onPress}
      reach={5}
      style={[styles.chip, focused && styles.focused, { borderColor: border[look] }, style]}
      {...makeTestAttributes(testID)}
    >
      {leading}
      <Text
        variants={focused ? 'bodyBold' : 'body'}
        color={ink[look]}
        numberOfLines={1}
        style={[styles.text, textStyle]}
        testID={labelID}
      >
        {text}
      </Text>
      {isValidElement(icon) ? iconCustom && icon : icon && withIconResizeHOC(icon, { s: 24 })}
    </Touchable>
  );
});

const { colors, sizes } = LightTheme;

const styles = StyleSheet.create({
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: scaled(4),
    borderWidth: scaledSize.scale(1),
    borderRadius: 999,
    paddingHorizontal: scaled(sizes[3]),
    paddingVertical: scaled(sizes[2]),
    backgroundColor: colors.white,
  },
  focused: { backgroundColor: alpha(colors.primary, 0.04) },
  text: { flexShrink: 1 },
});
