import { type KeyOf, translatorOf } from '@/core';

export const translate = translatorOf({
  accountLimit: {
    dailyTransactionLimit: 'Daily Transaction Limit',
    monthlyTransactionLimit: 'Monthly Transaction Limit',
    yearlyTransactionLimit: 'Yearly Transaction Limit',
    dailyLoadLimit: 'Daily Load Limit',
    holdingLimit: 'Holding Limit',
  },
  drawers: { paymentMethod: 'Payment Method' },
});

export type TextKey = KeyOf<typeof translate>;
