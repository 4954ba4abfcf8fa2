import { suggestedPoints, typedPoints } from './pointEntry';

it.each([
  ['007', '7'],
  ['12.', '12'],
  ['1,2345', '12345'],
  ['12.5', '12.5'],
  ['1,234.5', '1234.5'],
  ['', ''],
  ['12.5.', 'before'],
  ['12.55', 'before'],
  ['.', 'before'],
  ['12a', 'before'],
])('"%s" typed into the points leaves "%s"', (typed, expected) => {
  expect(typedPoints(typed, 'before')).toBe(expected);
});

it.each([
  ['the whole amount', { totalAmount: 12.34 }, 1234],
  ['no more than there are', { totalAmount: 50 }, 1250],
  ['what was chosen before', { totalAmount: 10, initValue: 300 }, 300],
  ['none where they are worth nothing', { totalAmount: 10, exchangeRate: 0 }, 0],
])('offers %s', (_, given, expected) => {
  expect(suggestedPoints({ exchangeRate: 0.01, pointBalance: 1250, ...given })).toBe(expected);
});
