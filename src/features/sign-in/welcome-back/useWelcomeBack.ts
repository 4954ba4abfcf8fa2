import { useEffect, useState } from 'react';
import { useSelector } from 'react-redux';
import { getInlineMessage, newSignInOf, showError, statusCodeOf } from '@/api';
import {
  authSelectors,
  isSameMember,
  type LoginInformation,
  NavigationService,
  useRouteParams,
} from '@/core';
import { useForm, useIsMounted } from '@/common-ui';
import { Biometrics } from '@/features/biometrics/offers';
import { loginCase } from '../accountCases';
import { giveUpSession, openSession } from '../openSession';
import { useBiometricSignIn } from '../useBiometricSignIn';
import type { Credentials } from '../useSignIn';
import { translate } from '../texts';

/** What the older sign-in has against the password, or against its owner. */
const refusals: Record<string, 'standard027' | 'standard051'> = {
  incorrect_login_password: 'standard027',
  account_deactivated: 'standard051',
};

/** Whether this member, and nobody else, can come in with a face or a finger here. */
function useOwnBiometrics(username: string) {
  const isEnabled = useSelector(authSelectors.enableBiometricForLogin);
  const [owner, setOwner] = useState<string>();
  useEffect(() => void Biometrics.getUserName().then(setOwner), []);
  return isEnabled && !!owner && isSameMember(owner, username);
}

/** Signs in a member whose name is known already. */
export function useWelcomeBack() {
  const remembered = useSelector(authSelectors.getUsername);
  const username = useRouteParams<'welcomeBackScreen'>().username || remembered;
  const isMounted = useIsMounted();
  const say = (message: string) => {
    if (message) form.refuse('password', message);
  };
  const form = useForm<Credentials>({
    initial: { email: username, password: '' },
    validate: ({ password }) => ({
      password:
        !password &&
        getInlineMessage('standard001', {
          fieldName: translate('welcomeBack.passwordPlaceholder'),
        }),
    }),
    async onSubmit({ password }) {
      const outcome = await loginCase({ username, password });
      // Who has left the screen may have signed in as somebody else since.
      if (!isMounted()) return;
      const refusal = refusals[String(statusCodeOf(outcome))];
      const { message } = newSignInOf(username);
      if (refusal) return say(`${getInlineMessage(refusal)} ${message}`.trim());
      if (outcome.kind === 'refused' && message) return say(message);
      if (outcome.kind !== 'accepted') return showError(outcome);
      const { loginInformation, accountInfo } = outcome.result ?? {};
      const session = { ...loginInformation, sessionID: accountInfo?.sessionID };
      showError(await openSession(session as LoginInformation, username));
    },
  });
  useEffect(() => giveUpSession, []);
  const biometric = useBiometricSignIn(form, say, Biometrics.showNotSupported);
  return {
    form,
    hasBiometrics: useOwnBiometrics(username),
    biometric,
    reset: () => NavigationService.navigateWithoutAuthentication('usernameScreen'),
    useAnother: () => NavigationService.push('getStartedScreen'),
  };
}
