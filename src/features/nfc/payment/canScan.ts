import { PopupManager, translate as common } from '@/core';
import { nfc } from '@/platform/nfc';
import { soundReceiver } from '@/platform/sound-receiver';
import { translate } from '../texts';

/** Whether the phone can pay at a terminal now. The member is told what it lacks. */
export async function canScan(): Promise<boolean> {
  const state = soundReceiver.isAvailable() ? await nfc.state() : 'missing';
  if (state === 'on') return true;
  const title = translate('home.paymentShortcuts.payWithNFC');
  if (state === 'missing')
    PopupManager.instance?.show({
      title,
      message: translate('nfc.alert_message_device_not_support'),
      confirmButton: { text: common('ok') },
    });
  else
    PopupManager.instance?.show({
      title,
      message: translate('nfc.alert_message_nfc_is_off'),
      confirmButton: { text: common('openSettings'), onPress: () => void nfc.openSettings() },
      cancelButton: { text: common('cancel') },
    });
  return false;
}
