import type { ViewProps } from 'react-native';
import { scaled } from '@/core';
import { Box } from '../box';
import type { BoxStyleProps } from '../box/properties';
import { useFootInset } from '../helpers/insets';
import { useKeyboard } from '../hooks/useKeyboard';
import { LightTheme } from '../theme';

export type FooterProps = Omit<ViewProps, keyof BoxStyleProps> &
  BoxStyleProps & {
    /** How far it also keeps from an open keyboard. */
    keyboardVerticalOffsetExtra?: number;
  };

/** The bar at the bottom that holds a screen's main action. A `Container` keeps it above the keyboard. */
export function Footer({
  backgroundColor,
  shadow,
  paddingHorizontal,
  keyboardVerticalOffsetExtra = 0,
  ...rest
}: FooterProps) {
  const { keyboardVisible } = useKeyboard();
  useFootInset();
  return (
    <Box
      safeAreaBottom
      backgroundColor={backgroundColor || LightTheme.colors.background}
      shadow={shadow || '1'}
      paddingHorizontal={paddingHorizontal || sidePadding}
      {...(keyboardVisible && { marginBottom: keyboardVerticalOffsetExtra })}
      {...rest}
    />
  );
}

const sidePadding = scaled(LightTheme.sizes.horizontalPadding);
