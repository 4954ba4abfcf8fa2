import { defineCase, KycGQL, onChange } from '@/api';
import { ApplicationActions, store } from '@/core';

/** Who looks at a member's documents. Unless the server says so, it stays who it was. */
export const getKycIdentificationMethod = defineCase(
  'KycVerificationReducer/getKycIdentificationMethod',
  KycGQL.GetKycIdentificationMethod,
  {
    isBackground: true,
    takes({ result }) {
      if (!result) throw new Error('The answer names no provider');
      return result;
    },
    applies: ({ providerCode }) =>
      void store.dispatch(ApplicationActions.setKycIdentificationProviderCode(providerCode ?? '')),
  },
);

export const followProvider = () =>
  void onChange(['getKYCMethod'], () => void getKycIdentificationMethod());
