import { renderHook, waitFor } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { answers, noteAsPaid } from '@/api';
import {
  appEvents,
  AppService,
  authSelectors,
  CountryCodeActions,
  EventKeys,
  getKycIdentificationProviderCode,
  isConnectedSelector,
  PopupManager,
  setProfileAction,
} from '@/core';
import * as deviceInfo from '@/platform/device-info';
import { push } from '@/platform/push';
import { simulate } from '@/platform/simulation';
import { runSandbox, sandbox } from '../../../tests/sandbox';
import { popups } from '../../../tests/store';
import { appStore } from '../store';
import { getAppStartupStatus } from './startupSlice';
import { useAppStartup } from './useAppStartup';

runSandbox();

const online = { type: 'wifi', isConnected: true, isInternetReachable: true };
const offline = { type: 'none', isConnected: false, isInternetReachable: false };
const wrapper = ({ children }: PropsWithChildren) => (
  <Provider store={appStore}>{children}</Provider>
);

async function start() {
  const { result, unmount } = renderHook(useAppStartup, { wrapper });
  await waitFor(() => expect(result.current).toBe('READY'));
  return unmount;
}
const settled = () => new Promise(setImmediate);
const hearPresses = jest.spyOn(push, 'onPress');

const isLoggedIn = () => authSelectors.isLoggedIn(appStore.getState());

function letSessionRunOut() {
  const profile = authSelectors.getProfile(appStore.getState());
  appStore.dispatch(setProfileAction({ ...profile, loginInformation: { expireTime: 1 } }));
}

it('draws nothing of a session that ran out while the program had no window yet', async () => {
  await sandbox.signIn();
  letSessionRunOut();
  const wasLoggedIn: boolean[] = [];
  const stop = appStore.subscribe(() => {
    if (getAppStartupStatus(appStore.getState()) !== 'MOUNT') wasLoggedIn.push(isLoggedIn());
  });
  (await start())();
  stop();
  expect(wasLoggedIn).not.toContain(true);
});

it('goes on in a new window, hears each message once, and ends a session that ran out meanwhile', async () => {
  const close = await start();
  await sandbox.signIn();
  simulate({ appState: 'background' });
  close();
  letSessionRunOut();
  simulate({ appState: 'active' });
  expect(isLoggedIn()).toBe(true);

  await start();
  await waitFor(() => expect(isLoggedIn()).toBe(false));
  await settled();
  expect(hearPresses).toHaveBeenCalledTimes(1);
});

it('tells once more in a new window what was being read in the one before', async () => {
  const close = await start();
  await sandbox.signIn();
  noteAsPaid('Harbour Coffee');
  close();
  PopupManager.instance = popups;
  await start();
  expect(popups.open?.message).toMatch(/^Your payment of .+ went through/);
});

it('knows the connection of now, whatever a slow device tells of the start', async () => {
  const facts = await deviceInfo.readDevice();
  const answers: (() => void)[] = [];
  jest
    .spyOn(deviceInfo, 'readDevice')
    .mockReturnValue(new Promise((resolve) => answers.push(() => resolve(facts))));
  simulate({ network: online });
  await start();

  const isConnected = () => isConnectedSelector(appStore.getState());
  simulate({ network: offline });
  await waitFor(() => expect(isConnected()).toBe(false));
  answers.forEach((answer) => answer());
  await waitFor(() => expect(AppService.instance.deviceInfo).toBeDefined());
  simulate({ network: online });
  await waitFor(() => expect(isConnected()).toBe(true));
});

it('asks for what waits for a member, and for the countries that are missing', async () => {
  await start();
  appStore.dispatch(CountryCodeActions.setCountryCode({ listCountryCode: [] }));
  await sandbox.changeMember({
    email: 'ann@example.com',
    unreadNotifications: 4,
    unreadRewards: 2,
  });
  await sandbox.signIn();
  // The sandbox paints the member's portrait first.
  await waitFor(() => {
    const { appCounterReducer, appConfigurationReducer, countryCodeReducer } = appStore.getState();
    expect(appCounterReducer.notificationUnread).toBe(4);
    expect(appConfigurationReducer.myRewardInfo?.unread).toBe(2);
    expect(countryCodeReducer.listCountryCode).not.toEqual([]);
  });
});

it('knows who verifies a member since the sign-in, and asks anew when told to', async () => {
  const verifiedBy = (providerCode: string) => {
    const answer = { result: { method: 'EXTERNAL', providerCode } };
    return sandbox.change({ operation: 'getKycIdentificationMethod', answer });
  };
  const provider = () => getKycIdentificationProviderCode(appStore.getState());
  await start();
  await verifiedBy('KYC001');
  await sandbox.signIn();
  await waitFor(() => expect(provider()).toBe('KYC001'));

  answers.outdate();
  appEvents.emit(EventKeys.getKYCMethod);
  await waitFor(() => expect(provider()).toBe('KYC002'));
});

it('lets a member who has signed in report a position', async () => {
  await start();
  await sandbox.signIn();
  AppService.instance.updateUserLocation({ latitude: 25.07, longitude: -77.34 });
  await waitFor(async () => {
    const [report] = await sandbox.requests('setMyLocationGPSCityName');
    expect(report?.variables).toMatchObject({
      input: { latitude: '25.07', longitude: '-77.34', gps: 1, fkUser: 1001 },
    });
  });
});
