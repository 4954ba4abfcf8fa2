import { AuthenticationGQL, defineCase, invoke, NotSent } from '@/api';
import {
  authSelectors,
  isSameMember,
  logger,
  store,
  type AuthRoot,
  type LoginInformation,
} from '@/core';
import { Biometrics } from '@/features/biometrics/offers';
import type { OpenedSession } from './openSession';

type Way = {
  /** Checks the member's face or finger first. Else that has been done before. */
  authentication?: boolean;
  /** Says meanwhile how biometric sign-in is switched on. */
  canShowBiometricsEnableRequiredPopup?: boolean;
};

type Renewed = { token: string; refreshToken: string };
let renewal: { stored: string; renewed: Promise<Renewed> } | undefined;

async function renew(email: string, stored: string): Promise<Renewed> {
  // The first screen doesn't wait for the identity server's client.
  const { renewSession } = await import('@/domain/identity-server/members/session');
  const renewed = await renewSession(stored);
  const { access_token: token = '', refresh_token: refreshToken = stored } = renewed;
  // Somebody else has signed in since, and the store holds their sign-in now.
  if (!(await Biometrics.holdsRefreshToken(stored))) throw new NotSent('sessionOver');
  // The old token is spent. Should a later step fail, the next biometric sign-in needs the new one.
  await Biometrics.saveRefreshToken(email, refreshToken).catch((error: Error) =>
    logger.warn('The sign-in could not be stored:', error.message),
  );
  return { token, refreshToken };
}

/** A refresh token can be spent once: who asks meanwhile, on a screen opened anew, gets what comes of it. */
function renewOnce(email: string, stored: string): Promise<Renewed> {
  if (renewal?.stored !== stored) {
    const own = { stored, renewed: renew(email, stored) };
    const end = () => void (renewal === own && (renewal = undefined));
    own.renewed.then(end, end);
    renewal = own;
  }
  return renewal.renewed;
}

/** Opens a session with the refresh token that the last sign-in left. */
export const openStoredSession = defineCase(
  'signInWithBiometrics',
  async ({ authentication, canShowBiometricsEnableRequiredPopup }: Way): Promise<OpenedSession> => {
    if (canShowBiometricsEnableRequiredPopup) Biometrics.showBiometricsEnableRequiredPopup();
    if (authentication && !(await Biometrics.authentication())) throw new NotSent('notRecognised');
    const email = authSelectors.getUsername(store.getState<AuthRoot>());
    const stored = await Biometrics.getRefreshToken();
    const owner = await Biometrics.getUserName();
    if (!stored || !isSameMember(owner ?? '', email))
      throw new Error('There is no stored sign-in of this member');
    const { token, refreshToken } = await renewOnce(email, stored);
    const { result } = await invoke(AuthenticationGQL.loginSessionViaWSO2Token, { email, token });
    if (!result) throw new Error('No session was opened');
    return { ...(result as LoginInformation), refreshToken };
  },
  { isSecret: true },
);
