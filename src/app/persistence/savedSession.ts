import type { Store } from '@reduxjs/toolkit';
import { getFetchingActionsState } from '@/api';
import {
  authSelectors,
  deregisterAction,
  hasRunOut,
  logger,
  logoutAction,
  promiseTimeoutResolveNull,
  sessionDelayed,
  setAutoRequestBiometricOnExpiredSession,
  setProfileAction,
  withSecrets,
  type SessionSecrets,
} from '@/core';
import { appLifecycle } from '@/platform/app-lifecycle';
import type { RootState } from '../state';
import { areSecretsToCome, readSecrets } from './secrets';

/** In milliseconds: how long the start waits for the secrets, and when they are asked for again. */
const longestWait = 3_000;
const pause = 5_000;

/** For a session that is over before anything of it was drawn. */
export function endUnseen(store: Store<RootState>) {
  const isLeaving = authSelectors.isLeaving(store.getState());
  store.dispatch(isLeaving ? deregisterAction() : logoutAction());
  store.dispatch(
    setAutoRequestBiometricOnExpiredSession({ autoRequestBiometricOnExpiredSession: true }),
  );
}

/**
 * Whether somebody has a session already, or waits for an answer that may bring one. They go first: who has
 * pressed "Sign in" must not find themselves in another member's wallet.
 */
const isTaken = (root: RootState) =>
  !root.auth.isLoggedIn &&
  (!!authSelectors.getLoginInformation(root)?.token ||
    Object.keys(getFetchingActionsState(root)).length > 0);

/** Goes on with the session, or ends it: one that has lost its secrets, or is over by now, is none. */
async function goOn(store: Store<RootState>, secrets: SessionSecrets | undefined) {
  const { resumeSession } = store.getState().auth.isLoggedIn
    ? {}
    : await import('@/features/sign-in/offers');
  const root = store.getState();
  if (!areSecretsToCome(root.auth) || isTaken(root)) return;
  const { isLoggedIn, profile: saved, profileToCome } = root.auth;
  const profile = withSecrets(isLoggedIn ? saved : profileToCome, secrets);
  if (!profile || hasRunOut(profile.loginInformation)) endUnseen(store);
  else if (isLoggedIn) store.dispatch(setProfileAction(profile));
  else resumeSession?.(profile);
}

/** Asks the device's store for secrets until it answers, or until somebody has signed in meanwhile. */
function findSecrets(store: Store<RootState>): Promise<void> {
  const isToCome = () => areSecretsToCome(store.getState().auth);
  return new Promise((resolve) => {
    let timer: ReturnType<typeof setTimeout>;
    async function ask() {
      clearTimeout(timer);
      try {
        const secrets = await readSecrets();
        if (isToCome()) await goOn(store, secrets);
      } catch (error) {
        logger.warn('The session could not be read:', (error as Error).message);
      }
      clearTimeout(timer);
      if (isToCome()) return void (timer = setTimeout(ask, pause));
      stop();
      resolve();
    }
    const stop = appLifecycle.subscribe((appState) => void (appState === 'active' && ask()));
    void ask();
  });
}

/**
 * Puts the session's secrets back. Only a store that answers can say that there are none: while it is slow or
 * fails, the start goes on as if nobody was signed in, and the session does once they are there.
 */
export async function restoreSession(store: Store<RootState>) {
  const root = store.getState();
  if (!authSelectors.isLoggedIn(root)) return;
  if (!authSelectors.getProfile(root)) return endUnseen(store);
  const found = findSecrets(store).then(() => true);
  if (!(await promiseTimeoutResolveNull(longestWait, found))) store.dispatch(sessionDelayed());
}
