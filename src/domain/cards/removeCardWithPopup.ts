import { showError } from '@/api';
import { confirmAndRun } from '@/core';
import { refreshCardList, removeCard } from './cardCases';
import type { CardRecord } from './cardRecord';
import { translate } from './texts';

/** Gives whether it is gone, or why not. */
async function remove(accountToken: string) {
  const outcome = await removeCard({ accountToken });
  if (!('failure' in outcome)) return outcome;
  // It may have gone all the same, now or from another device: the list tells.
  const cards = await refreshCardList();
  const isGone =
    cards.kind === 'accepted' &&
    !cards.result.some(({ tokenValue }) => tokenValue === accountToken);
  return isGone ? ({ kind: 'accepted' } as const) : outcome;
}

/** Removes a card once the member has confirmed it: true when it is gone. */
export async function removeCardWithPopup({ tokenValue }: Pick<CardRecord, 'tokenValue'>) {
  const outcome = await confirmAndRun(
    {
      title: translate('payment.removeCard.title'),
      message: translate('payment.removeCard.popupMessage'),
      cancelButton: { text: translate('cancel') },
      confirmButton: { text: translate('remove'), mode: 'error' },
    },
    () => remove(tokenValue ?? ''),
  );
  if (!outcome) return false;
  if (outcome.kind === 'accepted') return true;
  showError(outcome);
  return false;
}
