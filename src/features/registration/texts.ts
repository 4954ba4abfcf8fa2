import { translatorOf } from '@/core';

export const translate = translatorOf({
  registration: {
    signUp: 'Sign Up',
    signUpDescription: 'We’ll send a verification code to this email and phone number.',
    enterYourEmail: 'Enter your email',
    titleSetYourPassword: 'Set your password',
    subTitleSetYourPassword: 'The password is necessary to protect your private information.',
    buttonSetYourPassword: 'Set password',
  },
  verificationCode: {
    enterVerificationCode: 'Enter Verification Code',
    enterVerificationCodeSentToYourEmail: 'Enter verification code sent to your email.',
    enterVerificationCodeSentTo: 'Enter verification code sent to',
  },
  setPin: {
    title: 'Set Wallet PIN',
    subTitle: 'This PIN will be used to authorize your transactions.',
  },
  confirmPin: {
    title: 'Confirm Wallet PIN',
    subTitle: 'This PIN will be used to authorize your transactions.',
  },
  email: 'Email',
  phoneNumber: 'Phone Number',
});
