import type { NavigationProp } from '@react-navigation/native';
import { type Outcome, showError } from '@/api';
import {
  type AuthRoot,
  authSelectors,
  memberId,
  NavigationService,
  PopupManager,
  store,
} from '@/core';
import { kycLook } from '@/domain/identity/look';
import { openKyc } from '@/domain/identity/openKyc';
import { KYCStatus } from '@/domain/identity/status';
import { findKycStatusCase, getKycStatusCase } from '@/features/sign-in/offers';
import { translate } from '../texts';

/**
 * Sends what proves who the member is, where that is still to be proved. The verdict may have come while the
 * form was open, and whoever sends anything after it loses the verification. Else the member is told why
 * nothing was sent, and there is no outcome.
 */
export async function sendIfWanted<Result>(
  send: () => Promise<Outcome<Result>>,
): Promise<Outcome<Result> | undefined> {
  const asked = await findKycStatusCase({ userId: memberId() });
  if (asked.kind !== 'accepted') showError(asked);
  else if (asked.result === KYCStatus.PENDING) openKyc(asked.result, kycLook(asked.result));
  else if (asked.result === KYCStatus.APPROVED_VERIFIED)
    PopupManager.instance?.show({ message: translate('kyc.kycResult.isVerified') });
  else return send();
  return undefined;
}

/**
 * Whether the documents are with those who look at them. Where the answer was lost, the member's status
 * tells: nobody is to send them twice. So it does where they are refused since a try before has brought them.
 */
export async function isReceived(outcome: Outcome<unknown>): Promise<boolean> {
  if (!('failure' in outcome)) return outcome.kind === 'accepted';
  const account = authSelectors.getAccountInformation(store.getState<AuthRoot>());
  const asked = await getKycStatusCase({ userId: account?.idUsers });
  return asked.kind === 'accepted' && asked.result === KYCStatus.PENDING;
}

/**
 * Says so, and leaves nothing of the way there to go back to. A member who has gone elsewhere meanwhile
 * hears of it on coming back: what was sent is not to stand there as if it were still to be.
 */
export function showReceived(
  route: 'kycResultScreen' | 'kycVerifyCompleteScreen',
  sender: Pick<NavigationProp<object>, 'isFocused' | 'addListener'>,
) {
  function show() {
    NavigationService.popToTopStack();
    NavigationService.navigate(route);
  }
  if (sender.isFocused()) return show();
  const stop = sender.addListener('focus', () => {
    stop();
    show();
  });
}
