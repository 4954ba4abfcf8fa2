import { Text, View } from 'react-native';
import { isValidElement } from 'react';
import { regex, StringUtils } from '../constants/regex';
import { mockSkeletonList } from '../constants/placeholders';
import { appEvents } from '../events/emitter';
import { BackgroundService } from './BackgroundService';
import { ArrayPaginationUtils, insertBetweenElement, isArrayEqual, last } from './lists';
import { ResponseParser } from './ResponseParser';
import { capitalizeEachWord, unUnicode, unUnicodeMatch } from './text';
import { TimeUtils } from './TimeUtils';

it('finds Vietnamese words without their marks', () => {
  expect(unUnicode('Đà Nẵng ñ')).toBe('da nang ñ');
  expect(unUnicodeMatch('Cà Phê Sữa', 'ca phe')).toBe(true);
  expect(capitalizeEachWord('hELLO  wORLD')).toBe('Hello  World');
});

it('puts a separator between elements, each with a key of its own', () => {
  const list = insertBetweenElement(
    [<Text key="x">1</Text>, 'plain', <Text key="x">2</Text>],
    <View />,
  );
  const keys = list.filter(isValidElement).map(({ key }) => key);
  expect(list).toHaveLength(5);
  expect(new Set(keys).size).toBe(4);
  expect([insertBetweenElement([], <View />), last([])]).toEqual([[], undefined]);
});

it('compares lists without regard to their order, and leaves them as they are', () => {
  const list = [2, 10];
  expect([isArrayEqual(list, [10, 2]), isArrayEqual([1], ['1'])]).toEqual([true, false]);
  expect(list).toEqual([2, 10]);
});

it('gives nothing for a text that is no JSON', () => {
  expect(
    ['', undefined, '{"a":', '[1,{"a":null}]'].map((text) => ResponseParser.parse(text)),
  ).toEqual([null, null, null, [1, { a: null }]]);
});

it('goes on counting down where the time has got to', () => {
  const now = jest.spyOn(Date, 'now').mockReturnValue(10_000);
  TimeUtils.pauseCountDown('soon', 11_500);
  TimeUtils.pauseCountDown('past', 9_000);
  expect(['soon', 'past', 'never'].map(TimeUtils.resumeCountDown)).toEqual([2, 0, 0]);
  now.mockRestore();
});

it('keeps the first listener of a key, and drops them by prefix', () => {
  const [first, second, other] = [jest.fn(), jest.fn(), jest.fn()];
  BackgroundService.addEventEmitter('refresh', first, 'home:a');
  BackgroundService.addEventEmitter('refresh', second, 'home:a');
  BackgroundService.addEventEmitter('refresh', other, 'wallet:a');
  appEvents.emit('refresh');
  BackgroundService.onRemoveEventEmitter('', 'home');
  appEvents.emit('refresh');
  expect([first, second, other].map((listener) => listener.mock.calls.length)).toEqual([1, 0, 2]);
});

it('stops a timer and leaves the others, also those that are kept behind it', () => {
  jest.useFakeTimers();
  const rings = [jest.fn(), jest.fn(), jest.fn()];
  const [first, second] = rings.map((ring) => BackgroundService.addInterval(ring, 1000));
  BackgroundService.onRemoveInterval(...first!);
  BackgroundService.onRemoveInterval(...second!);
  jest.advanceTimersByTime(1000);
  BackgroundService.onDestroy();
  jest.advanceTimersByTime(1000);
  expect(rings.map(({ mock }) => mock.calls.length)).toEqual([0, 0, 1]);
  jest.useRealTimers();
});

it('lets no failing listener stop the others', () => {
  const next = jest.fn();
  const fail = () => {
    throw new Error('broken');
  };
  const both = [fail, next].map((listener) => appEvents.addListener('paid', listener));
  appEvents.emit('paid', 5);
  expect(next).toHaveBeenCalledWith(5);
  both.forEach((subscription) => subscription.remove());
});

it('makes ten placeholder rows that can be told apart', () => {
  const ids = [...mockSkeletonList(), ...mockSkeletonList()].map(({ id }) => id);
  expect(new Set(ids).size).toBe(20);
});

it('gives the same verdict on the same text each time', () => {
  expect([regex.onlyNumber.test('12'), regex.onlyNumber.test('12')]).toEqual([true, true]);
  expect([regex.validQRCode.test('a.5'), regex.validQRCode.test('a.5')]).toEqual([true, true]);
});

it('judges long texts at once', () => {
  const long = `${'a'.repeat(60)}!`;
  const before = process.cpuUsage();
  expect(new RegExp(regex.url).test(long)).toBe(false);
  expect(regex.validZipAU.test(long.toUpperCase())).toBe(false);
  expect(process.cpuUsage(before).user).toBeLessThan(1_000_000);
});

it.each([
  ['+', '+1242', true],
  ['+', '+1242+', false],
  ['+', '1242', false],
  ['aa', 'aaa', false],
  ['+', undefined, false],
  ['', 'a', false],
  ['', '', true],
])('tells whether %p stands only at the start of %p', (prefix, text, expected) => {
  expect(StringUtils.isOnlyStartWith(prefix, text)).toBe(expected);
});

it('gives one page of what is there as a whole', () => {
  const page = (pageIndex: number) =>
    ArrayPaginationUtils.filterItems([1, 2, 3], { pageIndex, pageSize: 2 });
  expect([page(1), page(2), page(3)]).toEqual([[1, 2], [3], []]);
  expect(ArrayPaginationUtils.filterItems(undefined, { pageIndex: 1, pageSize: 2 })).toEqual([]);
});
