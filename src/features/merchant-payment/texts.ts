import { type KeyOf, translatorOf } from '@/core';

export const translate = translatorOf({
  payment: {
    scanQr: {
      title: 'Scan QR',
      enterCode: 'Enter Code Manually',
      enterCodeGuideLine: 'Type code here to pay',
      invalidCode: 'Invalid code.',
      confirmButton: 'OK',
      permissionRequire: 'Please grant permission to access the camera for scanning QR code.',
      noCamera: 'No camera is available. You can enter the code manually.',
    },
  },
});

export type TextKey = KeyOf<typeof translate>;
