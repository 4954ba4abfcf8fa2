import { translatorOf } from '@/core';

export const translate = translatorOf({
  payment: {
    paymentMethod: 'Payment Method',
    paymentMethodQWV: { titlePaymentMethod: 'Debit/Credit Card' },
    loadWithPoints: {
      title: 'Load with Points',
      loadWithPointsDecs: 'Load your Cash Card with your Points',
    },
    loadInStore: { title: 'Load in Store' },
    refundInStore: { title: 'Refund in Store' },
  },
  otp: {
    title: 'Enter your OTP',
    description: 'Enter 4 digit number that we send to your phone number ending with ',
    invalidCode: 'OTP is invalid.',
    resendOTPCountdown: 'Resend OTP in',
  },
});
