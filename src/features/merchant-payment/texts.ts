import { type KeyOf, translatorOf } from '@/core';

export const translate = translatorOf({
  payment: {
    scanQr: {
      title: 'Scan QR',
      enterAmount: 'Enter Amount',
      enterCode: 'Enter Code Manually',
      enterCodeGuideLine: 'Type code here to pay',
      invalidCode: 'Invalid code.',
      confirmButton: 'OK',
      permissionRequire: 'Please grant permission to access the camera for scanning QR code.',
      noCamera: 'No camera is available. You can enter the code manually.',
    },
    paymentConfirm: { title: 'Confirmation', payAt: 'Pay at', selectGiftCard: 'Select Gift Card' },
  },
  paymentAtStore: {
    enterAmount: { title: 'Enter Amount' },
    confirm: {
      title: 'Payment confirmation',
      cardGone: 'The card that you chose can no longer pay. Please choose another one.',
    },
  },
});

export type TextKey = KeyOf<typeof translate>;
