import { type KeyOf, translatorOf } from '@/core';

export const translate = translatorOf({
  payment: {
    removeCard: { title: 'Remove Card' },
  },
  home: { paymentShortcuts: { more: 'More' } },
  wallet: {
    cardDetail: {
      load: 'Load',
      paymentQR: 'Payment\nQR',
      scanQR: 'Scan QR',
      transfer: 'Transfer',
      withdraw: 'Withdraw',
      withdrawBankOrStoreDesc: 'Withdraw cash through your bank account or in-store',
      payWithNFC: 'Pay With NFC',
      payWithNFCDesc: 'See this sign? Hold your phone to the NFC reader',
      refund: 'Refund',
      refundDesc: 'Show the QR code to the staff to refund',
      receive: 'Receive',
      receiveDesc: 'Show QR code for Sender to scan',
      manageLinkedNfc: 'Manage linked devices',
      managementNFCDesc: "You can change your device's settings",
      accountLimit: 'Account Limits',
      accountLimitDesc: 'View your holding, daily, and monthly account limits',
    },
    addCard: 'Add Cards',
    giftcard: { expiryDate: 'Expiry Date: {{date}}', redemptionHistory: 'Redemption History' },
    addCreditCard: {
      titleKycVerify: 'KYC Verification',
      msgKycFail: 'You need to get KYC verified to access this feature.',
      msgKycPending:
        'Your documents are being reviewed. You need to get KYC verified to access this feature.',
      btnGetKYCVerified: 'Get KYC Verified',
    },
  },
  coupons: { noCouponFound: 'No coupon found' },
  ticket: { noTicketFound: 'No ticket found' },
  addSavingCard: { addCardSuccess: 'Added card successfully!' },
});

export type TextKey = KeyOf<typeof translate>;
