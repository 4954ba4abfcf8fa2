import { scaledSize } from '@/core';
import { LightTheme } from '../../theme';

export type CursorProps = { isShown: boolean; color?: string };

/** The milliseconds from one blink to the next. */
export const fadesIn = 900;

export const bar = {
  width: scaledSize.scale(2),
  height: scaledSize.scale(24),
  backgroundColor: LightTheme.colors.black87,
};
