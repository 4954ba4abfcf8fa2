import { getKycIdentificationProviderCode, store } from '@/core';
import { findIdentityProvider } from './provider';

/** Who looks at the documents: an outside vendor with screens of its own, or the platform. */
export const KycIdentificationProviderCode = { KYC001: 'KYC001', KYC002: 'KYC002' } as const;

type Root = Parameters<typeof getKycIdentificationProviderCode>[0];

/** As far as the server has said. */
const isWithVendor = () =>
  getKycIdentificationProviderCode(store.getState<Root>()) === KycIdentificationProviderCode.KYC001;

/** Where a member starts to prove who they are, once the server has said who checks that. */
export async function findFirstStep() {
  const found = await findIdentityProvider();
  if (found.kind !== 'accepted') return found;
  const result = isWithVendor() ? 'kycGeneralInfoScreen' : 'documentInstructionStep';
  return { kind: 'accepted', result } as const;
}

/** Where one whose documents were turned down reads why. */
export const anotherTry = () => (isWithVendor() ? 'kycGeneralInfoScreen' : 'resubmitKycStep');
