import { defineCase, WalletGQL } from '@/api';

/** Whether a PIN is the member's wallet PIN. */
export const checkWalletPin = defineCase(
  'payment./validateWalletPin',
  WalletGQL.WalletPinMutation,
  {
    isSecret: true,
    takes: ({ result }) => result === true,
  },
);
