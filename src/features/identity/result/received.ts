import type { Outcome } from '@/api';
import { type AuthRoot, authSelectors, NavigationService, store, updateKycStatus } from '@/core';
import { KYCStatus } from '@/domain/identity/status';
import { getKycStatusCase } from '@/features/sign-in/offers';

/**
 * Whether the documents are with those who look at them. Where the answer was lost, the member's status
 * tells: nobody is to send them twice.
 */
export async function isReceived(outcome: Outcome<unknown>): Promise<boolean> {
  if (outcome.kind !== 'unknown') return outcome.kind === 'accepted';
  const account = authSelectors.getAccountInformation(store.getState<AuthRoot>());
  const asked = await getKycStatusCase({ userId: account?.idUsers });
  if (asked.kind !== 'accepted' || asked.result !== KYCStatus.PENDING) return false;
  store.dispatch(updateKycStatus({ status: KYCStatus.PENDING }));
  return true;
}

/** Says so, and leaves nothing of the way there to go back to. */
export function showReceived(route: 'kycResultScreen' | 'kycVerifyCompleteScreen') {
  NavigationService.popToTopStack();
  NavigationService.navigate(route);
}
