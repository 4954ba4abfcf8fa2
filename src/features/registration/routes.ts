import type { RouteKey, Routes } from '@/core';
import type { AuthFlow } from './by-email/flows';

type Proof = { remainingTime: number };
type ByEmail = { type?: AuthFlow };

declare module '@/core' {
  interface RouteParams {
    confirmOtpOfEmailScreen: Proof;
    confirmOtpOfPhoneScreen: Proof;
    /** Where back leads, where that isn't the screen before. */
    getStartedScreen: { previousScreen?: RouteKey };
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
    isHeld: true,
    load: () => import('./steps/ContactsScreen'),
    leadsTo: ['confirmOtpOfEmailScreen'],
  },
  confirmOtpOfEmailScreen: { isHeld: true, load: proof },
  confirmOtpOfPhoneScreen: { isHeld: true, load: proof, leadsTo: ['setYourPasswordScreen'] },
  setYourPasswordScreen: { isHeld: true, load: password, leadsTo: ['setPinScreen'] },
  setPinScreen: { isHeld: true, load: pin },
  confirmPinScreen: { isHeld: true, load: pin, leadsTo: ['completeBasicInfoScreen'] },
  completeBasicInfoScreen: { load: () => import('./finish/BasicInfoScreen') },

  getStartedScreen: { isHeld: true, load: email, leadsTo: ['enterOtpScreen'] },
  usernameScreen: { load: email, leadsTo: ['enterOtpScreen'] },
  enterOtpScreen: {
    isHeld: true,
    load: () => import('./by-email/CodeScreen'),
    leadsTo: ['setPasswordScreen'],
  },
  setPasswordScreen: { isHeld: true, load: password, leadsTo: ['confirmPasswordScreen'] },
  confirmPasswordScreen: { isHeld: true, load: () => import('./by-email/ConfirmPasswordScreen') },
  awesomeScreen: { load: awesome },
  createNameScreen: { load: awesome },
};
