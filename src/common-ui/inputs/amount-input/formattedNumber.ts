import { groupDigits } from '@/core';

/** Where the sign stands. Any other position writes none. */
type SignPosition = 'beforePrefix' | 'afterPrefix' | 'none';

type Surroundings = { prefix: string; sign: string; suffix: string; signPosition: SignPosition };

export function addSignPrefixAndSuffix(
  text: string,
  { prefix, sign, suffix, signPosition }: Surroundings,
): string {
  if (signPosition === 'beforePrefix') return sign + prefix + text + suffix;
  return prefix + (signPosition === 'afterPrefix' ? sign : '') + text + suffix;
}

type NumberOptions = Partial<Omit<Surroundings, 'sign'>> & {
  /** The number of decimals. */
  precision?: number;
  separator?: string;
  /** Between the groups of three digits. */
  delimiter?: string;
  /** Writes a negative number without its sign. */
  ignoreNegative?: boolean;
  showPositiveSign?: boolean;
};

/** A number in exactly the form that the options say. Money has a form of its own: `toMoneyString`. */
export function formattedNumber(
  value: number,
  {
    precision = 2,
    separator = '.',
    delimiter = '.',
    prefix = '',
    suffix = '',
    signPosition = 'afterPrefix',
    ignoreNegative = false,
    showPositiveSign = false,
  }: NumberOptions = {},
): string {
  const [whole = '', decimals] = Math.abs(value).toFixed(precision).split('.');
  const figure = groupDigits(whole, delimiter) + (decimals ? separator + decimals : '');
  const positive = showPositiveSign ? '+' : '';
  const sign = value < 0 && !ignoreNegative ? '-' : positive;
  return addSignPrefixAndSuffix(figure, { prefix, sign, suffix, signPosition });
}
