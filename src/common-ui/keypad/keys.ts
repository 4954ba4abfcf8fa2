import { KeyboardNumericType, scaledSize, type KeyboardNumericConst } from '@/core';
import { scaleXStyleRTL } from '../helpers/direction';

type Key = (typeof KeyboardNumericConst)[keyof typeof KeyboardNumericConst];

export const rows: Key[][] = [
  ['1', '2', '3'],
  ['4', '5', '6'],
  ['7', '8', '9'],
  [KeyboardNumericType.Empty, '0', KeyboardNumericType.Del],
];

export const keySize = {
  width: scaledSize.scale(130),
  height: scaledSize.verticalScale(46),
  marginTop: scaledSize.verticalScale(7),
  marginHorizontal: scaledSize.scale(4),
};

/** The key that lies so far from the upper left corner of another. */
export function keyBeside(key: string, right: number, down: number): Key | undefined {
  const row = rows.findIndex((keys) => keys.some((one) => one === key));
  const column = rows[row]?.findIndex((one) => one === key) ?? 0;
  const columns = Math.floor(right / (keySize.width + 2 * keySize.marginHorizontal));
  const below = Math.floor(down / (keySize.height + keySize.marginTop));
  return rows[row + below]?.[column + scaleXStyleRTL() * columns];
}
