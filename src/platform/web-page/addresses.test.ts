import { originOf } from './addresses';

it.each([
  ['https://pay.example/a?b#c', 'https://pay.example'],
  ['HTTPS://Pay.Example:443\\a', 'https://pay.example'],
  ['https://ann@pay.example', 'https://pay.example'],
  ['http://pay.example:8080', 'http://pay.example:8080'],
  ['https://', undefined],
])('%s belongs to %s', (address, origin) => {
  expect(originOf(address)).toBe(origin);
});
