import { useCallback } from 'react';
import { Dimensions } from 'react-native';
import { act, renderHook } from '@testing-library/react-native';
import { keyboard } from '@/platform/keyboard';
import { orientation } from '@/platform/orientation';
import { simulate } from '@/platform/simulation';
import {
  AutomaticInvocationWhenEnum,
  useAppState,
  OrientationProvider,
  useAutomaticInvocationWhen,
  useCityAndStateByCountry,
  TimerTypeEnum,
  useCountdown,
  useHTMLHook,
  useKeyboard,
  useLifeCircleEvents,
  useOrientation,
  usePrevious,
  useThrottle,
} from '.';
import { useTakesPresses } from './useTakesPresses';

beforeEach(() => simulate({ appState: 'active', keyboardHeight: 0 }));
afterEach(() => void jest.useRealTimers());

const goThrough = (...states: ('active' | 'inactive' | 'background')[]) =>
  act(() => states.forEach((appState) => simulate({ appState })));

it('tells of the application leaving the front and coming back, to the newest handler', () => {
  const heard: string[] = [];
  const { result, rerender } = renderHook(useAppState);
  const { setAppResumedHandler, setAppSuspendedHandler } = result.current;
  setAppSuspendedHandler(() => heard.push('suspended'));
  goThrough('inactive', 'background');
  setAppResumedHandler(() => heard.push('resumed'));
  goThrough('inactive', 'active');
  setAppResumedHandler();
  goThrough('inactive', 'active');
  expect(heard).toEqual(['suspended', 'resumed', 'suspended']);
  rerender({});
  expect(result.current.setAppResumedHandler).toBe(setAppResumedHandler);
});

it('runs on the named occasions alone', () => {
  const { FIRST_TIME, APP_WILL_PAUSE, APP_WILL_RESUME, FN_DID_UPDATE } =
    AutomaticInvocationWhenEnum;
  const ran: string[] = [];
  const { rerender } = renderHook(
    ({ name }: { name: string }) => {
      const update = useCallback(() => ran.push(`update ${name}`), [name]);
      useAutomaticInvocationWhen(update, [FN_DID_UPDATE]);
      useAutomaticInvocationWhen(() => ran.push(`first ${name}`), [FIRST_TIME]);
      useAutomaticInvocationWhen(() => ran.push(`pause ${name}`), [APP_WILL_PAUSE]);
      useAutomaticInvocationWhen(() => ran.push(`resume ${name}`), [APP_WILL_RESUME]);
    },
    { initialProps: { name: 'a' } },
  );
  rerender({ name: 'b' });
  rerender({ name: 'b' });
  goThrough('inactive', 'active', 'inactive', 'background', 'active');
  expect(ran).toEqual(['first a', 'update b', 'pause b', 'resume b']);
});

describe('the countdown', () => {
  const start = (format: 'ss' | 'mm:ss', seconds: number, type?: 0 | 1) => {
    jest.useFakeTimers();
    const { result } = renderHook(() => useCountdown(format, type));
    act(() => result.current.handleStart(seconds));
    const read = () => [result.current.timer, result.current.statusCountdown];
    const wait = (ms: number) => act(() => void jest.advanceTimersByTime(ms));
    return { result, read, wait };
  };

  it('goes down by the second, starts anew and stops', () => {
    const { result, read, wait } = start('mm:ss', 120);
    expect(read()).toEqual(['02:00', 'STARTING']);
    wait(1_000);
    expect(read()).toEqual(['01:59', 'STARTING']);
    wait(500);
    act(() => result.current.handleStart(90));
    wait(999);
    expect(read()).toEqual(['01:30', 'STARTING']);
    wait(48_001);
    act(() => result.current.handleTerminate());
    wait(5_000);
    expect(read()).toEqual(['00:41', 'UNAVAILABLE']);
    act(() => result.current.handleStart(2));
    wait(2_000);
    expect(read()).toEqual(['00:00', 'END']);
  });

  it('stands still and goes on, and keeps its beat through a new start where it is to', () => {
    const { result, read, wait } = start('ss', 60, TimerTypeEnum.INTERVAL);
    wait(1_500);
    act(() => result.current.setRunTimer(false));
    wait(5_000);
    expect(read()).toEqual(['59', 'STARTING']);
    act(() => result.current.setRunTimer(true));
    wait(500);
    act(() => result.current.handleStart(30));
    wait(500);
    expect(read()).toEqual(['30', 'STARTING']);
    wait(1_000);
    expect(read()).toEqual(['29', 'STARTING']);
  });

  it('is right at once after the background, where no timer runs', () => {
    const { read, wait } = start('ss', 60);
    goThrough('background');
    jest.setSystemTime(Date.now() + 30_000);
    goThrough('active');
    expect(read()).toEqual(['30', 'STARTING']);
    jest.setSystemTime(Date.now() + 120_000);
    wait(1_000);
    expect(read()).toEqual(['0', 'END']);
  });
});

it('knows how much of the screen the keyboard covers', () => {
  const told = jest.fn();
  const { result } = renderHook(() =>
    useKeyboard(
      ({ endCoordinates }) => told('up', endCoordinates.height),
      () => told('down'),
    ),
  );
  act(() => simulate({ keyboardHeight: 300 }));
  expect(result.current).toEqual({ keyboardVisible: true, keyboardHeight: 300 });
  act(() => simulate({ keyboardHeight: 0 }));
  expect(result.current).toEqual({ keyboardVisible: false, keyboardHeight: keyboard.height() });
  expect(told.mock.calls).toEqual([['up', 300], ['down']]);
});

it('runs the functions that have changed since the last drawing, and no others', () => {
  const [first, second, third] = [jest.fn(), jest.fn(), jest.fn()];
  const { rerender } = renderHook(useLifeCircleEvents, {
    initialProps: { didUpdateEvent: first, didUpdateEvents: [first, second] },
  });
  rerender({ didUpdateEvent: first, didUpdateEvents: [first, third] });
  rerender({ didUpdateEvent: third, didUpdateEvents: [first, third] });
  expect([first, second, third].map(({ mock }) => mock.calls.length)).toEqual([2, 1, 2]);
});

it.each([
  [undefined, ''],
  ['<p>&nbsp;</p><br/>', ''],
  ['<p>One\n two</p><p>Three &amp; &#8364;4 &amp;lt;b&gt;</p>', 'One two\nThree & €4 &lt;b>'],
  ['a<script>alert("<b>1</b>")</script><style>b{}</style><!-- c --> b', 'a b'],
  ['5 < 6 &unknown; &#x110000;<img src=x onerror="run()">', '5 < 6 &unknown; &#x110000;'],
  ['&constructor;', '&constructor;'],
  ['end<script>never closed', 'end'],
])('reads the text of %j', (html, text) => {
  const { result } = renderHook(() => useHTMLHook(html));
  expect(result.current).toMatchObject({ plainText: text, isEmptyContent: !text });
});

it('takes the font tags out of markup, and is not slowed by a broken text', () => {
  const read = (html: string) => renderHook(() => useHTMLHook(html)).result.current;
  expect(read('<FONT color="red">a</FONT >').formattedHTML).toBe('<span>a</span>');
  const before = process.cpuUsage();
  ['<!--', '<a', '<script', '</script'].forEach((part) => read(part.repeat(50_000)));
  expect(process.cpuUsage(before).user).toBeLessThan(1_000_000);
});

it('names the field between city and country', () => {
  expect(useCityAndStateByCountry('BS')).toEqual({
    variant: 'dropdown',
    label: 'Island',
    placeholder: 'Select Island',
    errorMessage: 'Island is required.',
  });
  expect(useCityAndStateByCountry('CA')).toEqual({});
});

it.each([
  ['the first of a pause alone', undefined, ['a', 'd']],
  ['the first, and the newest after the pause', { trailing: true }, ['a', 'c', 'd']],
  ['the newest after the pause alone', { leading: false, trailing: true }, ['c', 'd']],
])('lets through %s', (_, options, expected) => {
  jest.useFakeTimers();
  const ran: string[] = [];
  const { result, rerender } = renderHook(() =>
    useThrottle((name: string) => ran.push(name), 1_000, options),
  );
  const call = result.current;
  ['a', 'b', 'c'].forEach((name) => call(name));
  rerender({});
  expect(result.current).toBe(call);
  jest.advanceTimersByTime(2_200);
  call('d');
  jest.advanceTimersByTime(2_200);
  expect(ran).toEqual(expected);
});

it('tells what a value was at the last drawing', () => {
  const { result, rerender } = renderHook(({ amount }: { amount: number }) => usePrevious(amount), {
    initialProps: { amount: 5 },
  });
  expect(result.current).toBeUndefined();
  rerender({ amount: 7 });
  expect(result.current).toBe(5);
  rerender({ amount: 7 });
  expect(result.current).toBe(7);
});

it('knows how the application is turned within a provider, and stands upright elsewhere', () => {
  const window = Dimensions.get('window');
  const lying = { ...window, width: 900, height: 400 };
  const outside = renderHook(useOrientation);
  const within = renderHook(useOrientation, { wrapper: OrientationProvider });
  expect(within.result.current.isPortrait).toBe(true);
  act(() => Dimensions.set({ window: lying, screen: lying }));
  expect(within.result.current).toMatchObject({ width: 900, height: 400, isLandscape: true });
  expect(outside.result.current).toMatchObject({ isPortrait: true, width: window.width });
  act(() => Dimensions.set({ window, screen: window }));
  expect(within.result.current.orientation).toBe('PORTRAIT');
});

it('has the phone tell how it is held only for those who read it', () => {
  const watch = jest.spyOn(orientation, 'watchPhone');
  const { result, rerender, unmount } = renderHook(
    ({ isRead }: { isRead: boolean }) => {
      const record = useOrientation();
      return isRead ? record.deviceOrientation : record.orientation;
    },
    { initialProps: { isRead: false }, wrapper: OrientationProvider },
  );
  act(() => simulate({ held: 'LANDSCAPE-LEFT' }));
  expect(watch).not.toHaveBeenCalled();
  rerender({ isRead: true });
  act(() => simulate({ held: 'LANDSCAPE-RIGHT' }));
  expect(result.current).toBe('LANDSCAPE-RIGHT');
  expect(watch).toHaveBeenCalledTimes(1);
  unmount();
});

it('lets what never tells that it stands take presses all the same', () => {
  jest.useFakeTimers();
  const { result } = renderHook(() => useTakesPresses(false));
  const isTakenAfter = (time: number) => {
    act(() => jest.advanceTimersByTime(time));
    return result.current;
  };
  expect([isTakenAfter(900), isTakenAfter(100)]).toEqual([false, true]);
});
