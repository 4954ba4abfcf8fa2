import type { Routes } from '@/core';
import type { AuthFlow } from './by-email/flows';

type Proof = { remainingTime: number };
type ByEmail = { type?: AuthFlow };

declare module '@/core' {
  interface RouteParams {
    confirmOtpOfEmailScreen: Proof;
    confirmOtpOfPhoneScreen: Proof;
    enterOtpScreen: ByEmail;
    setPasswordScreen: ByEmail;
    confirmPasswordScreen: ByEmail;
  }
}

const proof = () => import('./steps/ProofScreen');
const password = () => import('./steps/PasswordScreen');
const email = () => import('./by-email/EmailScreen');
const awesome = () => import('./by-email/AwesomeScreen');
const pin = () => import('./steps/PinScreen');

export const registrationRoutes: Routes = {
  verifyEmailPhoneScreen: {
    load: () => import('./steps/ContactsScreen'),
    leadsTo: ['confirmOtpOfEmailScreen'],
  },
  confirmOtpOfEmailScreen: { load: proof },
  confirmOtpOfPhoneScreen: { load: proof, leadsTo: ['setYourPasswordScreen'] },
  setYourPasswordScreen: { load: password, leadsTo: ['setPinScreen'] },
  setPinScreen: { load: pin },
  confirmPinScreen: { load: pin, leadsTo: ['completeBasicInfoScreen'] },
  completeBasicInfoScreen: { load: () => import('./finish/BasicInfoScreen') },

  getStartedScreen: { load: email, leadsTo: ['enterOtpScreen'] },
  usernameScreen: { load: email, leadsTo: ['enterOtpScreen'] },
  enterOtpScreen: { load: () => import('./by-email/CodeScreen'), leadsTo: ['setPasswordScreen'] },
  setPasswordScreen: { load: password, leadsTo: ['confirmPasswordScreen'] },
  confirmPasswordScreen: { load: () => import('./by-email/ConfirmPasswordScreen') },
  awesomeScreen: { load: awesome },
  createNameScreen: { load: awesome },
};
