import { leaveForGood, showError } from '@/api';
import { confirmAndRun, memberId } from '@/core';
import { Biometrics } from '@/features/biometrics/offers';
import { deregisterUser } from './securityCases';
import { translate } from './texts';

async function carryOut() {
  const outcome = await leaveForGood(() => deregisterUser({ id: memberId() }));
  if (outcome.kind === 'accepted' && outcome.result) Biometrics.userBiometricRequestStatus = 'none';
  return outcome;
}

/** Deletes the account, and with it what this phone knows of the member. */
export async function deleteAccount() {
  const outcome = await confirmAndRun(
    {
      title: translate('security.deleteAccount'),
      message: translate('security.messageDeleteAccount'),
      cancelButton: { text: translate('cancel') },
      confirmButton: { text: translate('security.deleteAccount'), mode: 'error' },
    },
    carryOut,
  );
  if (outcome) showError(outcome);
}
