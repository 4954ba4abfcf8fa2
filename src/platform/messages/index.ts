import { Share } from 'react-native';
import { manufacturer } from 'expo-device';
import { os } from '../os';

const joinsByComma = /samsung/i.test(manufacturer ?? '');

/** Contacts hold whatever somebody wrote there. Behind these an Android phone reads another receiver, or none. */
const dialled = (number: string) => number.replace(/[,;#?].*/s, '').trim();

/** Opens the phone's own messages with a text for these numbers. The member sends it, or doesn't. */
export async function composeMessage(numbers: string[], text: string): Promise<void> {
  // A build without the module still starts.
  const { sendSMSAsync } = await import('expo-sms');
  // The module joins them by semicolons, which these phones take for one long number.
  const isOneText = os() === 'android' && joinsByComma;
  const to = numbers.map(dialled).filter(Boolean);
  await sendSMSAsync(isOneText ? to.join(',') : to, text);
}

/** Hands a text to whatever the member chooses on the system's share sheet. */
export async function shareText(text: string): Promise<void> {
  await Share.share({ message: text });
}
