import { showError } from '@/api';
import { confirmAndRun } from '@/core';
import { refreshCardList, removeCard } from './cardCases';
import type { CardRecord } from './cardRecord';
import { translate } from './texts';

/** Removes a card once the member has confirmed it: true when it is gone. */
export async function removeCardWithPopup({ tokenValue }: Pick<CardRecord, 'tokenValue'>) {
  const outcome = await confirmAndRun(
    {
      title: translate('payment.removeCard.title'),
      message: translate('payment.removeCard.popupMessage'),
      cancelButton: { text: translate('cancel') },
      confirmButton: { text: translate('remove'), mode: 'error' },
    },
    () => removeCard({ accountToken: tokenValue ?? '' }),
  );
  if (!outcome) return false;
  showError(outcome);
  // It may have gone all the same, now or from another device.
  if ('failure' in outcome) void refreshCardList();
  return outcome.kind === 'accepted';
}
