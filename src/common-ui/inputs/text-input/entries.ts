import { readAmount } from '../amount-input/amount';

/**
 * An amount while it is typed with its decimal mark: no third decimal, and no thousands separators. Some
 * keypads have a comma for the mark.
 */
export function typedAmount(text: string): string {
  const plain = readAmount(text) ?? text.replace(/,$/, '.').replace(/[^\d.]/g, '');
  const [whole = '', fraction] = plain.split('.');
  return fraction ? `${whole}.${fraction.slice(0, 2)}` : plain;
}

/** The amount when its typing has ended: with both decimals, or empty when it comes to nothing. */
export function finishedAmount(text = ''): string {
  const [whole = '', fraction = ''] = typedAmount(text).split('.');
  if (!/[1-9]/.test(whole + fraction)) return '';
  return `${whole.replace(/^0+(?=\d)/, '') || '0'}.${fraction.padEnd(2, '0')}`;
}

export const finishedPoints = (text = ''): string => (Number(text) ? text : '');
