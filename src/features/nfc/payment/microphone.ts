import { askedFlag, askOnce, leadToSettings } from '@/core';
import { os } from '@/platform/os';
import { translate } from '../texts';

const asked = askedFlag('first_time_request_permission_audio');
const askedPlainly = askedFlag('NfcServiceCheckPermissionAudioFirstTime');

/** The system's own question, at the very first payment. */
export const askForMicrophone = () => askOnce('microphone', askedPlainly);

/** Why it's needed, for the system's question and for ours. */
export const microphoneTexts = () =>
  os() === 'ios'
    ? { title: '', message: translate('nfc.alert_request_permission_message_ios') }
    : {
        title: translate('nfc.alert_request_permission_title'),
        message: translate('nfc.alert_request_permission_message_android'),
      };

/** Asks once more, with the reason. Whoever refuses that as well is led to the settings from then on. */
export async function mayListen(): Promise<boolean> {
  const wasAsked = asked.wasAsked();
  const status = await askOnce('microphone', asked, {
    ...microphoneTexts(),
    buttonPositive: translate('nfc.alert_request_permission_allow'),
    buttonNegative: translate('nfc.alert_request_permission_do_not_allow'),
  });
  if (status === 'granted') return true;
  if (wasAsked) leadToSettings('microphone', microphoneTexts());
  return false;
}
