import { changed, type Outcome, showError } from '@/api';
import { DestinationBackup, type LoginInformation, NavigationService } from '@/core';
import { sayUntilSignIn, toastSuccess } from '@/common-ui';
import { loginSessionViaWSO2TokenCase, loginV2Case, openSession } from '@/features/sign-in/offers';
import { newcomer } from '../newcomer';
import { translate } from '../texts';

type Registered = {
  readonly email?: string | null;
  readonly accessToken?: string | null;
  readonly refreshToken?: string | null;
};

async function openFirstSession(opened: Outcome<object | null | undefined>, by: Registered) {
  if (opened.kind !== 'accepted' || !opened.result || !by.email) return false;
  // What a member may do next is the first thing to see.
  DestinationBackup.resetBackup();
  DestinationBackup.save('kycBenefitsScreen', { kycStatus: 'LV1', fromRegisterRoute: true });
  const session = { refreshToken: by.refreshToken, ...(opened.result as LoginInformation) };
  return (await openSession(session, by.email, { isNew: true })).kind === 'accepted';
}

function greet(isSignedIn: boolean) {
  newcomer.forget();
  if (isSignedIn) return changed('getKYCMethod');
  DestinationBackup.reset();
  sayUntilSignIn(translate('completeYourProfile.accountIsReady'));
  NavigationService.endAtSignIn();
}

/** Signs in whoever has just registered. The account is there, whatever becomes of this. */
export async function signInNewMember(registered: Registered) {
  const { email, accessToken: token } = registered;
  greet(
    !!email &&
      !!token &&
      (await openFirstSession(await loginSessionViaWSO2TokenCase({ email, token }), registered)),
  );
}

/**
 * After a lost answer, whoever can sign in with what was sent is a member. Tells whether somebody is still
 * to be registered.
 */
export async function isStillToRegister() {
  const { sent, email, password, pin } = newcomer.get();
  if (sent?.email !== email) return true;
  const opened = await loginV2Case({ email, password: sent.password });
  if (opened.kind === 'refused') return true;
  if (opened.kind !== 'accepted') {
    showError(opened);
    return false;
  }
  greet(await openFirstSession(opened, { email }));
  if (sent.password !== password || sent.pin !== pin)
    toastSuccess(translate('completeYourProfile.firstChoiceCounts'));
  return false;
}
