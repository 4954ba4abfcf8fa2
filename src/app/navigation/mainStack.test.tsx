import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import type { Outcome } from '@/api';
import { ActionSheet, pinIsAsked, Toast, withPin } from '@/common-ui';
import { NavigationService, TabBarStatus } from '@/core';
import { pressBack } from '@/platform/back/index.web';
import { createStack } from '@/platform/stack';
import { openRoute, renderFrame, renderScreen } from '../../../tests/renderScreen';
import { runSandbox, sandbox } from '../../../tests/sandbox';
import { setUpStore } from '../../../tests/store';
import { BottomTabNavigator } from './BottomTabNavigator';

const Stack = createStack();
const Nothing = () => null;

jest.mock('@/features/transactions/TransactionHistoryScreen', () => () => {
  throw new Error('A fault');
});

runSandbox();

async function enter(pin: string) {
  for (const digit of pin)
    await act(async () => {
      fireEvent.press(screen.getByTestId(`pin_drawer_keyboard_numeric_${digit}`));
    });
}

it('holds the member until the payment has ended, whatever would lead away', async () => {
  setUpStore();
  await sandbox.signIn();
  await renderScreen('securityScreen');
  const tell = jest.spyOn(Toast.globalToast!, 'show');
  jest.spyOn(Toast.globalToast!, 'isOpen').mockReturnValue(false);

  let answer = (_: Outcome<string>) => undefined as void;
  const payment = new Promise<Outcome<string>>((resolve) => (answer = resolve));
  await act(async () => {
    // The screen leads on in the same moment in which it hears how the payment ended.
    void withPin(() => payment).then(() => NavigationService.replace('aboutScreen'));
  });
  await enter('1234');
  await act(async () => pressBack());
  await waitFor(() => expect(screen.queryByTestId('pin_drawer')).not.toBeOnTheScreen());

  const ways = [
    pressBack,
    () => NavigationService.goBack(),
    () => NavigationService.popToTopStack(),
    () => NavigationService.replace('aboutScreen'),
    () => fireEvent.press(screen.getByTestId('payment_hold')),
  ];
  for (const leave of ways) {
    tell.mockClear();
    await act(async () => void leave());
    expect([openRoute(), tell.mock.calls.length]).toEqual(['securityScreen', 1]);
  }
  await act(async () => answer({ kind: 'accepted', result: 'receipt' }));
  expect(openRoute()).toBe('aboutScreen');
  expect(screen.queryByTestId('payment_hold')).toBeNull();
  await act(async () => pressBack());
  expect(openRoute()).toBe('bottomTabNavigator');
});

it('a screen that comes in place of the one that asked for the PIN closes the drawer', async () => {
  setUpStore();
  await renderScreen('securityScreen');
  const pay = jest.fn();
  const opening: { end?: unknown } = {};
  await act(async () => void withPin(pay).then((end) => (opening.end = end)));
  await enter('12');
  await act(async () => NavigationService.push('aboutScreen'));
  expect(opening.end).toEqual({ kind: 'closed' });
  expect(pay).not.toHaveBeenCalled();
  await waitFor(() => expect(screen.queryByTestId('pin_drawer')).not.toBeOnTheScreen());
});

it('lets the member leave a screen that can’t be drawn', async () => {
  setUpStore();
  jest.spyOn(console, 'error').mockImplementation();
  await renderScreen('transactionHistoryScreen');
  fireEvent.press(screen.getByRole('button', { name: 'Back' }));
  expect(openRoute()).toBe('bottomTabNavigator');
});

it('leaves the next window what it needs when the old one ends after it has begun', async () => {
  setUpStore();
  await sandbox.signIn();
  const home = () => waitFor(() => expect(openRoute()).toBe('bottomTabNavigator'));
  const { unmount } = renderFrame();
  await home();
  renderFrame();
  await home();
  await act(async () => void withPin(jest.fn()));
  unmount();

  expect(pinIsAsked.get()).toBe(true);
  await act(async () => pressBack());
  await act(async () => ActionSheet.show?.({ actions: [{ title: 'Call' }] }));
  expect(screen.getByText('Call')).toBeOnTheScreen();
  await act(async () => NavigationService.push('aboutScreen'));
  expect(openRoute()).toBe('aboutScreen');
});

it('keeps a tab of old data for the member who comes back to it from a screen, not from another tab', async () => {
  setUpStore();
  await sandbox.signIn();
  const status = TabBarStatus.released;
  const tabs = [
    { key: 'wallet', name: 'WalletTab', status, layouts: [] },
    { key: 'more', name: 'MoreTab', status, layouts: [] },
  ];
  renderFrame(
    <Stack.Navigator>
      <Stack.Screen name="bottomTabNavigator">
        {() => <BottomTabNavigator navBars={tabs} />}
      </Stack.Screen>
      <Stack.Screen name="aboutScreen" component={Nothing} />
    </Stack.Navigator>,
  );
  const more = () => screen.queryByTestId('more-screen', { includeHiddenElements: true });
  await waitFor(() => expect(openRoute()).toBe('WalletTab'));
  fireEvent.press(screen.getByTestId('bottom_tab_more'));
  await waitFor(() => expect(more()).not.toBeNull());
  await act(async () => NavigationService.push('aboutScreen'));
  expect(openRoute()).toBe('aboutScreen');
  expect(more()).not.toBeNull();
  await act(async () => pressBack());
  fireEvent.press(screen.getByTestId('bottom_tab_wallet'));
  expect(more()).toBeNull();
});
