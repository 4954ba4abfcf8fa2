import { getKycIdentificationProviderCode, store } from '@/core';

/** Who looks at the documents: an outside vendor with screens of its own, or the platform. */
export const KycIdentificationProviderCode = { KYC001: 'KYC001', KYC002: 'KYC002' } as const;

type Root = Parameters<typeof getKycIdentificationProviderCode>[0];

const isWithVendor = () =>
  getKycIdentificationProviderCode(store.getState<Root>()) === KycIdentificationProviderCode.KYC001;

/** Where a member starts to prove who they are. */
export const firstStep = () =>
  isWithVendor() ? 'kycGeneralInfoScreen' : 'documentInstructionStep';

/** Where one whose documents were turned down tries again. */
export const anotherTry = () => (isWithVendor() ? 'kycGeneralInfoScreen' : 'resubmitKycStep');
