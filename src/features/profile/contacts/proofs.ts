import { showError } from '@/api';
import { appEvents, EventKeys, handOver, NavigationService } from '@/core';
import { askForCode, type CodeAsked } from '@/domain/one-time-codes/askForCode';
import { type NewContact, requestOTP } from '../profileCases';

/** What the server takes as proof of a new e-mail address and a new phone; empty for what is the old one. */
export type Proofs = { nonceEmail: string; noncePhone: string };

export const sendCode = (contact: NewContact): Promise<CodeAsked> =>
  askForCode((proof) => requestOTP({ ...contact, ...proof }));

// None of these screens is a destination to come back to: the profile is.
const open = NavigationService.navigateWithoutAuthentication;

/** Sends the first code, and opens the screen that takes it. `hearProofs` tells how that ends. */
export async function askForProofs({ email, phone }: { email: string; phone: string }) {
  const asked = await sendCode(email ? { email } : { phoneNumber: phone });
  if (asked.kind === 'refused') return showError(asked.outcome, { useServerMessage: true });
  if (asked.kind === 'givenUp') return;
  const { remainingTime } = asked;
  if (email) return open('verifyEmailOTPScreen', { email, phone, remainingTime });
  handOver('verifyPhoneOTPScreen', { nonceEmail: '' });
  open('verifyPhoneOTPScreen', { phone, remainingTime });
}

/** The e-mail address is proved, which is good whatever becomes of the phone's first code. */
export async function goOnWithPhone(nonceEmail: string, phone: string) {
  const asked = await sendCode({ phoneNumber: phone });
  handOver('verifyPhoneOTPScreen', { nonceEmail });
  const remainingTime = 'remainingTime' in asked ? asked.remainingTime : 0;
  // Back from there leads to the profile.
  NavigationService.replace('verifyPhoneOTPScreen', { phone, remainingTime });
  if (asked.kind === 'refused') showError(asked.outcome, { useServerMessage: true });
}

/** Back to the profile, which is saved with them. */
export function reportProofs(proofs: Proofs) {
  NavigationService.goBack();
  appEvents.emit(EventKeys.updateUserProfile, proofs);
}

export function hearProofs(hear: (proofs: Proofs) => void) {
  const listener = appEvents.addListener(EventKeys.updateUserProfile, hear);
  return () => listener.remove();
}
