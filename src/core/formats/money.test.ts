import { formatToBSDCurrency, formatValueCurrency, formatValueCurrencyForCard } from './compact';
import { formatNumberInput, formatNumberWithCommas, toldFigure } from './digits';
import { formatPoint, toMoneyString, type MoneyOptions } from './money';

it.each<[unknown, MoneyOptions, string]>([
  [1234.5, {}, '1,234.50'],
  [0, {}, '0.00'],
  [-1234.5, { prefix: 'BSD ' }, 'BSD -1,234.50'],
  [1234.5, { symbol: '-BSD' }, '-BSD 1,234.50'],
  [1234567.891, {}, '1,234,567.89'],
  [0.125, {}, '0.13'],
  [1.005, {}, '1.00'],
  [-0.001, {}, '0.00'],
  [12.5, { forceDecimalDigits: false }, '12.5'],
  [1.001, { forceDecimalDigits: false }, '1'],
  [1234.5, { decimalSeparator: ',', thousandsSeparator: '.' }, '1.234,50'],
  [1234.5, { decimalDigits: 3 }, '1,234.500'],
  [1234.5, { decimalDigits: null }, '1,234.50'],
  [15000, { shorten: true, forceDecimalDigits: false }, '15K'],
  [1500, { shorten: true, forceDecimalDigits: false }, '1,500'],
  [12345.67, { shorten: true }, '12K'],
  [5, { shorten: true, forceDecimalDigits: false, suffix: ' pts' }, '5 pts'],
  [123456.78, { toWalletCardBalance: true }, '123,456.78'],
  [1234567.5, { toWalletCardBalance: true }, '1,235k'],
])('writes %p with %p as %p', (value, options, expected) => {
  expect(toMoneyString(value, options)).toBe(expected);
});

it('never throws over what a server may leave out or send instead', () => {
  const written = [undefined, null, NaN, Infinity, 'abc', {}, '12.5'].map((v) => toMoneyString(v));
  expect(written).toEqual(['0.00', '0.00', '0.00', '0.00', '0.00', '0.00', '12.50']);
  expect(toMoneyString(5, { decimalDigits: -1 })).toBe('5.00');
});

it.each([
  [12.5, 12.5],
  ['12.5', 12.5],
  ['1,250.00', 1250],
  ['BSD 40.00', 40],
  ['-BSD 1,250.00', -1250],
  ['B$ 5', 5],
  [0, 0],
  ['', undefined],
  [null, undefined],
  [undefined, undefined],
  ['1.250,00', undefined],
  ['1,25', undefined],
  ['free', undefined],
  [Infinity, undefined],
  [true, undefined],
])('reads the figure %p of a server as %p', (told, figure) => {
  expect(toldFigure(told)).toBe(figure);
  expect(toMoneyString(told)).toBe(toMoneyString(figure ?? 0));
});

it('counts points in one or in many', () => {
  expect([1, -1, 0, 1500, 12.5, undefined].map(formatPoint)).toEqual([
    '1 pt',
    '-1 pt',
    '0 pts',
    '1,500 pts',
    '12.5 pts',
    '0 pts',
  ]);
});

it('groups an amount while it is typed', () => {
  expect(['1,2345', '1234.', '1234.5.6', ''].map((text) => formatNumberInput(text))).toEqual([
    '12,345',
    '1,234.',
    '1,234.5',
    '',
  ]);
  expect(formatNumberWithCommas(1234.5678)).toBe('1,234.5678');
});

it('shortens figures where there is little room', () => {
  expect([20_000, 3_100_000, 9999, 0].map((v) => formatValueCurrency(v))).toEqual([
    '20k',
    '3m',
    '9999',
    '',
  ]);
  expect([3_100_000, 418_000, 9999.5].map(formatValueCurrencyForCard)).toEqual([
    '3100K',
    '418K',
    '10000',
  ]);
  expect(formatToBSDCurrency(1234.5)).toBe('BSD 1234.50');
});
