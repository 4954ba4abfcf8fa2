import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { headerHeight } from '../frame/Header';
import {
  AlertStatic,
  Toast,
  ToastDurations,
  ToastMessagesContainer,
  ToastMessagesProvider,
  useToasts,
} from '.';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());
/** First the toast's time, then that of its way out. */
function pass(milliseconds: number) {
  act(() => jest.advanceTimersByTime(milliseconds));
  act(() => jest.advanceTimersByTime(200));
}

test('toasts go by themselves, each after its own time', () => {
  render(<ToastMessagesContainer />);
  act(() => {
    Toast.globalToast?.show('Short');
    Toast.globalToast?.show('Long', { duration: ToastDurations.long });
  });
  pass(ToastDurations.short);
  expect(screen.queryByText('Short')).toBeNull();
  expect(screen.getByText('Long')).toBeOnTheScreen();
  pass(ToastDurations.long);
  expect(screen.queryByText('Long')).toBeNull();
});

test('toasts leave the way back free on an iPhone that told its edges only after the start', () => {
  const edges = { top: 0, right: 0, bottom: 0, left: 0 };
  const drawn = (top: number) => (
    <SafeAreaInsetsContext value={{ ...edges, top }}>
      <ToastMessagesContainer />
    </SafeAreaInsetsContext>
  );
  render(drawn(0));
  screen.rerender(drawn(59));
  expect(screen.root).toHaveStyle({ top: 59 + headerHeight });
});

test('closing one tells its caller once, and leaves the others', () => {
  const [onPress, onClose] = [jest.fn(), jest.fn()];
  render(
    <>
      <ToastMessagesContainer />
      <ToastMessagesContainer useModal />
    </>,
  );
  let id: string | undefined;
  act(() => {
    id = Toast.globalToast?.show('Added', { type: 'success', onPress, onClose });
    Toast.globalToast?.show('Other', { renderRightElement: () => null });
  });
  fireEvent.press(screen.getByLabelText('Close'));
  pass(300);
  expect(onPress.mock.calls).toEqual([[id]]);
  expect(onClose).toHaveBeenCalledTimes(1);
  expect(screen.queryByText('Added')).toBeNull();
  expect(screen.getByText('Other')).toBeOnTheScreen();
});

test('a toast that is updated keeps what the update doesn’t name', () => {
  const onClose = jest.fn();
  render(<ToastMessagesContainer />);
  act(() => {
    const id = AlertStatic.show('Sending', { duration: ToastDurations.long, onClose });
    AlertStatic.update(id, 'Sent');
  });
  pass(ToastDurations.short);
  fireEvent.press(screen.getByLabelText('Close'));
  expect(onClose).toHaveBeenCalledTimes(1);
});

test('an alert goes to the modal window’s own toasts when asked, else to the application’s', () => {
  expect(AlertStatic.show('Nobody draws it')).toBe('');
  render(<ToastMessagesContainer useModal />);
  expect(AlertStatic.show('Nobody draws it')).toBe('');
  act(() => void AlertStatic.show('In the window', { type: 'danger' }, true));
  expect(screen.getByText('In the window')).toBeOnTheScreen();
  screen.unmount();
  expect(Toast.toastRef).toBeNull();
});

test('a host shows its toasts as it is set, but for what a toast says itself', () => {
  render(
    <ToastMessagesContainer
      duration={500}
      renderToast={({ message, type }) => <Text>{`${type}: ${message}`}</Text>}
    />,
  );
  act(() => {
    Toast.globalToast?.show('Short', { type: 'success' });
    Toast.globalToast?.show('Long', { type: 'normal', duration: ToastDurations.long });
  });
  expect(screen.getByText('success: Short')).toBeOnTheScreen();
  pass(500);
  expect(screen.queryByText('success: Short')).toBeNull();
  expect(screen.getByText('normal: Long')).toBeOnTheScreen();
});

test('a provider has toasts of its own, which close there', () => {
  const Shower = () => {
    const toasts = useToasts();
    return <Text onPress={() => toasts?.show('Only here')}>Show</Text>;
  };
  render(
    <ToastMessagesProvider>
      <Shower />
    </ToastMessagesProvider>,
  );
  expect(Toast.globalToast).toBeNull();
  fireEvent.press(screen.getByText('Show'));
  fireEvent.press(screen.getByLabelText('Close'));
  pass(300);
  expect(screen.queryByText('Only here')).toBeNull();
});
