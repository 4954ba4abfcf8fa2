import { showError } from '@/api';
import { type AuthRoot, authSelectors, confirmAndRun, store } from '@/core';
import { toastSuccess } from '@/common-ui';
import { forgotWalletPin } from './securityCases';
import { translate } from './texts';

/** For a forgotten wallet PIN: a link to a new one, by e-mail. */
export async function sendPinLink() {
  const email = authSelectors.getAccountInformation(store.getState<AuthRoot>())?.email ?? '';
  const outcome = await confirmAndRun(
    {
      message: translate('security.forgotWalletPinDes'),
      cancelButton: { text: translate('cancel') },
      confirmButton: { text: translate('ok') },
    },
    () => forgotWalletPin({ email }),
  );
  if (outcome?.kind === 'accepted') toastSuccess(translate('security.pinInstructionsSent'));
  else if (outcome) showError(outcome);
}
