import type { Outcome } from '@/api';
import { NavigationService, PhoneUtils, type RouteKey } from '@/core';
import { type CodeAsked, askUncounted, untilNextCode } from '@/domain/one-time-codes/askForCode';
import { newcomer } from '../newcomer';
import { reDeliverOtp, reDeliverSmsOtp, verifyOtp, verifySmsOtp } from '../registrationCases';

function addresses() {
  const { email, phone } = newcomer.get();
  const phoneNumber = PhoneUtils.joinCallingCode(phone.callingCode, phone.phoneNumber);
  return { email, phoneNumber };
}

type Proven =
  { readonly nonce?: string | null; readonly remainingTime?: unknown } | null | undefined;

type Proof = {
  check(otp: string): Promise<Outcome<Proven>>;
  onRight(proven: Proven): void;
  send(): Promise<CodeAsked>;
};

/** How each of the two addresses is proved. */
export const proofs = {
  confirmOtpOfEmailScreen: {
    check: (otp) => verifyOtp({ ...addresses(), otp }),
    onRight(proven) {
      newcomer.tell({ nonceEmail: proven?.nonce ?? '' });
      const remainingTime = Number(proven?.remainingTime) || untilNextCode;
      // A right code is spent: back from what comes next leads to the contacts.
      NavigationService.replace('confirmOtpOfPhoneScreen', { remainingTime });
    },
    send: () => askUncounted((proof) => reDeliverOtp({ email: addresses().email, ...proof })),
  },
  confirmOtpOfPhoneScreen: {
    check: (otp) => verifySmsOtp({ phoneNumber: addresses().phoneNumber, otp }),
    onRight(proven) {
      newcomer.tell({ noncePhone: proven?.nonce ?? '' });
      NavigationService.replace('setYourPasswordScreen');
    },
    send: () =>
      askUncounted((proof) => reDeliverSmsOtp({ phoneNumber: addresses().phoneNumber, ...proof })),
  },
} as const satisfies Partial<Record<RouteKey, Proof>>;
