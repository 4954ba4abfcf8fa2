import { useState } from 'react';
import { showError } from '@/api';
import { NavigationService, PopupManager, useRouteParams } from '@/core';
import { useAnotherTry, useAppear, useDisAppear, useForm } from '@/common-ui';
import { CreditCardStatus } from '@/domain/cards/vocabulary';
import { initiateCreditCardVerification, verifyCreditCard } from '../addCardCases';
import { translate } from '../texts';
import { useBackToWallet } from '../useBackToWallet';

const toWallet = () => NavigationService.navigate('WalletTab');

const mostTries = 3;

/**
 * Has the small amount charged each time the screen is opened. What was charged once can be told, whatever
 * becomes of a later charge.
 */
function useCharge(cardToken: string) {
  const [isCharged, setCharged] = useState(false);
  const [failure, setFailure] = useState<'notSent' | 'failed'>();
  async function charge() {
    setFailure(undefined);
    const { kind } = await initiateCreditCardVerification({ cardToken });
    if (kind === 'accepted') setCharged(true);
    else setFailure(kind === 'notSent' ? kind : 'failed');
  }
  useAppear(charge);
  // What may have been charged is never charged a second time unasked.
  useAnotherTry(() => failure === 'notSent' && charge());
  return { isCharged, hasFailed: !!failure, charge };
}

/** The member tells what was charged to the card, and so that it is the member's. */
export function useVerifyCreditCard() {
  const { cardToken } = useRouteParams<'verifyCreditCardScreen'>();
  const [triesLeft, setTriesLeft] = useState(mostTries);
  const backToWallet = useBackToWallet();
  const charge = useCharge(cardToken);
  useDisAppear(undefined, [verifyCreditCard]);

  const form = useForm({
    initial: { amount: '' },
    async onSubmit({ amount }) {
      const outcome = await verifyCreditCard({ cardToken, amount: Number(amount) });
      if (outcome.kind !== 'accepted') return showError(outcome);
      if (outcome.result?.cardStatus === CreditCardStatus.VERIFIED)
        return backToWallet(translate('verifyCard.verifySuccess'));
      const number = Number(outcome.result?.remainingOfVerify) || 0;
      setTriesLeft(number);
      // The same amount again would only cost another try.
      form.refuse('amount', translate('verifyCard.errAmount', { number }));
      if (!number) tellOfFailure();
    },
  });
  return { form, ...charge, triesLeft, isRefused: triesLeft < mostTries, skip: toWallet };
}

function tellOfFailure() {
  PopupManager.instance?.show({
    title: translate('verifyCard.remindTitle'),
    message: translate('verifyCard.remindFailed'),
    confirmButton: { text: translate('ok'), onPress: toWallet },
  });
}
