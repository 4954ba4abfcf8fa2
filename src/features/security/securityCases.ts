import { AuthenticationGQL, defineCase } from '@/api';
import { AppConfig, memberId, sessionId } from '@/core';

/** The code of an answer that was accepted and says that the old PIN still holds. */
export const pinNotSaved = 'pin_not_saved';

export const updatePinByUserId = defineCase(
  'Security/updatePinByUserId',
  AuthenticationGQL.UpdatePinByUserId,
  {
    isSecret: true,
    toldLater: 'pin',
    takes({ result }) {
      if (result !== 'SUCCESS') throw { statusCode: pinNotSaved };
    },
    input: (pins: { pin: string; newPin: string }) => ({
      ...pins,
      sessionID: sessionId(),
      idUsers: String(memberId()),
      keyStore: AppConfig.SERVER_KEYSTORE,
    }),
  },
);

export const forgotWalletPin = defineCase(
  'Security/forgotWalletPin',
  AuthenticationGQL.ForgotWalletPin,
);

/** Gives whether the account is gone. */
export const deregisterUser = defineCase(
  'Security/deregisterUser',
  AuthenticationGQL.DeregisterUser,
  { isFinal: true, takes: ({ result }) => result?.status === 'INACTIVE' },
);
