import { openAddress } from '../links';
import { simulate } from '../simulation';

/** Opens the computer's own messages with a text for these numbers, where it has any. */
export async function composeMessage(numbers: string[], text: string): Promise<void> {
  simulate({ handedOn: { to: numbers, text } });
  // Contacts hold whatever somebody wrote there, which must not become another text or receiver.
  const to = numbers.map((number) => encodeURIComponent(number).replaceAll('%2B', '+'));
  await openAddress(`sms:${to.join(',')}?&body=${encodeURIComponent(text)}`);
}

/** Hands a text on the way that the browser has for it; one that has none opens a new e-mail. */
export async function shareText(text: string): Promise<void> {
  simulate({ handedOn: { text } });
  if ('share' in navigator) await navigator.share({ text });
  else await openAddress(`mailto:?body=${encodeURIComponent(text)}`);
}
