import { translatorOf } from '@/core';

export const translate = translatorOf({
  payment: {
    paymentMethod: 'Payment Method',
    paymentMethodQWV: {
      titlePaymentMethod: 'Debit/Credit Card',
      loadWithCard: 'Load with Debit or Credit Card',
      loadWithCardSub: 'Load your Cash Card through Visa, Mastercard',
      loadWithStore: 'Load at QWV partner store',
      loadWithStoreSub: 'Load your Cash Card with Cash, Debit, or Credit card at a partner store',
      loadWithPoints: 'Load with Points',
      loadWithPointsSub: 'Load your Cash Card with your points',
    },
    loadWithSavingCard: { exchangeText: 'Exchange rate: ' },
    loadWithPoints: {
      points: 'points',
      useMaximumPoints: 'Use maximum points',
      exchangeText: 'Exchange rate: 1 point = ',
      youWillGet: 'You will get',
      title: 'Load with Points',
      loadWithPointsDecs: 'Load your Cash Card with your Points',
    },
    loadInStore: { title: 'Load in Store' },
    refundInStore: { title: 'Refund in Store' },
  },
  otp: {
    title: 'Enter your OTP',
    description: 'Enter 4 digit number that we send to your phone number ending with ',
    resendOTPCountdown: 'Resend OTP in',
  },
});
