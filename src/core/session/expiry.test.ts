import { hasRunOut, isExpired, withCredibleEnd } from './expiry';

const now = Date.UTC(2026, 0, 5, 12);
beforeEach(() => jest.spyOn(Date, 'now').mockReturnValue(now));
afterEach(() => jest.restoreAllMocks());

it.each([
  ['half a second ago', now - 500, false],
  ['a second ago', now - 1000, true],
  ['seconds, past', now / 1000 - 60, true],
  ['seconds, to come', String(now / 1000 + 60), false],
  ['a date text, past', '2026-01-05T11:00:00Z', true],
  ['a date text, to come', '2026-01-05T13:00:00Z', false],
  ['no time', undefined, false],
  ['an unreadable one', 'soon', false],
])('judges a session’s end by %s', (_form, time, expected) => {
  expect(isExpired(time)).toBe(expected);
});

const hour = 3_600_000;

it.each([
  ['right', 0],
  ['ahead', 0.5 * hour],
  ['far ahead', 24 * hour],
])('lets a session last its hour on a phone whose clock is %s', (_how, ahead) => {
  const session = withCredibleEnd({
    loginTime: now - ahead,
    expireTime: new Date(now - ahead + hour).toISOString(),
  });
  const isOverAfter = (passed: number) => {
    jest.spyOn(Date, 'now').mockReturnValue(now + passed);
    return hasRunOut(session);
  };
  expect([hour - 1, hour + 1_000].map(isOverAfter)).toEqual([false, true]);
});

it('ends a session in its time where a clock that was far ahead was put right meanwhile', () => {
  jest.spyOn(Date, 'now').mockReturnValue(now + 24 * hour);
  const session = withCredibleEnd({ loginTime: now, expireTime: now + hour });
  jest.spyOn(Date, 'now').mockReturnValue(now + 2 * hour);
  expect(hasRunOut(session)).toBe(true);
});

it('leaves the end to the server where a clock that is ahead can’t be told from a late answer', () => {
  const session = withCredibleEnd({ expireTime: now - hour });
  jest.spyOn(Date, 'now').mockReturnValue(now + 24 * hour);
  expect(hasRunOut(session)).toBe(false);
});
