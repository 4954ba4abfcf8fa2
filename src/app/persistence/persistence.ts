import type { Store } from '@reduxjs/toolkit';
import {
  authSelectors,
  deregisterAction,
  isSessionExpired,
  logoutAction,
  setAutoRequestBiometricOnExpiredSession,
  setProfileAction,
  withSecrets,
} from '@/core';
import { appLifecycle } from '@/platform/app-lifecycle';
import { savedKeys, type RootState, type SliceKey } from '../state';
import { packSlice, writeRecord } from './record';
import { readSecrets, writeSecrets } from './secrets';

/** For a session that is over before anything of it was drawn. */
export function endUnseen(store: Store<RootState>) {
  const isLeaving = authSelectors.isLeaving(store.getState());
  store.dispatch(isLeaving ? deregisterAction() : logoutAction());
  store.dispatch(
    setAutoRequestBiometricOnExpiredSession({ autoRequestBiometricOnExpiredSession: true }),
  );
}

/** Puts the session's secrets back. A session that has lost them, or is over by now, ends right here. */
async function restoreSession(store: Store<RootState>) {
  if (!authSelectors.isLoggedIn(store.getState())) return;
  const profile = withSecrets(authSelectors.getProfile(store.getState()), await readSecrets());
  if (profile && !isSessionExpired(store.getState())) store.dispatch(setProfileAction(profile));
  else endUnseen(store);
}

/** Writes what has changed, a slice at a time and never while a touch is being answered. */
function keepSaved(store: Store<RootState>) {
  let last = store.getState();
  let timer: ReturnType<typeof setTimeout> | undefined;
  const changed = new Set<SliceKey>();

  function packOne() {
    const [key] = changed;
    if (!key) return;
    changed.delete(key);
    const state = store.getState();
    packSlice(key, state[key]);
    if (key === 'auth') writeSecrets(state.auth);
  }
  function goOn() {
    packOne();
    timer = changed.size ? setTimeout(goOn) : undefined;
    if (!timer) writeRecord();
  }

  store.subscribe(() => {
    const state = store.getState();
    for (const key of savedKeys) if (state[key] !== last[key]) changed.add(key);
    last = state;
    if (changed.size) timer ??= setTimeout(goOn);
  });
  // The system may end the application at any moment once it is out of sight.
  appLifecycle.subscribe((appState) => {
    if (appState === 'active' || !changed.size) return;
    clearTimeout(timer);
    timer = undefined;
    while (changed.size) packOne();
    writeRecord();
  });
}

/** Resolves when the saved state is whole; nothing is drawn before. */
export async function startPersistence(store: Store<RootState>): Promise<void> {
  keepSaved(store);
  await restoreSession(store);
}
