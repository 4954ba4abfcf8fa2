import {
  type AuthRoot,
  authSelectors,
  deregisterAction,
  endsMembership,
  logger,
  startTask,
  store,
} from '@/core';
import { Biometrics } from './Biometrics';

const forget = () => Promise.all([Biometrics.clearRefreshToken(), Biometrics.clearCredentials()]);

/** An iPhone keeps it when the application is removed, and hands it to the next one. */
function forgetThatOfFormerInstallation() {
  const root = store.getState<AuthRoot>();
  if (authSelectors.isLoggedIn(root) || authSelectors.enableBiometricForLogin(root)) return;
  forget().catch((error: Error) =>
    logger.warn('An old sign-in could not be removed:', error.message),
  );
}

/** Whoever goes leaves no key to the account behind, unless biometric sign-in is to use it. */
export function forgetStoredSignIn() {
  forgetThatOfFormerInstallation();
  startTask({
    matcher: endsMembership,
    async effect(action, { getState }) {
      // The next member is asked anew.
      if (deregisterAction.match(action)) Biometrics.userBiometricRequestStatus = 'none';
      if (!authSelectors.enableBiometricForLogin(getState() as AuthRoot)) await forget();
    },
  });
}
