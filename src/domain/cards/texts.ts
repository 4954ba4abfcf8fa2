import { type KeyOf, translatorOf } from '@/core';

export const translate = translatorOf({
  payment: {
    paymentMethod: 'Payment Method',
    cashAtStore: 'Cash at store',
    cashAtStoreDesc: 'Supported by all {{appName}} merchants',
    paymentMethodQWV: { exchange: 'Exchange' },
    loadWithPoints: { yourPoints: 'Your Points' },
    loadInStore: {
      cashCard: 'Cash Card',
      sandDollarCard: 'The Sand Dollar Card',
      validThru: 'valid\nthru',
      endingIn: 'ending in',
    },
    removeCard: {
      title: 'Remove Card',
      popupMessage: 'Are you sure you want to remove the card from your wallet?',
    },
    errorMessage: { verifyCard: 'Please verify your {{cardName}} to continue.' },
    cardTitle: {
      sandDollarCard: 'Sand Dollar Card',
      ondaloCashCard: 'Cash Card',
      creditDebitCard: 'Credit/Debit Card',
      bankCard: 'Bank Account',
    },
  },
  cardInfoPaymentApp: {
    titleVPGift: 'Cash Card (Gift)',
    titleVP: 'Cash Card',
    titleMasterCard: 'Master Cash Card',
    titleCC: 'Credit Card',
    titleBA: 'Bank Account',
    titleSD: 'The Sand Dollar Card',
    titleSovereignCardLess: 'Sovereign SD Card',
    titleUnknown: 'Unknown Card',
  },
  cardInfoSocialApp: {
    titleVPGift: 'Cash Card (Gift)',
    titleVP: 'Cash Card',
    titleMasterCard: 'Master Cash Card',
    titleBA: 'Bank Account',
    titleSD: 'The Sand Dollar Card',
    titleUnknown: 'Unknown Card',
  },
  wallet: {
    creditCardStatus: {
      pendingApproval: 'Pending Approval',
      pendingVerification: 'Pending Verification',
      verificationFailed: 'Verification Failed',
    },
  },
  accountLimit: {
    dailyTransactionLimit: 'Daily Transaction Limit',
    monthlyTransactionLimit: 'Monthly Transaction Limit',
    yearlyTransactionLimit: 'Yearly Transaction Limit',
    dailyLoadLimit: 'Daily Load Limit',
    holdingLimit: 'Holding Limit',
  },
});

export type TextKey = KeyOf<typeof translate>;
