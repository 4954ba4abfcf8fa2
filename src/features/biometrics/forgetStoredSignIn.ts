import { type AuthRoot, authSelectors, deregisterAction, endsMembership, startTask } from '@/core';
import { Biometrics } from './Biometrics';

/** Whoever goes leaves no key to the account behind, unless biometric sign-in is to use it. */
export function forgetStoredSignIn() {
  startTask({
    matcher: endsMembership,
    async effect(action, { getState }) {
      // The next member is asked anew.
      if (deregisterAction.match(action)) Biometrics.userBiometricRequestStatus = 'none';
      if (!authSelectors.enableBiometricForLogin(getState() as AuthRoot))
        await Biometrics.clearRefreshToken();
    },
  });
}
