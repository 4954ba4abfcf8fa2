import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { GlobalPopupID, PopupManager, type PopupOptions } from '@/core';
import { pressBack } from '@/platform/back/index.web';
import { PopupProvider } from '.';

let startsAt = Date.now();
beforeEach(() => {
  // Long after the touches of the test before.
  jest.useFakeTimers({ now: (startsAt += 60_000) });
  render(<PopupProvider popupId={GlobalPopupID} />);
});
afterEach(() => jest.useRealTimers());

const show = (options: PopupOptions) => act(() => PopupManager.instance?.show(options));
const pass = (milliseconds: number) => act(() => jest.advanceTimersByTime(milliseconds));
const press = (testID: 'popup_confirm' | 'popup_cancel') =>
  fireEvent.press(screen.getByTestId(`${testID}_button`));

test('a new popup takes the place of the open one, whose caller hears of it once', () => {
  const [onPress, onGone] = [jest.fn(), jest.fn()];
  show({ title: 'First', confirmButton: { onPress }, onGone });
  show({ title: 'Second' });
  expect(screen.queryByText('First')).toBeNull();
  press('popup_confirm');
  pass(300);
  expect(screen.queryByText('Second')).toBeNull();
  expect(onPress).not.toHaveBeenCalled();
  expect(onGone).toHaveBeenCalledTimes(1);
});

test('one that is to be read stays, and the newest of the others follows it', () => {
  const [onRead, onFirstGone, onLastGone] = [jest.fn(), jest.fn(), jest.fn()];
  show({ title: 'Not confirmed', isToBeRead: true, onGone: onRead });
  show({ title: 'First', onGone: onFirstGone });
  show({ title: 'Last', onGone: onLastGone });
  expect(onFirstGone).toHaveBeenCalledTimes(1);
  expect(onRead).not.toHaveBeenCalled();
  expect(screen.getByText('Not confirmed')).toBeOnTheScreen();
  press('popup_confirm');
  expect(onRead).toHaveBeenCalledTimes(1);
  pass(1000);
  expect(screen.getByText('Last')).toBeOnTheScreen();
  press('popup_confirm');
  pass(300);
  expect(screen.queryByText('Last')).toBeNull();
  expect(onLastGone).toHaveBeenCalledTimes(1);
});

test('no Back that was meant for the screen below closes what is to be read', () => {
  show({ title: 'Not confirmed', isToBeRead: true, cancelButton: {} });
  act(pressBack);
  pass(1_000);
  expect(screen.getByText('Not confirmed')).toBeOnTheScreen();
  act(pressBack);
  pass(300);
  expect(screen.queryByText('Not confirmed')).toBeNull();
});

test('none is left to the next member, not even one that is to be read', () => {
  show({ title: 'Not confirmed', isToBeRead: true });
  show({ title: 'No connection' });
  act(() => PopupManager.instance?.clear());
  pass(300);
  expect(screen.queryByText(/Not confirmed|No connection/)).toBeNull();
});

test('what a button shows stays: the press closes only its own popup', () => {
  show({ title: 'Sure?', confirmButton: { onPress: () => show({ title: 'It failed' }) } });
  press('popup_confirm');
  pass(300);
  expect(screen.getByText('It failed')).toBeOnTheScreen();
});

test.each([
  ['', 0],
  [', however slowly a phone draws it', 1_000],
])(
  'the second tap of a double tap presses nothing in what the first one brought%s',
  (_, drawing) => {
    const tap = () => {
      fireEvent(screen.getByTestId('popup_confirm_button'), 'startShouldSetResponderCapture');
      press('popup_confirm');
    };
    const onPress = () => {
      jest.setSystemTime(Date.now() + drawing);
      show({ title: 'It failed' });
    };
    show({ title: 'Sure?', confirmButton: { onPress } });
    tap();
    tap();
    pass(1000);
    expect(screen.getByText('It failed')).toBeOnTheScreen();
    tap();
    pass(300);
    expect(screen.queryByText('It failed')).toBeNull();
  },
);

test('a popup that comes while another fades out stays', () => {
  const onGone = jest.fn();
  show({ title: 'Old', onGone });
  act(() => PopupManager.instance?.hide());
  pass(100);
  show({ title: 'New' });
  pass(1000);
  expect(screen.getByText('New')).toBeOnTheScreen();
  expect(onGone).toHaveBeenCalledTimes(1);
});

test('a toast goes by itself, and takes no other popup with it', () => {
  show({ mode: 'toast', message: 'Copied' });
  pass(1300);
  expect(screen.queryByText('Copied')).toBeNull();
  show({ mode: 'toast', message: 'Copied' });
  pass(500);
  show({ title: 'Stays' });
  pass(1300);
  expect(screen.getByText('Stays')).toBeOnTheScreen();
});

test('long work locks both buttons until the popup is hidden', () => {
  const onPress = jest.fn();
  const loading = { onPress, loading: true, isPreventModal: true };
  show({ title: 'Sign out?', confirmButton: loading, cancelButton: {} });
  press('popup_confirm');
  press('popup_confirm');
  press('popup_cancel');
  pass(1000);
  expect(onPress).toHaveBeenCalledTimes(1);
  act(() => PopupManager.instance?.hide());
  pass(300);
  expect(screen.queryByText('Sign out?')).toBeNull();
});

test('a button on its way out is deaf', () => {
  const onPress = jest.fn();
  show({ title: 'Pay?', confirmButton: { onPress } });
  press('popup_confirm');
  press('popup_confirm');
  expect(onPress).toHaveBeenCalledTimes(1);
});

test('the reminder hands over whether it was ticked, and always leaves a way out', () => {
  const onPress = jest.fn();
  show({ showButtonReminder: true, confirmButton: { text: '', onPress } });
  expect(screen.getByText('Cancel')).toBeOnTheScreen();
  expect(screen.getByText('OK')).toBeOnTheScreen();
  fireEvent.press(screen.getByRole('checkbox'));
  press('popup_confirm');
  expect(onPress).toHaveBeenCalledWith(true);
});

const onPress = jest.fn();
test.each<[string, PopupOptions, isPressed: boolean]>([
  ['Cancel', { cancelButton: { onPress }, confirmButton: {} }, true],
  ['the only button', { confirmButton: { onPress } }, true],
  ['what it is told to', { onBack: onPress, cancelButton: {} }, true],
  ['nothing, where no way leads out', { confirmButton: { onPress, isPreventModal: true } }, false],
])('the back button presses %s', (_, options, isPressed) => {
  onPress.mockClear();
  show({ title: 'Pay?', ...options });
  act(pressBack);
  act(pressBack);
  pass(1000);
  expect(onPress).toHaveBeenCalledTimes(isPressed ? 1 : 0);
  expect(screen.queryAllByText('Pay?')).toHaveLength(isPressed ? 0 : 1);
});

test('a host that is gone says that it shows nothing', () => {
  const onGone = jest.fn();
  show({ title: 'Open', onGone });
  screen.unmount();
  expect(PopupManager.instance?.show({ title: 'Lost' })).toBeFalsy();
  expect(onGone).toHaveBeenCalledTimes(1);
});
