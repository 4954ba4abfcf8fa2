import { PopupManager } from '@/core';
import { translate } from '../texts';

/** Going back from here loses what was photographed. */
export const askToDropPictures = (goBack: () => void) =>
  void PopupManager.instance?.show({
    title: translate('kyc.documentInstruction.titleConfirm'),
    message: translate('kyc.documentInstruction.msgConfirm'),
    cancelButton: { text: translate('cancel') },
    confirmButton: { text: translate('yes'), onPress: goBack },
  });
