import { translatorOf } from '@/core';

export const translate = translatorOf({
  home: { paymentShortCut: { btnPaymentQR: 'Payment QR' } },
});
