import { AuthenticationGQL, defineCase, KycGQL } from '@/api';
import type { ResultOf } from '@/api/registry';
import { store, updateKycStatus } from '@/core';
import { KYCStatus } from '@/domain/identity/status';

/** What the server tells of the documents that were turned down. */
export type EarlierSubmission = ResultOf<typeof KycGQL.InfoResubmitKycQuery>;

/** The countries whose documents are accepted, with their states or islands. */
export const getCountryAndState = defineCase(
  'kyc/getCountryAndState',
  KycGQL.FindCountriesWithStatesAndCitiesQuery,
  { takes: ({ result }) => result ?? [] },
);

/** Sends who the member is, with the pictures of the document. */
export const sendKycVerification = defineCase(
  'kyc/sendKycVerification',
  KycGQL.KycVerificationMutation,
  // The documents are with those who look at them, and every screen says so at once.
  { applies: () => void store.dispatch(updateKycStatus({ status: KYCStatus.PENDING })) },
);

/** Sends who the member is, where the platform takes no pictures: what follows is for the server to say. */
export const updateKycLevel2 = defineCase(
  'kyc/updateKycLevel2',
  AuthenticationGQL.UpdateAccountMutation,
);

export const getReasonKyc = defineCase('kyc/getReasonKyc', KycGQL.InfoReasonKycQuery);

export const getInfoResubmitKyc = defineCase('kyc/getInfoResubmitKyc', KycGQL.InfoResubmitKycQuery);

/** What there is to choose from, for a question that the platform knows by its number. */
export const getCodeOptionDataByOptionType = defineCase(
  'kyc/getCodeOptionDataByOptionType',
  KycGQL.GetCodeOptionDataByOptionTypeQuery,
  { takes: ({ result }) => result ?? [] },
);

/** Opens a session at the vendor. */
export const initializeKycToken = defineCase(
  'KycVerificationReducer/initializeKycToken',
  KycGQL.InitiateKycTokenSessionMutation,
  { takes: ({ result }) => result?.token ?? '' },
);

/** Tells the platform which check at the vendor is the member's. What comes of it, the server says. */
export const finalizeKycSession = defineCase(
  'KycVerificationReducer/finalizeKycSession',
  KycGQL.FinalizeKycSession,
);

export const getKycLimitInfo = defineCase(
  'KycVerificationReducer/getKycLimitInfo',
  KycGQL.GetKycLimitInfo,
);

/** Has the vendor check the member, without a session that is opened here. */
export const requestJumio = defineCase('kyc/requestJumio', KycGQL.RequestKycByJumioMutation);

/** The same for documents that are at hand. Gives the number of the check at the vendor. */
export const verifyKYCDocument = defineCase('kyc/verifyKYCDocument', KycGQL.PerformVerifyMutation);
