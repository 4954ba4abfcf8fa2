import { type KeyOf, translatorOf } from '@/core';

export const translate = translatorOf({
  inputs: {
    optional: ' (optional)',
    clear: 'Clear',
    amount: 'Amount in {{currency}}',
    max: 'MAX',
    password: 'Password',
    email: 'Email',
    phoneNumber: 'Phone Number',
    phoneExample: 'e.g. 1234567',
    showPassword: 'Show password',
    hidePassword: 'Hide password',
    demands: {
      length: '8 to 19 characters',
      capital: 'One uppercase letter',
      lowercase: 'One lowercase letter',
      number: 'One number',
      specialChar: 'One special character',
      met: 'done',
    },
    scan: 'Scan a QR code',
    searchByVoice: 'Search by voice',
    aboutPoints: 'About these points',
  },
  wallet: { pointsTab: { unLimited: 'Unlimited' } },
});

export type TextKey = KeyOf<typeof translate>;
