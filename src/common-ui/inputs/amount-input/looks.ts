import { StyleSheet, type ViewStyle } from 'react-native';
import { scaled, scaledSize } from '@/core';
import { LightTheme } from '../../theme';
import type { FieldStatus } from '../field';

const { borderWidths, colors, radius, space, styles: named } = LightTheme;

export function frameColors(
  status: FieldStatus,
  isEditable: boolean,
  isFocused: boolean,
): ViewStyle {
  if (!isEditable) return { borderColor: colors.black12, backgroundColor: colors.black8 };
  if (status === 'Success' || status === 'Error') {
    const { borderColor, backgroundColor } = colors.input[status === 'Error' ? 'error' : 'success'];
    return { borderColor, backgroundColor };
  }
  const borderColor = isFocused ? colors.primary : colors.black12;
  return { borderColor, backgroundColor: colors.white };
}

export const styles = StyleSheet.create({
  frame: {
    flexDirection: 'row',
    alignItems: 'center',
    width: '100%',
    borderWidth: borderWidths.tiny,
    borderRadius: radius.lg,
  },
  currency: {
    fontFamily: named.body1.fontFamily,
    marginLeft: scaled(space[4]),
    marginRight: scaled(space[2]),
  },
  amount: { flex: 1, height: scaledSize.verticalScale(56) },
  first: { marginLeft: scaled(space[4]) },
  typed: {
    width: '100%',
    height: '100%',
    padding: 0,
    paddingRight: scaled(space[2]),
    color: colors.transparent,
    textAlign: 'left',
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
  clear: { marginLeft: scaled(space[2]), marginRight: scaled(space[4]) },
  right: { paddingRight: scaled(space[4]) },
});
