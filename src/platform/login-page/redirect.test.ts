import { isReached } from './redirect';

it.each([
  ['https://app?code=1', true],
  ['https://app/?code=1', true],
  ['https://app', true],
  ['https://apply.example/?code=1', false],
  ['https://login.example/?next=https://app', false],
])('%s ends the login: %s', (address, isEnd) => {
  expect(isReached('https://app', address)).toBe(isEnd);
});
