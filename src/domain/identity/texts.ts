import { type KeyOf, translatorOf } from '@/core';

export const translate = translatorOf({
  more: {
    lblLevelOneVerified: 'KYC Unverified',
    lblLevelOneVerifiedDescription: 'Get KYC to enjoy many benefits!',
    lblKycPending: 'KYC Pending',
    lblKycPendingDescription: 'Your documents are being reviewed.',
    lblLevelTwoVerified: 'KYC Verified',
    lblKycFailed: 'KYC Failed',
    lblKycFailedDescription: 'The KYC process failed!',
  },
  kyc: {
    kycResult: {
      reviewingInfo:
        'Your documents are being reviewed. This process can take up to {{day}} days for your documents to be approved.',
    },
  },
});

export type TextKey = KeyOf<typeof translate>;
