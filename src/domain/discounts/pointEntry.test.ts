import { suggestedPoints, typedPoints } from './pointEntry';

it.each([
  ['', '007', '7'],
  ['12', '12.', '12.'],
  ['12.', '12.5', '12.5'],
  ['12.5', '12.', '12.'],
  ['12.', '12..', '12.'],
  ['', '.', '.'],
  ['.', '.5', '.5'],
  // On a keypad with a comma.
  ['1,234', '1,234,', '1,234.'],
  ['12.', '12,5', '12.5'],
  ['12.5', '12,55', '12.5'],
  ['125', '12,5', '12.5'],
  ['', '12,5', '12.5'],
  ['', '1,234', '1,234'],
  // Three backspaces, faster than the text is grouped.
  ['1,234', '12,3', '12,3'],
  ['123', '12,', '12'],
  ['1,234', '1,2345', '12,345'],
  ['1,234', '1,23', '123'],
  ['', '1234.5', '1,234.5'],
  ['', ' 1 234 ', '1,234'],
  ['', '12.50', '12.5'],
  ['12', '', ''],
  ['12.5', '12.5.', '12.5'],
  ['12.5', '12.55', '12.5'],
  ['12', '12a', '12'],
  // In the middle everything stays where the phone has it.
  ['1,234', '1234', '1234'],
  ['12,345', '12,45', '12,45'],
  ['1,000', ',000', ',000'],
])('points of "%s" that are changed to "%s" show "%s"', (before, typed, expected) => {
  expect(typedPoints(typed, before)).toBe(expected);
});

it.each([
  ['the whole amount', { totalAmount: 12.34 }, 1234],
  ['no more than there are', { totalAmount: 50 }, 1250],
  ['what was chosen before', { totalAmount: 10, initValue: 300 }, 300],
  ['none where they are worth nothing', { totalAmount: 10, exchangeRate: 0 }, 0],
])('offers %s', (_, given, expected) => {
  expect(suggestedPoints({ exchangeRate: 0.01, pointBalance: 1250, ...given })).toBe(expected);
});
