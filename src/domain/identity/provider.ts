import { defineCase, KycGQL, onChange } from '@/api';
import { ApplicationActions, store } from '@/core';

const methodCase = (isBackground: boolean) =>
  defineCase(
    'KycVerificationReducer/getKycIdentificationMethod',
    KycGQL.GetKycIdentificationMethod,
    {
      isBackground,
      takes({ result }) {
        if (!result) throw new Error('The answer names no provider');
        return result;
      },
      applies: ({ providerCode }) =>
        void store.dispatch(
          ApplicationActions.setKycIdentificationProviderCode(providerCode ?? ''),
        ),
    },
  );

/** Who looks at a member's documents, asked for beside a sign-in. */
export const getKycIdentificationMethod = methodCase(true);

/** The same for a member who is about to send them: they go nowhere with anybody else. */
export const findIdentityProvider = methodCase(false);

export const followProvider = () =>
  void onChange(['getKYCMethod'], () => void getKycIdentificationMethod());
