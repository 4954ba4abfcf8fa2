import { brandColors } from '@/core';

/** The colours that icons have when nobody gives them one. */
export const ink = {
  ...brandColors,
  black: '#000000DE',
  black60: '#00000099',
  grey60: '#666666',
  grey40: '#8C8C8C',
  grey20: '#CCCCCC',
  white: '#FFFFFF',
  gold: '#F2A33A',
};
