import type { Routes } from '@/core';

declare module '@/core' {
  interface RouteParams {
    /** With a face or a finger at once, or by the login page. */
    loginWithSSOScreen: { isSignInBiometric?: boolean };
  }
}

export const webSignInRoutes: Routes = {
  loginWithSSOScreen: { isHeld: true, load: () => import('./WebSignInScreen') },
};
