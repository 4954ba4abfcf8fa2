import { type KeyOf, translatorOf } from '@/core';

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
  },
  kyc: {
    generalInformation: {
      errFeatureDate:
        'Date of birth cannot be set to a future date. Please enter a valid birth date to continue.',
      errDob: 'The date of birth must be greater than 18 years old.',
    },
  },
  about: {
    remind: {
      confirm: 'By tapping Finish, you agree to the',
      termsAndConditions: 'Terms & Conditions',
      and: 'and',
    },
    privacyPolicy: 'Privacy Policy',
  },
  email: 'Email',
  phoneNumber: 'Phone Number',
});

export type TextKey = KeyOf<typeof translate>;
