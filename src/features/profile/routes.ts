import type { Routes } from '@/core';

declare module '@/core' {
  interface RouteParams {
    /** Where the phone has changed too, it comes next. */
    verifyEmailOTPScreen: { email: string; phone: string; remainingTime: number };
    verifyPhoneOTPScreen: { phone: string; remainingTime: number };
  }
}

export const profileRoutes: Routes = {
  profileDetailsScreen: {
    load: () => import('./ProfileDetailsScreen'),
    leadsTo: ['verifyEmailOTPScreen'],
  },
  verifyEmailOTPScreen: { load: () => import('./contacts/VerifyEmailOTPScreen') },
  verifyPhoneOTPScreen: { load: () => import('./contacts/VerifyPhoneOTPScreen') },
};
