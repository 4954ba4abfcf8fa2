import { type KeyOf, translatorOf } from '@/core';

export const translate = translatorOf({
  drawers: { payAtLeast: 'Pay at least', reward: 'Reward' },
});

export type TextKey = KeyOf<typeof translate>;
