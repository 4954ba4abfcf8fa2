import { act, renderHook } from '@testing-library/react-native';
import { formatTimeNotification, useTimeAgo } from './formatTimeNotification';
import { getCustomSound } from './pushSound';
import { PUSH_TYPE, PushTypeEvents } from './pushTypes';

afterEach(() => void jest.useRealTimers());

it('says how long ago something came, by the days of the calendar', () => {
  jest.useFakeTimers({ now: new Date(2026, 2, 12, 0, 30) });
  const said = (...[month, ...rest]: [number, number, number, number]) =>
    formatTimeNotification(new Date(2026, month, ...rest).getTime());
  expect([said(2, 12, 0, 29), said(2, 12, 0, 1), said(2, 11, 23, 59), said(2, 10, 23, 45)]).toEqual(
    ['1 minute ago', '29 minutes ago', 'Yesterday at 23:59', 'Tue at 23:45'],
  );
  expect([said(1, 1, 9, 5), said(-20, 1, 9, 5), formatTimeNotification('soon')]).toEqual([
    '01 Feb at 09:05',
    '2024',
    '',
  ]);
});

it('grows older on the screen', () => {
  jest.useFakeTimers({ now: new Date(2026, 2, 12, 9, 30) });
  const { result } = renderHook(useTimeAgo, { initialProps: Date.now() });
  const { result: other } = renderHook(useTimeAgo, { initialProps: Date.now() - 60_000 });
  const seen = [result.current, other.current];
  act(() => void jest.advanceTimersByTime(2 * 60_000));
  expect([...seen, result.current, other.current]).toEqual([
    ...['Just now', '1 minute ago'],
    ...['2 minutes ago', '3 minutes ago'],
  ]);
  // One clock strikes for both.
  expect(jest.getTimerCount()).toBe(1);
});

it.each([
  ['100', 'commission_sound.mp3', 'commission_sound'],
  [100, undefined, 'default'],
  [14, 'commission_sound.mp3', 'default'],
])('announces push type %p with the sound %p as %p', (type, file, sound) =>
  expect(getCustomSound(type, file)).toBe(sound),
);

it('names every kind of push message by its code', () => {
  expect(PushTypeEvents[PUSH_TYPE.PUSH_NEW_MESSAGE_CHAT]).toBe('PUSH_NEW_MESSAGE_CHAT');
  expect(PushTypeEvents[2593]).toBe('PUSH_TYPE_GROUP_CHAT_INVITATION');
  expect(Object.keys(PushTypeEvents)).toHaveLength(Object.keys(PUSH_TYPE).length);
  expect(PushTypeEvents[999]).toBeUndefined();
});
