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
import { tellNext, withHandleSessionTimeOut } from '@/api';
import { appLifecycle, type AppState } from '@/platform/app-lifecycle';
import { keyboard } from '@/platform/keyboard';
import { network, type NetworkState } from '@/platform/network';
import { hideSplash } from '@/platform/splash';
import type { RootState } from '../state';
import { endUnseen } from '../persistence/savedSession';
import { appStore, isRestored } from '../store';
import { startLanguage } from './language';
import { AppStartupAction, getAppStartupStatus, type StartupStatus } from './startupSlice';
import { runAll } from './startupSteps';

function onConnectionChange(next: NetworkState) {
  const known = AppService.instance.netInfo;
  const isSame =
    known?.type === next.type &&
    known.isConnected === next.isConnected &&
    known.isInternetReachable === next.isInternetReachable;
  if (isSame) return;
  AppService.instance.onConnectionChange(next);
  store.dispatch(ApplicationActions.setConnected({ isConnected: AppService.instance.isConnected }));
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

/**
 * On Android the program can go on without its window. It may have been started for a push message hours
 * ago, and a new text size is enough for another window.
 */
function open() {
  startLanguage();
  if (getAppStartupStatus(appStore.getState()) === 'READY') return;
  if (isSessionExpired(appStore.getState())) endUnseen(appStore);
  store.dispatch(AppStartupAction.mount());
}

let isFollowing = false;

/** What follows the device and the member does so for as long as the program runs. */
function followOnce() {
  // What was being read of a payment has gone with the window before.
  if (isFollowing) tellNext();
  else runAll('afterStart');
  isFollowing = true;
}

/** Walks the start from the first drawing on, and follows the device once the application is usable. */
export function useAppStartup(): StartupStatus {
  const status = useSelector(getAppStartupStatus);
  const isReady = status === 'READY';

  // The steps needn't wait until the empty frame has been painted.
  useLayoutEffect(() => {
    keyboard.forget();
    void isRestored.then(open);
  }, []);

  useEffect(() => {
    if (!isReady) return undefined;
    void hideSplash();
    followOnce();
    const subscriptions = [
      network.subscribe(onConnectionChange),
      appLifecycle.subscribe(onAppStateChange),
    ];
    // Nobody has heard of what came before.
    const now = appLifecycle.current();
    if (now && now !== AppService.instance.appState) onAppStateChange(now);
    return () => subscriptions.forEach((unsubscribe) => unsubscribe());
  }, [isReady]);

  return status;
}
