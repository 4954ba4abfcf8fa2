import { useRoute } from '@react-navigation/native';
import { getInlineMessage } from '@/api';
import { NavigationService, type RouteKey } from '@/core';
import {
  colorfulGround,
  groundWithMessages,
  MIN_LENGTH_PASSWORD,
  newPasswordProblem,
} from '@/common-ui';
import { askForCode, askUncounted } from '@/domain/one-time-codes/askForCode';
import type { Contact } from '../resetCases';

export type Channel = 'email' | 'phone';
export type CodeStep = { contact: Contact; remainingTime: number };

/** One reset with two doors: where everybody signs in first, the code comes by phone as well. */
const byEmail = {
  ground: groundWithMessages,
  hasLogo: false,
  channels: ['email'],
  title: 'forgotPassword.verifyEmail.title',
  description: 'forgotPassword.verifyEmail.content',
  malformed: 'standard002',
  code: 'forgotPasswordVerifyCodeScreen',
  newPassword: 'forgotPasswordResetPasswordScreen',
  /** Another code can be had at any time. */
  early: 'sends',
  countsEarlierCode: true,
  askAgain: askForCode,
  /** A right code is good until the password is set, also for whoever goes back. */
  keepsProof: true,
  placeholder: 'forgotPassword.verifyEmail.placeholder',
  emailID: 'verify-email-input',
  /** Under its field stands whatever the server refuses. */
  saysAtField: true,
  /** A code without any time was never sent: nobody has registered with this address. */
  isNobodyWithoutTime: true,
  onBack: () => NavigationService.navigateWithoutAuthentication('signInScreen'),
  button: 'forgotPassword.resetPassword.title',
  problemOf: newPasswordProblem,
} as const;

const byChannel = {
  ground: colorfulGround,
  hasLogo: true,
  channels: ['email', 'phone'],
  title: 'forgotPassword.resetPassword.title',
  description: 'forgotPassword.sendVerificationCodeByProvider',
  malformed: 'standard031',
  code: 'ondaloEnterVerificationCodeScreen',
  newPassword: 'ondaloEnterNewPasswordScreen',
  early: undefined,
  countsEarlierCode: false,
  askAgain: askUncounted,
  keepsProof: false,
  placeholder: 'forgotPassword.enterEmail',
  emailID: 'text_input_username',
  saysAtField: false,
  isNobodyWithoutTime: false,
  onBack: undefined,
  button: 'next',
  /** What else a password has to be, the server says. */
  problemOf: (password: string) =>
    !password.trim() && getInlineMessage('standard019', { minLength: MIN_LENGTH_PASSWORD }),
} as const;

const ways = {
  forgotPasswordScreen: byEmail,
  forgotPasswordVerifyCodeScreen: byEmail,
  forgotPasswordResetPasswordScreen: byEmail,
  ondaloResetPasswordScreen: byChannel,
  ondaloEnterVerificationCodeScreen: byChannel,
  ondaloEnterNewPasswordScreen: byChannel,
} satisfies Partial<Record<RouteKey, object>>;

/** The way on one of whose screens the member stands. */
export const useWay = () => ways[useRoute().name as keyof typeof ways];
