import { translatorOf } from '@/core';

export const translate = translatorOf({
  captcha: { title: 'Checking that you are a person' },
  contact: { email: 'Email', phoneNumber: 'Phone Number' },
  codeEntry: {
    code: 'Verification code',
    resendCodeIn: 'Resend code in:',
    second: 'sec',
    unconfirmed: 'Your code could not be confirmed. Please ask for another one.',
  },
});
