import type { ViewProps } from 'react-native';
import { scaled } from '@/core';
import { Box } from '../box';
import type { BoxStyleProps } from '../box/properties';
import { LightTheme } from '../theme';

export type FooterProps = Omit<ViewProps, keyof BoxStyleProps> & BoxStyleProps;

/** The bar at the bottom that holds a screen's main action. A `Container` keeps it above the keyboard. */
export const Footer = ({ backgroundColor, shadow, paddingHorizontal, ...rest }: FooterProps) => (
  <Box
    safeAreaBottom
    backgroundColor={backgroundColor || LightTheme.colors.background}
    shadow={shadow || '1'}
    paddingHorizontal={paddingHorizontal || sidePadding}
    {...rest}
  />
);

const sidePadding = scaled(LightTheme.sizes.horizontalPadding);
