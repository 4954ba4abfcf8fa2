import { renderHook, waitFor } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { AppService, isConnectedSelector } from '@/core';
import * as deviceInfo from '@/platform/device-info';
import { simulate } from '@/platform/simulation';
import { runSandbox } from '../../../tests/sandbox';
import { appStore } from '../store';
import { useAppStartup } from './useAppStartup';

runSandbox();

const online = { type: 'wifi', isConnected: true, isInternetReachable: true };
const offline = { type: 'none', isConnected: false, isInternetReachable: false };
const wrapper = ({ children }: PropsWithChildren) => (
  <Provider store={appStore}>{children}</Provider>
);

it('knows the connection of now, whatever a slow device tells of the start', async () => {
  const facts = await deviceInfo.readDevice();
  const answers: (() => void)[] = [];
  jest
    .spyOn(deviceInfo, 'readDevice')
    .mockReturnValue(new Promise((resolve) => answers.push(() => resolve(facts))));
  simulate({ network: online });
  const { result } = renderHook(useAppStartup, { wrapper });
  await waitFor(() => expect(result.current).toBe('READY'), { timeout: 10_000 });

  const isConnected = () => isConnectedSelector(appStore.getState());
  simulate({ network: offline });
  await waitFor(() => expect(isConnected()).toBe(false));
  answers.forEach((answer) => answer());
  await waitFor(() => expect(AppService.instance.deviceInfo).toBeDefined());
  simulate({ network: online });
  await waitFor(() => expect(isConnected()).toBe(true));
});
