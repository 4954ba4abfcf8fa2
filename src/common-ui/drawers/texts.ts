import { type KeyOf, translatorOf } from '@/core';

export const translate = translatorOf({
  storeDetail: { cashback: { payAtLeast: 'Pay at least', reward: 'Reward' } },
});

export type TextKey = KeyOf<typeof translate>;
