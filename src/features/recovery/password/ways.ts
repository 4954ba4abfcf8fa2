import { useRoute } from '@react-navigation/native';
import type { RouteKey } from '@/core';
import type { Contact } from '../resetCases';

export type Channel = 'email' | 'phone';
export type CodeStep = { contact: Contact; remainingTime: number };

/** One reset with two doors: where everybody signs in first, the code comes by phone as well. */
const ways = {
  forgotPasswordScreen: {
    channels: ['email'],
    title: 'forgotPassword.verifyEmail.title',
    description: 'forgotPassword.verifyEmail.content',
    malformed: 'standard002',
    code: 'forgotPasswordVerifyCodeScreen',
    placeholder: 'forgotPassword.verifyEmail.placeholder',
    emailID: 'verify-email-input',
  },
  ondaloResetPasswordScreen: {
    channels: ['email', 'phone'],
    title: 'forgotPassword.resetPassword.title',
    description: 'forgotPassword.sendVerificationCodeByProvider',
    malformed: 'standard031',
    code: 'ondaloEnterVerificationCodeScreen',
    placeholder: 'forgotPassword.enterEmail',
    emailID: 'text_input_username',
  },
} as const satisfies Partial<Record<RouteKey, { channels: Channel[]; [text: string]: unknown }>>;

/** The way on whose first screen the member stands. */
export const useWay = () => ways[useRoute().name as keyof typeof ways];

export const newPasswordAfter = {
  forgotPasswordVerifyCodeScreen: 'forgotPasswordResetPasswordScreen',
  ondaloEnterVerificationCodeScreen: 'ondaloEnterNewPasswordScreen',
} as const;
