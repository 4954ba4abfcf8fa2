import { useEffect, useRef, useState } from 'react';
import { useSelector } from 'react-redux';
import { getInlineMessage, newSignInOf } from '@/api';
import {
  AppConfig,
  AppService,
  authSelectors,
  NavigationService,
  useRouteParams,
  type AuthRoot,
  type LoginInformation,
} from '@/core';
import {
  isValidEmail,
  Toast,
  toastDanger,
  useAppear,
  useForm,
  useFormState,
  useIsMounted,
} from '@/common-ui';
import { loginV2Case } from './openingCases';
import { giveUpSession, openSession } from './openSession';
import { reasonOf } from './reasonOf';
import { useBiometricSignIn } from './useBiometricSignIn';
import { translate } from './texts';

declare module '@/core' {
  interface RouteParams {
    signInScreen: { visibleBackButton?: boolean };
  }
}

export type Credentials = { email: string; password: string };
export type Say = (message: string, isToast?: boolean) => void;

/** What is wrong, in words for under the fields or for a toast. */
function validate({ email, password }: Credentials, isInline: boolean) {
  const emailName = translate('signIn.plhEmail');
  const fieldName = isInline ? emailName.toLowerCase() : emailName;
  const passwordName = translate('signIn.plhPassword').toLowerCase();
  return {
    email: !email
      ? getInlineMessage('standard001', { fieldName })
      : !isValidEmail(isInline ? email : email.trim()) &&
        getInlineMessage('standard002', { fieldName }),
    password: !password && getInlineMessage('standard001', { fieldName: passwordName }),
  };
}

/** Says one thing at a time, under the form or in a toast. A new try takes back what was said. */
function useMessage(isInline: boolean) {
  const [messageError, setMessageError] = useState('');
  const toast = useRef<string>(undefined);
  const say: Say = (message, isToast = !isInline) => {
    if (toast.current) Toast.globalToast?.hide(toast.current);
    toast.current = message && isToast ? toastDanger(message) : undefined;
    setMessageError(isToast ? '' : message);
  };
  return { messageError, say };
}

/** The sign-in form. On a coloured ground what goes wrong is said in toasts, else under the form. */
export function useSignIn({
  showInlineErrorMessage: isInline,
}: {
  showInlineErrorMessage: boolean;
}) {
  const { visibleBackButton = true } = useRouteParams<'signInScreen'>();
  const { messageError, say } = useMessage(isInline);
  const [secure, setSecure] = useState(true);
  const username = useSelector((root: AuthRoot) => authSelectors.getUsername(root));
  const isMounted = useIsMounted();

  const form = useForm<Credentials>({
    initial: { email: username, password: '' },
    validate: (credentials) => validate(credentials, isInline),
    onInvalid: ({ email, password }) => say((!isInline && (email || password)) || ''),
    async onSubmit({ email: typed, password }) {
      const email = typed.trim();
      say('');
      const outcome = await loginV2Case({ email, password });
      // Who has left the screen may have signed in as somebody else since.
      if (!isMounted()) return;
      const reason = reasonOf(outcome, getInlineMessage('standard056'));
      const changed = outcome.kind === 'refused' ? newSignInOf(email) : undefined;
      say(`${reason} ${changed?.message ?? ''}`.trim());
      if (changed?.email) form.set('email', changed.email);
      if (outcome.kind !== 'accepted') return;
      const opened = await openSession((outcome.result ?? {}) as LoginInformation, email);
      say(reasonOf(opened, getInlineMessage('standard049')));
    },
  });
  // Who leaves the screen stays signed out.
  useEffect(() => giveUpSession, []);

  const hasForgottenPassword = useRef(false);
  useAppear(() => {
    if (!hasForgottenPassword.current) return;
    hasForgottenPassword.current = false;
    form.set('password', '');
    form.touch('password', false);
  });

  const biometric = useBiometricSignIn(form, say);
  const isLoading = useFormState(form, ({ isSubmitting }) => isSubmitting) || biometric.isRunning;

  function open(
    step:
      | 'forgotPasswordScreen'
      | 'ondaloResetPasswordScreen'
      | 'verifyPhoneScreen'
      | 'verifyEmailPhoneScreen',
  ) {
    // What was wrong here says nothing there.
    say('');
    NavigationService.navigateWithoutAuthentication(step);
  }
  const { requiredLogin } = AppService.instance.moduleConfigs.auth;
  return {
    form,
    messageError,
    forgetMessage: () => isInline && say(''),
    secure,
    toggleSecure: () => setSecure(!secure),
    isLoading,
    visibleBackButton,
    hasBiometrics: AppConfig.BIOMETRICS_ENABLED,
    onPressSignInWithBiometric: biometric.start,
    onPressForgotPassword() {
      hasForgottenPassword.current = true;
      open(requiredLogin ? 'ondaloResetPasswordScreen' : 'forgotPasswordScreen');
    },
    onPressForgotEmail: () => open('verifyPhoneScreen'),
    onPressSignUp: () => open('verifyEmailPhoneScreen'),
  };
}
