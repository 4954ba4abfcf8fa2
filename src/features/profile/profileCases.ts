import { AccountManagementGQL, defineCase, invoke, NotSent, sessionsEnded } from '@/api';
import type { Entry } from '@/api/registry';
import type { CaptchaProof } from '@/domain/one-time-codes/askForCode';
import { Biometrics } from '@/features/biometrics/offers';

const { UpdateUserProfile } = AccountManagementGQL;

/** What a member wants to be reached by from now on. */
export type NewContact = { email: string } | { phoneNumber: string };

const type = 'UPDATE_PROFILE';

/** Sends a one-time code there. */
export const requestOTP = defineCase(
  'updateProfileVerifyOTP/requestOTP',
  AccountManagementGQL.DeliverResetPasswordOTP,
  { isSecret: true, input: (given: NewContact & CaptchaProof) => ({ ...given, type }) },
);

/** Gives the proof that the profile is saved with. */
export const verifyOTP = defineCase(
  'updateProfileVerifyOTP/verifyOTP',
  AccountManagementGQL.VerifyResetPasswordOTP,
  {
    isSecret: true,
    input: (given: NewContact & { otp: string }) => ({ ...given, type }),
    takes({ result }) {
      if (!result?.nonce) throw new Error('A right code gave no proof');
      return result.nonce;
    },
  },
);

export const uploadImagePlim = defineCase(
  'profileDetails/uploadImagePlim',
  AccountManagementGQL.UploadImagePlim,
);

type Update = typeof UpdateUserProfile extends Entry<unknown, infer Asked> ? Asked : never;

/** The stored sign-in is only read as it leaves: without a connection it isn't kept waiting. */
export const updateUserProfile = defineCase(
  'profileDetails/updateUserProfile',
  async (given: Omit<Update, 'refreshToken'>) => {
    const session = sessionsEnded();
    const refreshToken = (await Biometrics.getRefreshToken()) ?? '';
    // It would go out in the name of whoever has signed in while the store was slow.
    if (session !== sessionsEnded()) throw new NotSent('sessionOver');
    return (await invoke(UpdateUserProfile, { ...given, refreshToken })).result;
  },
  {
    isSecret: ({ nonceEmail, noncePhone }) => !!nonceEmail || !!noncePhone,
    toldLater: ({ email, nonceEmail }) => (nonceEmail ? { what: 'email', email } : undefined),
  },
);
