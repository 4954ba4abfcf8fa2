import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import {
  AppConfigurationActions,
  appEvents,
  defaultModuleConfiguration,
  EventKeys,
  navigationRootRef,
  NavigationService,
} from '@/core';
import { openRoute, renderFrame } from '../../../tests/renderScreen';
import { runSandbox, sandbox } from '../../../tests/sandbox';
import { setUpStore } from '../../../tests/store';

runSandbox();

async function openTab(title: string) {
  const configs = defaultModuleConfiguration;
  setUpStore().dispatch(AppConfigurationActions.setAppModuleConfiguration({ configs }));
  await sandbox.signIn();
  renderFrame();
  await waitFor(() => expect(openRoute()).toBe('HomeTab'));
  await act(async () => NavigationService.navigate('WalletTab'));
  await press(await screen.findByRole('tab', { name: title }));
}
const params = () => navigationRootRef.current?.getCurrentRoute()?.params;
const press = (element: Parameters<typeof fireEvent.press>[0]) =>
  act(async () => void fireEvent.press(element));

it('a coupon is used at its merchant, and gone from the list when the member comes back', async () => {
  await openTab('Coupons');
  const [use] = await screen.findAllByText('Use');
  await press(use!);
  expect(openRoute()).toBe('storeDetailScreen');
  expect(params()).toMatchObject({ fkUser: 2001, idPlims: 9001, latitude: 25.06 });

  await sandbox.change({ operation: 'getWalletCouponList', answer: { result: [] } });
  await act(async () => NavigationService.goBack());
  await screen.findByText('No coupon found');
});

it('a gift card opens without a word of its codes among the parameters', async () => {
  await openTab('Gift Cards');
  const [balance] = await screen.findAllByText('BSD 25.00');
  await press(balance!);
  expect(openRoute()).toBe('giftCardDetailScreen');
  expect(JSON.stringify(params() ?? {})).not.toMatch(/GC-|Pin|redemption/);
});

it.each([
  ['a merchant has redeemed one', 'giftCardDetailListFetching'],
  ['the member comes back, or money has moved', 'getCardList'],
] as const)('gift cards are asked for anew once %s', async (_when, event) => {
  await openTab('Gift Cards');
  await screen.findAllByText('BSD 25.00');
  await sandbox.change({
    operation: 'getWalletDisplayByReceiverUserId',
    answer: { result: { transDisplay: [{ name: 'Nearly spent', cert_value: '0.5' }] } },
  });
  act(() => appEvents.emit(EventKeys[event]));
  await screen.findByText('Nearly spent');
  await waitFor(() => expect(screen.queryAllByText('BSD 25.00')).toHaveLength(0));
});

it('a ticket opens by its number, and who comes back hears that the tickets can’t be told anew', async () => {
  await openTab('Tickets');
  await press(await screen.findByText('Junkanoo Night'));
  expect(openRoute()).toBe('ticketDetailScreen');
  expect(params()).toMatchObject({ id: '1' });

  await sandbox.change({ operation: 'loadTicketList', status: 500 });
  await act(async () => NavigationService.goBack());
  await screen.findByTestId('popup_options_message');
  expect(screen.getByText('Junkanoo Night')).toBeOnTheScreen();
});
