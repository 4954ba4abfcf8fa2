import { releaseText, versionText } from './version';

it.each([
  ['2024-03-05T14:07:09Z', 'Mar 05 2024 - 02:07:09 UTC'],
  ['2024-03-05T14:07:09+07:00', 'Mar 05 2024 - 07:07:09 UTC'],
  ['2024-03-05 14:07', '2024-03-05 14:07'],
])('a build of %s was released on %s', (released, text) => {
  expect(releaseText(released)).toBe(text);
});

it.each([
  ['Production', '1.2'],
  ['staging', 'Staging - 1.2'],
])('a build for %s says %s', (environment, text) => {
  expect(versionText(environment, '1.2')).toBe(text);
});
