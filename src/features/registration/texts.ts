import { type KeyOf, translatorOf } from '@/core';

export const translate = translatorOf({
  registration: {
    signUp: 'Sign Up',
    signUpDescription: 'We’ll send a verification code to this email and phone number.',
    enterYourEmail: 'Enter your email',
    titleSetYourPassword: 'Set your password',
    subTitleSetYourPassword: 'The password is necessary to protect your private information.',
    buttonSetYourPassword: 'Set password',
    descriptionValidationYourPassword:
      'Your password must be at least 8 characters long, no more than 19 characters.',
    containAtLeast: 'Contain at least:',
    titleAwesome: 'Awesome!',
    lbAwesomeInfo:
      "You're all set! Explore the world of e-commerce and financial management hassle-free.",
    titleGetStarted: 'Get Started',
  },
  getStarted: {
    title: 'Get Started',
    subTitle: 'Your information is safe with us.',
    plEmail: 'name@example.com',
    remind: 'By tapping “Next”, you agree to the',
    msgRegisterNewAccount: 'Register new account with {{email}}',
    descriptionRegisterAccount: 'A verification code (OTP) will be sent to this email.',
  },
  register: 'Register',
  username: { title: 'Please enter Username' },
  enterOtp: {
    title: 'Enter OTP',
    subTitle: 'Enter 4 digits verification code sent to your email.',
    resendIn: 'Resend OTP in',
    resendOtpIn: 'Resend OTP in: ',
    second: 'sec',
  },
  password: {
    name: 'Password',
    setPassword: 'Set Password',
    confirmPassword: 'Confirm Password',
    verifyNewPassword: 'Verify new password',
    remind: 'The password is necessary to protect your private information.',
    plPassword: 'Enter your password',
  },
  verificationCode: {
    enterVerificationCode: 'Enter Verification Code',
    enterVerificationCodeSentToYourEmail: 'Enter verification code sent to your email.',
    enterVerificationCodeSentTo: 'Enter verification code sent to',
    theNewVerificationCodeCannotBeResentUntilTheCountdownTimerExpires:
      'The new verification code cannot be resent until the countdown timer expires.',
  },
  setPin: {
    title: 'Set Wallet PIN',
    subTitle: 'This PIN will be used to authorize your transactions.',
  },
  confirmPin: {
    title: 'Confirm Wallet PIN',
    subTitle: 'This PIN will be used to authorize your transactions.',
  },
  completeYourProfile: {
    title: 'Complete your profile',
    subTitle: 'My friend! Please fill out the following information to complete your registration.',
    titleFirstName: 'First Name',
    titleLastName: 'Last Name',
    titlePublicName: 'Public Name',
    titleGender: 'Gender',
    titleDOB: 'Date of Birth',
    plDateDOB: 'MM/DD/YYYY',
    titleCountry: 'Country',
    titleIsland: 'Island',
    btnFinish: 'Finish',
    accountIsReady: 'Your account is ready. Please sign in with your new password.',
    firstChoiceCounts:
      'Your account was ready before, with the password and the wallet PIN that you chose first.',
  },
  about: { remind: { confirm: 'By tapping Finish, you agree to the' } },
  email: 'Email',
  phoneNumber: 'Phone Number',
});

export type TextKey = KeyOf<typeof translate>;
