import type { NavigationProp } from '@react-navigation/native';
import type { Outcome } from '@/api';
import { type AuthRoot, authSelectors, NavigationService, store } from '@/core';
import { KYCStatus } from '@/domain/identity/status';
import { getKycStatusCase } from '@/features/sign-in/offers';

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
