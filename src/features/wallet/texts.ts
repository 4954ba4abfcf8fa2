import { translatorOf } from '@/core';

export const translate = translatorOf({
  wallet: {
    addCard: 'Add Cards',
    addCreditCard: {
      titleKycVerify: 'KYC Verification',
      msgKycFail: 'You need to get KYC verified to access this feature.',
      msgKycPending:
        'Your documents are being reviewed. You need to get KYC verified to access this feature.',
      btnGetKYCVerified: 'Get KYC Verified',
    },
  },
  addSavingCard: { addCardSuccess: 'Added card successfully!' },
});
