import { waitFor } from '@testing-library/react-native';
import { appEvents, ApplicationActions, EventKeys } from '@/core';
import { getCardListState, getDefaultVelmoCardState } from '@/domain/cards/paymentSlice';
import { paymentShortcutSelectors } from '@/domain/points/balanceSlice';
import { runSandbox, sandbox } from '../../../tests/sandbox';
import { connect, setUpStore, storeNow } from '../../../tests/store';
import { keepMoneyFresh } from './keepMoneyFresh';

runSandbox();
keepMoneyFresh();

const told = () => {
  const root = storeNow().getState();
  return [
    getCardListState(root)[0]?.balance,
    getDefaultVelmoCardState(root)?.balance,
    paymentShortcutSelectors.getBalanceShortcut(root).balance,
  ];
};

it('knows after a payment what is left, and asks once however often it is told', async () => {
  setUpStore();
  await sandbox.signIn();
  await sandbox.changeMember({ email: 'ann@example.com', balance: 5_000 });
  appEvents.emit(EventKeys.getCardList);
  appEvents.emit(EventKeys.walletScreenRefresh);
  appEvents.emit(EventKeys.cardAdded);
  await waitFor(() => expect(told()).toEqual([50, 50, 50]));
  expect(await sandbox.requests('getWalletCards')).toHaveLength(1);
});

it('asks when the member comes back from another application, whatever was heard meanwhile', async () => {
  setUpStore();
  await sandbox.signIn();
  const turn = (appState: 'active' | 'background') =>
    storeNow().dispatch(ApplicationActions.setAppState({ appState }));
  jest.useFakeTimers({ doNotFake: ['setImmediate', 'nextTick', 'queueMicrotask'] });
  turn('background');
  appEvents.emit(EventKeys.walletScreenRefresh);
  jest.advanceTimersByTime(1_000);
  expect(await sandbox.requests('getWalletCards')).toEqual([]);
  turn('active');
  jest.advanceTimersByTime(1_000);
  jest.useRealTimers();
  await waitFor(() => expect(told()[0]).toBeGreaterThan(0));
  expect(await sandbox.requests('getWalletCards')).toHaveLength(1);
});

it('asks again once there is a connection, where a payment was left in doubt without one', async () => {
  setUpStore();
  await sandbox.signIn();
  connect(false);
  jest.useFakeTimers();
  appEvents.emit(EventKeys.moneyUnconfirmed);
  await jest.runAllTimersAsync();
  jest.useRealTimers();
  connect(true);
  storeNow().dispatch(ApplicationActions.setConnected({ isConnected: true }));
  await waitFor(() => expect(told()[2]).toBeGreaterThan(0));
});

it('asks again when a server that was still at work on a payment in doubt may be done', async () => {
  setUpStore();
  await sandbox.signIn();
  jest.useFakeTimers({ doNotFake: ['setImmediate', 'nextTick', 'queueMicrotask'] });
  const until = async (isSo: () => boolean) => {
    while (!isSo()) await new Promise(setImmediate);
  };
  appEvents.emit(EventKeys.moneyUnconfirmed);
  jest.advanceTimersByTime(1_000);
  await until(() => told().every(Boolean));
  await sandbox.changeMember({ email: 'ann@example.com', balance: 5_000 });
  expect(told()).not.toContain(50);
  jest.advanceTimersByTime(5_000);
  await until(() => told().every((balance) => balance === 50));
  jest.useRealTimers();
});
