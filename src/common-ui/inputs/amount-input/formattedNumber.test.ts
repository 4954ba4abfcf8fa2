import { formattedNumber } from './formattedNumber';

type Options = Parameters<typeof formattedNumber>[1];
const dollars = { delimiter: ',', prefix: 'USD ' } as const;

it.each<[number, Options, string]>([
  [1234567.891, undefined, '1.234.567.89'],
  [1234567.891, { delimiter: ',', separator: '.' }, '1,234,567.89'],
  [-1234.5, dollars, 'USD -1,234.50'],
  [-1234.5, { ...dollars, signPosition: 'beforePrefix' }, '-USD 1,234.50'],
  [-1234.5, { ...dollars, signPosition: 'none' }, 'USD 1,234.50'],
  [42, { precision: 0, showPositiveSign: true, suffix: ' %' }, '+42 %'],
  [-5, { ignoreNegative: true }, '5.00'],
  [-5, { ignoreNegative: true, showPositiveSign: true }, '+5.00'],
  [999.999, undefined, '1.000.00'],
  [0.5, { precision: 0 }, '1'],
])('writes %p with %j as %s', (value, options, text) =>
  expect(formattedNumber(value, options)).toBe(text),
);
