import type { Routes } from '@/core';
import type { CodeStep } from './password/ways';
import type { Contact } from './resetCases';

declare module '@/core' {
  interface RouteParams {
    forgotPasswordScreen: { email?: string };
    forgotPasswordVerifyCodeScreen: CodeStep;
    ondaloEnterVerificationCodeScreen: CodeStep;
    confirmOtpForgotScreen: { phone: string; remainingTime: number };
  }
  interface HandedOver {
    /** The proof of a right code sets a new password. */
    newPassword: Contact & { nonce: string };
  }
}

const contact = { load: () => import('./password/ContactScreen') };
const code = { load: () => import('./password/CodeScreen') };
const newPassword = { load: () => import('./password/NewPasswordScreen') };

export const recoveryRoutes: Routes = {
  forgotPasswordScreen: { ...contact, leadsTo: ['forgotPasswordVerifyCodeScreen'] },
  forgotPasswordVerifyCodeScreen: { ...code, leadsTo: ['forgotPasswordResetPasswordScreen'] },
  forgotPasswordResetPasswordScreen: newPassword,
  ondaloResetPasswordScreen: { ...contact, leadsTo: ['ondaloEnterVerificationCodeScreen'] },
  ondaloEnterVerificationCodeScreen: { ...code, leadsTo: ['ondaloEnterNewPasswordScreen'] },
  ondaloEnterNewPasswordScreen: newPassword,
  verifyPhoneScreen: {
    load: () => import('./email/PhoneScreen'),
    leadsTo: ['confirmOtpForgotScreen'],
  },
  confirmOtpForgotScreen: { load: () => import('./email/CodeScreen') },
};
