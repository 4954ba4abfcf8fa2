import {
  appEvents,
  DestinationBackup,
  EventKeys,
  type LoginInformation,
  NavigationService,
} from '@/core';
import { toastSuccess } from '@/common-ui';
import { loginSessionViaWSO2TokenCase, openSession } from '@/features/sign-in/offers';
import { newcomer } from '../newcomer';
import { translate } from '../texts';

type Registered = {
  readonly email?: string | null;
  readonly accessToken?: string | null;
  readonly refreshToken?: string | null;
};

async function openFirstSession({ email, accessToken, refreshToken }: Registered) {
  if (!email || !accessToken) return false;
  const opened = await loginSessionViaWSO2TokenCase({ email, token: accessToken });
  if (opened.kind !== 'accepted' || !opened.result) return false;
  // What a member may do next is the first thing to see.
  DestinationBackup.resetBackup();
  DestinationBackup.save('kycBenefitsScreen', { kycStatus: 'LV1', fromRegisterRoute: true });
  const session = { ...(opened.result as LoginInformation), refreshToken };
  return (await openSession(session, email, { isNew: true })).kind === 'accepted';
}

/** Signs in whoever has just registered. The account is there, whatever becomes of this. */
export async function signInNewMember(registered: Registered) {
  newcomer.forget();
  if (await openFirstSession(registered)) return appEvents.emit(EventKeys.getKYCMethod);
  DestinationBackup.reset();
  toastSuccess(translate('completeYourProfile.accountIsReady'));
  NavigationService.navigateWithoutAuthentication('signInScreen');
}
