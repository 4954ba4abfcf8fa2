import type { Routes } from '@/core';

type Proof = { remainingTime: number };

declare module '@/core' {
  interface RouteParams {
    confirmOtpOfEmailScreen: Proof;
    confirmOtpOfPhoneScreen: Proof;
  }
}

const proof = () => import('./steps/ProofScreen');
const pin = () => import('./steps/PinScreen');

export const registrationRoutes: Routes = {
  verifyEmailPhoneScreen: {
    load: () => import('./steps/ContactsScreen'),
    leadsTo: ['confirmOtpOfEmailScreen'],
  },
  confirmOtpOfEmailScreen: { load: proof },
  confirmOtpOfPhoneScreen: { load: proof, leadsTo: ['setYourPasswordScreen'] },
  setYourPasswordScreen: {
    load: () => import('./steps/PasswordScreen'),
    leadsTo: ['setPinScreen'],
  },
  setPinScreen: { load: pin },
  confirmPinScreen: { load: pin, leadsTo: ['completeBasicInfoScreen'] },
  completeBasicInfoScreen: { load: () => import('./finish/BasicInfoScreen') },
};
