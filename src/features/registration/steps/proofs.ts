import type { Outcome } from '@/api';
import { NavigationService, PhoneUtils, type RouteKey } from '@/core';
import { type CodeAsked, askForCode } from '@/domain/one-time-codes/askForCode';
import { newcomer } from '../newcomer';
import { reDeliverOtp, reDeliverSmsOtp, verifyOtp, verifySmsOtp } from '../registrationCases';

const open = NavigationService.navigateWithoutAuthentication;

function addresses() {
  const { email, phone } = newcomer.get();
  const phoneNumber = PhoneUtils.joinCallingCode(phone.callingCode, phone.phoneNumber);
  return { email, phoneNumber };
}

type Proof = {
  /** Asks whether the code is right, and goes on if it is. */
  check(otp: string): Promise<Outcome<unknown>>;
  send(): Promise<CodeAsked>;
};

/** How each of the two addresses is proved. */
export const proofs = {
  confirmOtpOfEmailScreen: {
    async check(otp) {
      const outcome = await verifyOtp({ ...addresses(), otp });
      if (outcome.kind === 'accepted') {
        newcomer.tell({ nonceEmail: outcome.result?.nonce ?? '' });
        const remainingTime = Number(outcome.result?.remainingTime) || 60;
        open('confirmOtpOfPhoneScreen', { remainingTime });
      }
      return outcome;
    },
    send: () => askForCode((proof) => reDeliverOtp({ email: addresses().email, ...proof })),
  },
  confirmOtpOfPhoneScreen: {
    async check(otp) {
      const { phoneNumber } = addresses();
      const outcome = await verifySmsOtp({ phoneNumber, otp });
      if (outcome.kind === 'accepted') {
        newcomer.tell({ noncePhone: outcome.result?.nonce ?? '' });
        open('setYourPasswordScreen');
      }
      return outcome;
    },
    send: () =>
      askForCode((proof) => reDeliverSmsOtp({ phoneNumber: addresses().phoneNumber, ...proof })),
  },
} as const satisfies Partial<Record<RouteKey, Proof>>;
