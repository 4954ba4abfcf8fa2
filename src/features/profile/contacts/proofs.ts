import { type Outcome, showError, statusCodeOf } from '@/api';
import { appEvents, EventKeys, NavigationService } from '@/core';
import { askUncounted, type CodeAsked } from '@/domain/one-time-codes/askForCode';
import { type NewContact, requestOTP } from '../profileCases';

/** As the service that sends and checks the codes numbers its refusals. */
const codeRefusal = /^11110\d\d$/;

/** Each is empty where it is the old one. */
export type Contacts = { email: string; phone: string };
/** What the server takes as proof of a new e-mail address and a new phone; empty for what is the old one. */
export type Proofs = { nonceEmail: string; noncePhone: string };

/**
 * What the member has proved stays proved until it is saved: nobody enters a code twice because a save has
 * failed, or because the other contact was mistyped.
 */
export function createProofs() {
  const nonces = new Map<string, string>();
  let wereRefused = false;
  return {
    add({ email, phone }: Contacts, { nonceEmail, noncePhone }: Partial<Proofs>) {
      if (nonceEmail) nonces.set(email, nonceEmail);
      if (noncePhone) nonces.set(phone, noncePhone);
      wereRefused = false;
    },
    missingOf: ({ email, phone }: Contacts): Contacts => ({
      email: nonces.has(email) ? '' : email,
      phone: nonces.has(phone) ? '' : phone,
    }),
    of: ({ email, phone }: Contacts): Proofs => ({
      nonceEmail: nonces.get(email) ?? '',
      noncePhone: nonces.get(phone) ?? '',
    }),
    /**
     * Where the server doesn't say that it is the proof, it will be something else that it is against the first
     * time. After that they may be spent.
     */
    refused(outcome: Outcome<unknown>) {
      if (wereRefused || codeRefusal.test(String(statusCodeOf(outcome)))) nonces.clear();
      wereRefused = true;
    },
  };
}

export const sendCode = (contact: NewContact): Promise<CodeAsked> =>
  askUncounted((proof) => requestOTP({ ...contact, ...proof }));

// None of these screens is a destination to come back to: the profile is.
const open = NavigationService.navigateWithoutAuthentication;

/**
 * Sends the first code, and opens the screen that takes it, unless the member has left the profile
 * meanwhile. `hearProofs` tells how that ends.
 */
export async function askForProofs({ email, phone }: Contacts, isInFront: () => boolean) {
  const asked = await sendCode(email ? { email } : { phoneNumber: phone });
  if (!isInFront()) return;
  if (asked.kind === 'refused') return showError(asked.outcome, { useServerMessage: true });
  if (asked.kind === 'givenUp') return;
  const { remainingTime } = asked;
  if (email) open('verifyEmailOTPScreen', { email, phone, remainingTime });
  else open('verifyPhoneOTPScreen', { phone, remainingTime });
}

/** The e-mail address is proved, which is good whatever becomes of the phone's first code. */
export async function goOnWithPhone(phone: string, isInFront: () => boolean) {
  const asked = await sendCode({ phoneNumber: phone });
  // What lies in front now is the profile, with what the member has typed, or something else.
  if (!isInFront()) return;
  const remainingTime = 'remainingTime' in asked ? asked.remainingTime : 0;
  // Back from there leads to the profile.
  NavigationService.replace('verifyPhoneOTPScreen', { phone, remainingTime });
  if (asked.kind === 'refused') showError(asked.outcome, { useServerMessage: true });
}

/** To the profile, which is saved once nothing is left to prove. */
export const reportProof = (proof: Partial<Proofs>) =>
  void appEvents.emit(EventKeys.updateUserProfile, proof);

export function hearProofs(hear: (proof: Partial<Proofs>) => void) {
  const listener = appEvents.addListener(EventKeys.updateUserProfile, hear);
  return () => listener.remove();
}
