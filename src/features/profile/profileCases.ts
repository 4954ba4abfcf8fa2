import { AccountManagementGQL, defineCase } from '@/api';
import type { CaptchaProof } from '@/domain/one-time-codes/askForCode';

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

export const updateUserProfile = defineCase(
  'profileDetails/updateUserProfile',
  AccountManagementGQL.UpdateUserProfile,
  { isSecret: true },
);
