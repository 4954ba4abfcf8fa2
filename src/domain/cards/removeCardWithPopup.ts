import { showError } from '@/api';
import { PopupManager } from '@/core';
import { refreshCardList, removeCard } from './cardCases';
import type { CardRecord } from './cardRecord';
import { translate } from './texts';

/**
 * Removes a card once the member has confirmed it: true when it is gone. The popup stays, busy, until the
 * server has answered.
 */
export const removeCardWithPopup = ({ tokenValue }: Pick<CardRecord, 'tokenValue'>) =>
  new Promise<boolean>((resolve) => {
    let isOpen = true;
    let isConfirmed = false;

    async function remove() {
      isConfirmed = true;
      const outcome = await removeCard({ accountToken: tokenValue ?? '' });
      // Another popup may stand in its place by now.
      if (isOpen) PopupManager.instance?.hide();
      showError(outcome);
      // It may have gone all the same, now or from another device.
      if ('failure' in outcome) void refreshCardList();
      resolve(outcome.kind === 'accepted');
    }

    PopupManager.instance?.show({
      title: translate('payment.removeCard.title'),
      message: translate('payment.removeCard.popupMessage'),
      cancelButton: { text: translate('cancel') },
      confirmButton: {
        text: translate('remove'),
        mode: 'error',
        loading: true,
        isPreventModal: true,
        onPress: () => void remove(),
      },
      onGone() {
        isOpen = false;
        if (!isConfirmed) resolve(false);
      },
    });
  });
