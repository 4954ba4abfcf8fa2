import { inspect } from 'node:util';
import {
  act,
  fireEvent,
  render,
  screen,
  waitForElementToBeRemoved,
} from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { moneyInMotion, NoAnswer, type Outcome } from '@/api';
import { logger, logoutAction } from '@/core';
import { backButton, pressBack } from '@/platform/back/index.web';
import { connect, popups, setUpStore } from '../../../tests/store';
import { enterPin, PinDrawer, withPin } from '.';

type Check = Outcome<boolean>;
const right: Check = { kind: 'accepted', result: true };
const checkPin = jest.fn<Promise<Check>, [{ pin: string }]>();
const operation = jest.fn<Promise<Outcome<string>>, [string]>();

let store: ReturnType<typeof setUpStore>;
beforeEach(() => {
  store = setUpStore();
  checkPin.mockReset().mockResolvedValue(right);
  operation.mockReset().mockResolvedValue({ kind: 'accepted', result: 'receipt' });
  render(
    <Provider store={store}>
      <PinDrawer checkPin={checkPin} />
    </Provider>,
  );
});

const refused = (statusCode: string): Outcome<never> => ({
  kind: 'refused',
  failure: { statusCode, message: 'The wallet is locked.' },
});
async function enter(pin: string) {
  for (const digit of pin)
    await act(async () => {
      fireEvent.press(screen.getByTestId(`pin_drawer_keyboard_numeric_${digit}`));
    });
}
/** Opens the drawer; `end` is how it ended, once it has. */
async function open<End>(start: () => Promise<End>) {
  const opening: { end?: End } = {};
  await act(async () => void start().then((end) => (opening.end = end)));
  return opening;
}
const expectGone = () => waitForElementToBeRemoved(() => screen.queryByTestId('pin_drawer'));

test.each(['1011006', 'invalid_wallet_pin', 'invalid_pin'])(
  'a PIN refused with %s can be entered again',
  async (code) => {
    operation.mockResolvedValueOnce(refused(code));
    const opening = await open(() => withPin(operation));
    await enter('0000');
    expect(screen.getByText('PIN is invalid.')).toBeOnTheScreen();
    await enter('1');
    expect(screen.queryByText('PIN is invalid.')).toBeNull();
    await enter('234');
    expect(operation.mock.calls).toEqual([['0000'], ['1234']]);
    expect(opening.end).toEqual({ kind: 'accepted', result: 'receipt' });
    expect(popups.shown).toEqual([]);
    await expectGone();
  },
);

test('the screen holds nobody any more when the outcome comes', async () => {
  const isHeld = await open(async () => {
    await withPin(operation);
    return moneyInMotion.isRunning();
  });
  await enter('1234');
  expect(isHeld.end).toBe(false);
});

test('keys pressed in the same moment as the last digit start nothing more', async () => {
  await open(() => withPin(operation));
  await act(async () => {
    for (const key of ['1', '2', '3', '4', 'delete', '5'])
      fireEvent.press(screen.getByTestId(`pin_drawer_keyboard_numeric_${key}`));
  });
  expect(operation.mock.calls).toEqual([['1234']]);
});

test('a last digit that comes while the drawer slides away starts nothing', async () => {
  const opening = await open(() => withPin(operation));
  await enter('123');
  const last = screen.getByTestId('pin_drawer_keyboard_numeric_4');
  const thumbs = [{ identifier: 1, pageX: 0, pageY: 0 }];
  const nativeEvent = { targetTouches: thumbs, changedTouches: thumbs };
  // One thumb is still on it when the other closes the drawer.
  await act(async () => void fireEvent(last, 'touchStart', { nativeEvent }));
  await act(async () => void fireEvent.press(screen.getByTestId('pin_drawer_close_button')));
  await act(async () => void fireEvent(last, 'touchEnd', { nativeEvent }));
  expect(opening.end).toEqual({ kind: 'closed' });
  expect(operation).not.toHaveBeenCalled();
  await expectGone();
});

test('a Back for the drawer leaves nothing that the PIN has led to', async () => {
  const leave = jest.fn(() => true);
  backButton.setDefault(leave);
  await open(() => withPin(operation));
  await enter('1234');
  act(pressBack);
  expect(leave).not.toHaveBeenCalled();
  await expectGone();
  act(pressBack);
  expect(leave).toHaveBeenCalledTimes(1);
});

test('any other failure closes the drawer and is told once', async () => {
  operation.mockResolvedValue(refused('wallet_pin_locked'));
  const opening = await open(() => withPin(operation, { useServerMessage: true }));
  await enter('1234');
  expect(opening.end).toMatchObject({ kind: 'refused' });
  expect(popups.shown).toMatchObject([{ message: expect.stringMatching(/PIN too many times/) }]);
  await expectGone();
});

test.each<[string, string, Outcome<string> | undefined]>([
  ['Payment Failed', 'nothing was sent', undefined],
  ['Payment Failed', 'a refusal', refused('not_enough_money')],
  ['Payment Not Confirmed', 'a payment', { kind: 'accepted', result: 'receipt' }],
])('says "%s" for a fault of ours after %s', async (title, _, payment) => {
  operation.mockImplementation(async () => {
    if (payment) await moneyInMotion.move(async () => payment);
    throw new TypeError('A fault of ours');
  });
  const opening = await open(() => withPin(operation, { isPaymentFlow: true }));
  await enter('1234');
  expect(opening.end).toMatchObject({ kind: payment?.kind === 'accepted' ? 'unknown' : 'refused' });
  expect(popups.shown).toMatchObject([{ title }]);
  await expectGone();
});

test('a check comes first where it is asked for, and its failure is no wrong PIN', async () => {
  checkPin.mockResolvedValueOnce({ kind: 'accepted', result: false });
  checkPin.mockResolvedValueOnce(refused('invalid_pin'));
  const first = await open(enterPin);
  for (const wrong of ['0000', '1111']) {
    await enter(wrong);
    expect(screen.getByText('PIN is invalid.')).toBeOnTheScreen();
  }
  await enter('1234');
  expect(first.end).toBe('1234');

  checkPin.mockResolvedValueOnce({ kind: 'unknown', failure: new NoAnswer() });
  const unanswered = await open(() => withPin(operation, { isCheckedFirst: true }));
  await enter('1234');
  expect(unanswered.end).toMatchObject({ kind: 'refused' });
  await expectGone();
  popups.shown = [];

  checkPin.mockResolvedValueOnce(refused('wallet_pin_locked'));
  const second = await open(() => withPin(operation, { isCheckedFirst: true }));
  await enter('1234');
  expect(second.end).toMatchObject({ kind: 'refused' });
  expect(operation).not.toHaveBeenCalled();
  expect(popups.shown).toMatchObject([{ message: expect.stringMatching(/PIN too many times/) }]);
});

test.each([
  ['the back button', pressBack],
  ['the end of the session', () => store.dispatch(logoutAction())],
  ['another opening', () => void withPin(operation)],
  ['its removal', () => screen.unmount()],
])('%s closes the drawer, and its caller hears of it', async (_, close) => {
  let answer = (_check: Check) => undefined as void;
  checkPin.mockReturnValueOnce(new Promise((resolve) => (answer = resolve)));
  const opening = await open(() => withPin(operation, { isCheckedFirst: true }));
  await enter('1234');
  await act(async () => void close());
  expect(opening.end).toEqual({ kind: 'closed' });
  expect(moneyInMotion.isRunning()).toBe(false);
  await act(async () => answer(right));
  expect(operation).not.toHaveBeenCalled();
});

test('without a connection nothing is sent, and the drawer says why', async () => {
  await open(() => withPin(operation));
  connect(false);
  await enter('1234');
  expect(operation).not.toHaveBeenCalled();
  expect(screen.getByTestId('pin_drawer_validation_message')).toHaveTextContent(
    /^Your internet connection is unstable/,
  );
});

test('the PIN stays out of the state and the log', async () => {
  const log = jest.spyOn(console, 'log').mockImplementation(() => undefined);
  const dispatch = jest.spyOn(store, 'dispatch');
  Object.assign(logger, { silent: false });
  operation.mockResolvedValueOnce(refused('other'));
  await open(() => withPin(operation, { isCheckedFirst: true }));
  await enter('9731');
  logger.silence();
  const seen = [log.mock.calls, dispatch.mock.calls, store.getState()];
  expect(operation).toHaveBeenCalledWith('9731');
  expect(inspect(seen, { depth: 9 })).not.toContain('9731');
});
