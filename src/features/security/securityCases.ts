import { AuthenticationGQL, defineCase } from '@/api';
import { AppConfig, memberId, sessionId } from '@/core';

export const updatePinByUserId = defineCase(
  'Security/updatePinByUserId',
  AuthenticationGQL.UpdatePinByUserId,
  {
    isSecret: true,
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
