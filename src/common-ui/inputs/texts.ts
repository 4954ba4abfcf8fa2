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
    showPassword: 'Show password',
    hidePassword: 'Hide password',
    scan: 'Scan a QR code',
    searchByVoice: 'Search by voice',
    unlimited: 'Unlimited',
    aboutPoints: 'About these points',
  },
});

export type TextKey = KeyOf<typeof translate>;
