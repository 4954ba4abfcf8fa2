import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import type { Outcome } from '@/api';
import { LayerHost } from '@/common-ui/modal/Layer';
import { withPin } from '@/common-ui/pin-drawer';
import { Toast, type ToastHost } from '@/common-ui/toast';
import { navigationRootRef, NavigationService, ScreenName } from '@/core';
import { pressBack } from '@/platform/back/index.web';
import { runSandbox, sandbox } from '../../../tests/sandbox';
import { setUpStore } from '../../../tests/store';
import { Navigation } from '../frame/Navigation';

runSandbox();

const { securityScreen, aboutScreen } = ScreenName;
const current = () => navigationRootRef.current?.getCurrentRoute()?.name;

it('holds the member until the payment has ended, whatever would lead away', async () => {
  const tell = jest.fn();
  Toast.globalToast = { show: tell, isOpen: () => false } as unknown as ToastHost;
  const store = setUpStore();
  await sandbox.signIn();
  render(
    <Provider store={store}>
      <LayerHost>
        <Navigation />
      </LayerHost>
    </Provider>,
  );
  await waitFor(() => expect(current()).toBe(ScreenName.bottomTabNavigator), { timeout: 10_000 });
  await act(async () => NavigationService.navigate('securityScreen'));

  let answer = (_: Outcome<string>) => undefined as void;
  const payment = new Promise<Outcome<string>>((resolve) => (answer = resolve));
  await act(async () => {
    // The screen leads on in the same moment in which it hears how the payment ended.
    void withPin(() => payment).then(() => NavigationService.replace('aboutScreen'));
  });
  for (const digit of '1234')
    await act(async () => {
      fireEvent.press(screen.getByTestId(`pin_drawer_keyboard_numeric_${digit}`));
    });
  await act(async () => pressBack());
  await act(() => new Promise((resolve) => setTimeout(resolve, 500)));
  expect(screen.queryByTestId('pin_drawer')).toBeNull();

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
    expect([current(), tell.mock.calls.length]).toEqual([securityScreen, 1]);
  }
  await act(async () => answer({ kind: 'accepted', result: 'receipt' }));
  expect(current()).toBe(aboutScreen);
  expect(screen.queryByTestId('payment_hold')).toBeNull();
  await act(async () => pressBack());
  expect(current()).toBe(ScreenName.bottomTabNavigator);
});
