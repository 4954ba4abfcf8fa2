import { createRef } from 'react';
import { Text } from 'react-native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { keyboard } from '@/platform/keyboard';
import { simulate } from '@/platform/simulation';
import { pressBack } from '@/platform/back/index.web';
import { noteTouch } from '../hooks/useTakesPresses';
import { formStore } from '../inputs/form/formStore';
import { LayerHost } from '../modal';
import { Sheet, type SheetHandle, type SheetProps } from '.';

// Here it takes its time.
jest.unmock('@/platform/sheet-motion');

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const settle = () => act(() => jest.advanceTimersByTime(500));

function show(...sheets: SheetProps[]) {
  const handles = sheets.map(() => createRef<SheetHandle>());
  render(
    <LayerHost>
      {sheets.map((props, index) => (
        <Sheet key={index} {...props} ref={handles[index]}>
          <Text>{`sheet ${index}`}</Text>
        </Sheet>
      ))}
    </LayerHost>,
  );
  const run = (move: keyof SheetHandle, index: number) => {
    act(() => handles[index]?.current?.[move]());
    settle();
  };
  return { open: (index = 0) => run('open', index), close: (index = 0) => run('close', index) };
}

const back = () => {
  act(() => pressBack());
  settle();
};
const shown = (includeHiddenElements = true) =>
  screen
    .queryAllByText(/^sheet/, { includeHiddenElements })
    .map((text) => text.props.children as string);

it('tells that it has opened, and that it has gone, whatever closed it', () => {
  const calls: string[] = [];
  const { open, close } = show({
    onOpened: () => calls.push('opened'),
    onDismiss: (by) => calls.push(`dismissed by ${by}`),
    onClosed: () => calls.push('closed'),
  });
  expect(shown()).toEqual([]);
  open();
  expect(shown()).toEqual(['sheet 0']);
  close();
  open();
  back();
  expect(shown()).toEqual([]);
  expect(calls).toEqual(['opened', 'closed', 'opened', 'dismissed by back', 'closed']);
});

it('stays when it is opened again on its way out', () => {
  const onClosed = jest.fn();
  const handle = createRef<SheetHandle>();
  render(<Sheet ref={handle} onClosed={onClosed} testID="sheet" />);
  act(() => handle.current?.open());
  settle();
  act(() => handle.current?.close());
  act(() => handle.current?.open());
  settle();
  expect(screen.getByTestId('sheet')).toBeVisible();
  expect(onClosed).not.toHaveBeenCalled();
});

it('leaves one point in view, which covers nothing, where it is always open', () => {
  const { open, close } = show({ isAlwaysOpen: true }, {});
  const edge = () => screen.queryByTestId('sheet_edge', { includeHiddenElements: true });
  expect(edge()).toHaveStyle({ height: 1 });
  open(1);
  expect(shown(false)).toEqual(['sheet 1']);
  close(1);
  open();
  expect([edge(), shown(false)]).toEqual([null, ['sheet 0']]);
  close();
  expect(edge()).toBeOnTheScreen();
});

it('leaves the keyboard alone while it stays closed', () => {
  simulate({ keyboardHeight: 300 });
  const dismiss = jest.spyOn(keyboard, 'dismiss');
  const { open, close } = show({});
  close();
  expect(dismiss).not.toHaveBeenCalled();
  open();
  close();
  expect(dismiss).toHaveBeenCalledTimes(2);
});

it('lowers the keyboard with the first press beside it, and goes with the next', () => {
  const { open } = show({});
  open();
  const pressBeside = () => {
    const backdrop = screen.getByTestId('sheet_backdrop', { includeHiddenElements: true });
    fireEvent(backdrop, 'pressIn');
    fireEvent.press(backdrop);
    settle();
  };
  act(() => simulate({ keyboardHeight: 300 }));
  pressBeside();
  expect(shown()).toEqual(['sheet 0']);
  act(() => simulate({ keyboardHeight: 0 }));
  pressBeside();
  expect(shown()).toEqual([]);
});

function pressGo() {
  simulate({ keyboardHeight: 300 });
  formStore({ initial: { amount: '5' }, onSubmit() {} }, () => {}).onReturn('amount');
  simulate({ keyboardHeight: 0 });
}

it.each([
  ['the keyboard’s "Go"', pressGo],
  ['a touch', noteTouch],
  ['nothing for long', () => void jest.advanceTimersByTime(60_000)],
])('takes no press while it still rises on a slow phone after %s', (_, cause) => {
  const onPress = jest.fn();
  const handle = createRef<SheetHandle>();
  render(
    <Sheet ref={handle} testID="keypad">
      <Text onPress={onPress}>5</Text>
    </Sheet>,
  );
  const pressAfter = (milliseconds: number) => {
    act(() => jest.advanceTimersByTime(milliseconds));
    fireEvent.press(screen.getByText('5'));
    return onPress.mock.calls.length;
  };
  cause();
  act(() => handle.current?.open());
  act(() => jest.advanceTimersByTime(250));
  // It rises once it has been laid out.
  fireEvent(screen.getByTestId('keypad'), 'layout', { nativeEvent: { layout: { height: 400 } } });
  expect([pressAfter(200), pressAfter(100)]).toEqual([0, 1]);
});

it('lets only the uppermost sheet be reached, by the back button too', () => {
  const { open, close } = show({}, {}, { closesOnBack: false });
  [0, 1, 2].forEach(open);
  expect(shown(false)).toEqual(['sheet 2']);
  back();
  expect(shown()).toHaveLength(3);
  close(2);
  back();
  expect(shown()).toEqual(['sheet 0']);
  back();
  expect(shown()).toEqual([]);
});

it('goes when the program closes it under a finger that drags it', () => {
  const handle = createRef<SheetHandle>();
  const onClosed = jest.fn();
  render(<Sheet ref={handle} header={<Text>Terms</Text>} onClosed={onClosed} />);
  const drag = (event: string, pageY: number) =>
    fireEvent(screen.getByText('Terms'), event, { nativeEvent: { pageX: 0, pageY, timestamp: 0 } });
  act(() => handle.current?.open());
  settle();
  drag('startShouldSetResponderCapture', 100);
  drag('responderMove', 150);
  act(() => handle.current?.close());
  drag('responderMove', 160);
  drag('responderRelease', 160);
  settle();
  expect(onClosed).toHaveBeenCalledTimes(1);
});
