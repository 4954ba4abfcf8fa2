import {
  NavigationService,
  PopupManager,
  type RouteKey,
  translate as translateCommon,
} from '@/core';
import { getInlineMessage } from '@/api';
import { newcomer } from '../newcomer';
import { translate } from '../texts';
import { emailProof } from './emailProof';

const open = NavigationService.navigateWithoutAuthentication;

/** What the steps that begin with an e-mail address are for. */
export const AUTH_FLOW = {
  REGISTRATION: 'REGISTRATION',
  RESET_PASSWORD: 'RESET_PASSWORD',
} as const;
export type AuthFlow = keyof typeof AUTH_FLOW;

/** On to the code, or past it where the address is proved already. */
function prove(email: string, type: AuthFlow) {
  emailProof.of(email);
  open(emailProof.get().isProven ? 'setPasswordScreen' : 'enterOtpScreen', { type });
}

const offerToRegister = (email: string) =>
  void PopupManager.instance?.show({
    title: translate('getStarted.msgRegisterNewAccount', { email }),
    message: translate('getStarted.descriptionRegisterAccount'),
    cancelButton: { text: translateCommon('cancel') },
    confirmButton: { text: translate('register'), onPress: () => prove(email, 'REGISTRATION') },
  });

type Flow = {
  email: RouteKey;
  title: Parameters<typeof translate>[0];
  /** What its button says while the server looks for the address. */
  busy?: 'verifying';
  /** Goes on once the server has said whether an account has the address. Gives what is wrong with it. */
  goOn: (email: string, isMember: boolean) => string | void;
  /** Both times the same password. */
  finish: () => void;
};

export const flows = {
  REGISTRATION: {
    email: 'getStartedScreen',
    title: 'getStarted.title',
    goOn(email, isMember) {
      if (isMember) NavigationService.push('welcomeBackScreen', { username: email });
      else if (email === emailProof.get().email) prove(email, 'REGISTRATION');
      else offerToRegister(email);
    },
    finish() {
      newcomer.tell({ email: emailProof.get().email });
      open('setPinScreen');
    },
  },
  RESET_PASSWORD: {
    email: 'usernameScreen',
    title: 'username.title',
    busy: 'verifying',
    goOn(email, isMember) {
      if (!isMember) return getInlineMessage('standard051');
      prove(email, 'RESET_PASSWORD');
    },
    // This code can't set a password: the one that does is sent by the steps that come now.
    finish() {
      const { email } = emailProof.get();
      newcomer.forget();
      // Back from there, the forgotten password is chosen anew.
      NavigationService.replace('forgotPasswordScreen', { email });
    },
  },
} as const satisfies Record<AuthFlow, Flow>;

/** How the letter with the code greets somebody whose name nobody knows yet. */
export const nameOf = (email: string) => email.slice(0, email.indexOf('@')) || 'member';
