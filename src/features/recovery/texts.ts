import { translatorOf } from '@/core';

export const translate = translatorOf({
  forgotPassword: {
    verifyEmail: {
      title: 'Enter your email',
      content: "We'll send a verification code to this email.",
      placeholder: 'Enter your email',
    },
    resetPassword: {
      title: 'Reset password',
      content: 'The password is necessary to protect your private information.',
      done: 'Your new password is set. Please sign in with it.',
      maybeDone:
        'Your new password may be set already. Please sign in with it, or ask for another code.',
    },
    sendVerificationCodeByProvider:
      'We’ll send a verification code to the information you provided.',
    otpReceivingMethodLabel: 'OTP Receiving Method',
    enterEmail: 'Enter email',
  },
  verificationCode: {
    enterVerificationCode: 'Enter Verification Code',
    enterVerificationCodeSentToYourEmail: 'Enter verification code sent to your email.',
    enterVerificationCodeSentTo: 'Enter verification code sent to',
  },
  verifyPhone: {
    enterPhoneNumber: 'Enter phone number',
    enterPhoneNumberDescription: 'Enter your phone number to recover your email.',
    success: 'A text message with email information has been sent to your phone number',
  },
  email: 'Email',
  phoneNumber: 'Phone Number',
});
