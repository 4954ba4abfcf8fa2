import { type AuthRoot, authSelectors, endsMembership, startTask } from '@/core';
import { Biometrics } from './Biometrics';

/** Whoever goes leaves no key to the account behind, unless biometric sign-in is to use it. */
export function forgetStoredSignIn() {
  startTask({
    matcher: endsMembership,
    async effect(_action, { getState }) {
      if (!authSelectors.enableBiometricForLogin(getState() as AuthRoot))
        await Biometrics.clearRefreshToken();
    },
  });
}
