import { PopupManager } from '@/core';
import { translate } from './texts';

/** The answer to a change was lost: the member may have to try which of the two holds now. */
export const sayUnconfirmed = (change: 'verifyNewPin' | 'changePassword') =>
  void PopupManager.instance?.show({
    message: translate(`${change}.unconfirmed`),
    confirmButton: { text: translate('ok') },
  });
