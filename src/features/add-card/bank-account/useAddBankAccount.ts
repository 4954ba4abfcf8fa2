import { useState } from 'react';
import { showError, type Outcome } from '@/api';
import { useDisAppear, useForm } from '@/common-ui';
import { createBankCard } from '../addCardCases';
import { addOnce } from '../addOnce';
import { translate } from '../texts';
import { useBackToWallet } from '../useBackToWallet';
import { noBankAccount, problemsOf } from './bankAccount';

/** The server's own words against the account. */
const refusalIn = (outcome: Outcome<unknown>) =>
  (outcome.kind === 'refused' &&
    !(outcome.failure instanceof Error) &&
    'message' in outcome.failure &&
    outcome.failure.message) ||
  '';

export function useAddBankAccount() {
  // It stands under the account number and may concern any field, so it holds up no other try.
  const [refusal, setRefusal] = useState('');
  const backToWallet = useBackToWallet();
  useDisAppear(undefined, [createBankCard]);

  const form = useForm({
    initial: noBankAccount,
    validate: problemsOf,
    async onSubmit(account) {
      const { outcome, found } = await addOnce(account.cardNumber, () => createBankCard(account));
      if (outcome.kind === 'accepted' || found)
        return backToWallet(translate('addBankAccount.addedSuccess'));
      const message = refusalIn(outcome);
      setRefusal(message);
      if (!message) showError(outcome);
    },
  });
  return { form, refusal, forgetRefusal: () => setRefusal('') };
}
