import { AccountManagementGQL, defineCase, forgetOlderPasswords } from '@/api';
import type { CaptchaProof } from '@/domain/one-time-codes/askForCode';

/** Whose password it is: by e-mail or by phone, never both. */
export type Contact = { email: string } | { phoneNumber: string };

const type = 'FORGOT_PASSWORD';
const guest = { isSecret: true, isCheckSessionLogin: false } as const;

export const resetPassword = defineCase(
  'forgotPassword/resetPassword',
  AccountManagementGQL.ResetPassword,
  {
    ...guest,
    // Its proof is good for one use.
    isFinal: true,
    counts: 'first',
    applies: (result, owner) => void (result === 'SUCCESS' && forgetOlderPasswords(owner)),
  },
);

export const deliverResetCode = defineCase(
  'forgotPassword/deliverOtp',
  AccountManagementGQL.DeliverResetPasswordOTP,
  { ...guest, input: (given: Contact & CaptchaProof) => ({ ...given, type }) },
);

/** Gives the proof that lets its owner set a new password. */
export const verifyResetCode = defineCase(
  'forgotPassword/verifyOtp',
  AccountManagementGQL.VerifyResetPasswordOTP,
  {
    ...guest,
    input: (given: Contact & { otp: string }) => ({ ...given, type }),
    takes: ({ result }) => result?.nonce ?? '',
  },
);
