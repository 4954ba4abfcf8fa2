import { type KeyOf, translatorOf } from '@/core';

export const translate = translatorOf({
  codes: { qrCode: 'QR code', barcode: 'Barcode', enlarge: 'Show the code larger' },
});

export type TextKey = KeyOf<typeof translate>;
