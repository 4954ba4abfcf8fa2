import { translatorOf } from '@/core';

export const translate = translatorOf({
  captcha: { title: 'Checking that you are a person' },
  contact: { email: 'Email', phoneNumber: 'Phone Number' },
  codeEntry: {
    code: 'Verification code',
    resendCodeIn: 'Resend code in:',
    second: 'sec',
    stillValid: 'The code that was sent before is still valid.',
    unconfirmed: 'Your code could not be confirmed. Please ask for another one.',
  },
});
