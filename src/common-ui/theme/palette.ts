import { brandColors } from '@/core';
import { alpha, laidOver } from './alpha';

const white = '#FFFFFF';
const black = '#000000';

const { primary, secondary, danger, warning, success, info, sandDollar } = brandColors;
const tone = (share: number) => laidOver(alpha(primary, share), white);

/** The base colours that the colour set is made from. */
export const palette = {
  white,
  black,
  gray: '#F7F7F9',

  primary,
  secondary,
  primaryscale8: tone(0.08),
  primary150: laidOver(alpha(black, 0.3), primary),
  primary100: primary,
  primary80: tone(0.8),
  primary60: tone(0.6),
  primary40: tone(0.4),
  primary20: tone(0.2),
  primary12: tone(0.12),
  primary8: tone(0.08),
  primary4: tone(0.04),
  /** Border and label of a pressed button that has no fill of its own. */
  pressed: tone(0.6),

  grey80: '#333333',
  grey60: '#666666',
  grey40: '#8C8C8C',
  grey20: '#CCCCCC',
  grey12: '#E0E0E0',
  grey8: '#EBEBEB',
  grey4: '#F5F5F5',
  grey2: '#FAFAFA',

  danger,
  warning,
  success,
  info,
  info8: '#E6F1FD',

  sandDollar,
  promotion1: '#C2255C',
  promotion2: '#0B7A55',
  promotion2draff: '#0B7A55',
  discountColor: '#C2255C',
  discountEdgeColor: '#8A1740',
  pointColor: primary,
  pointEdgeColor: laidOver(alpha(black, 0.35), primary),

  skeleton: { backgroundColor: '#E9E9EE', highlightColor: '#F7F7F9' },
};
