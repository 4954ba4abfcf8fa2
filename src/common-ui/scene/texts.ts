import { type KeyOf, translatorOf } from '@/core';

export const translate = translatorOf({ scene: { seeMore: 'See More' } });

export type TextKey = KeyOf<typeof translate>;
