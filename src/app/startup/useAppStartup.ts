import { useEffect, useLayoutEffect } from 'react';
import { useSelector } from 'react-redux';
import {
  appEvents,
  ApplicationActions,
  AppService,
  authSelectors,
  EventKeys,
  isSessionExpired,
  setAutoRequestBiometricOnExpiredSession,
  store,
} from '@/core';
import { withHandleSessionTimeOut } from '@/api';
import { appLifecycle, type AppState } from '@/platform/app-lifecycle';
import { network, type NetworkState } from '@/platform/network';
import { hideSplash } from '@/platform/splash';
import type { RootState } from '../state';
import { isRestored } from '../store';
import { startLanguage } from './language';
import { AppStartupAction, getAppStartupStatus, type StartupStatus } from './startupSlice';
import { runAll } from './startupSteps';

function isOnline({ type, isConnected, isInternetReachable }: NetworkState): boolean {
  const service = AppService.instance;
  if (!service.isFirstChecked) {
    service.setFirstChecked();
    return !!isConnected && isInternetReachable !== false;
  }
  const isOffline = type === 'none' || type === 'unknown';
  return !isOffline && !(isInternetReachable !== null && !isConnected);
}

function onConnectionChange(next: NetworkState) {
  const known = AppService.instance.netInfo;
  const isSame =
    known?.type === next.type &&
    known.isConnected === next.isConnected &&
    known.isInternetReachable === next.isInternetReachable;
  if (isSame) return;
  AppService.instance.onConnectionChange(next);
  store.dispatch(ApplicationActions.setConnected({ isConnected: isOnline(next) }));
}

/** Ends a session that ran out while the application was away, and offers biometric sign-in. */
async function checkSession() {
  if (!isSessionExpired(store.getState<RootState>())) return;
  await withHandleSessionTimeOut();
  if (authSelectors.isLoggedIn(store.getState<RootState>())) return;
  store.dispatch(
    setAutoRequestBiometricOnExpiredSession({ autoRequestBiometricOnExpiredSession: true }),
  );
  appEvents.emit(EventKeys.handleAutoBiometricOnResume);
}

function onAppStateChange(next: AppState) {
  const previous = AppService.instance.appState;
  AppService.instance.onAppStateChange(next);
  store.dispatch(ApplicationActions.setAppState({ appState: next }));
  if (previous === 'background' && next === 'active') void checkSession();
}

/** Walks the start from the first drawing on, and follows the device once the application is usable. */
export function useAppStartup(): StartupStatus {
  const status = useSelector(getAppStartupStatus);
  const isReady = status === 'READY';

  // The steps needn't wait until the empty frame has been painted.
  useLayoutEffect(() => {
    void isRestored.then(() => {
      startLanguage();
      store.dispatch(AppStartupAction.mount());
    });
  }, []);

  useEffect(() => {
    if (!isReady) return undefined;
    void hideSplash();
    void runAll('afterStart');
    const subscriptions = [
      network.subscribe(onConnectionChange),
      appLifecycle.subscribe(onAppStateChange),
    ];
    return () => subscriptions.forEach((unsubscribe) => unsubscribe());
  }, [isReady]);

  return status;
}
