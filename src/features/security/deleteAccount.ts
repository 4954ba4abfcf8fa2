import { leaveForGood, showError } from '@/api';
import { confirmAndRun, memberId } from '@/core';
import { deregisterUser } from './securityCases';
import { translate } from './texts';

/** Deletes the account, and with it what this phone knows of the member. */
export async function deleteAccount() {
  const outcome = await confirmAndRun(
    {
      title: translate('security.deleteAccount'),
      message: translate('security.messageDeleteAccount'),
      cancelButton: { text: translate('cancel') },
      confirmButton: { text: translate('security.deleteAccount'), mode: 'error' },
    },
    () => leaveForGood(() => deregisterUser({ id: memberId() })),
  );
  if (outcome) showError(outcome);
}
