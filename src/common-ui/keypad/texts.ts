import { type KeyOf, translatorOf } from '@/core';

export const translate = translatorOf({ keypad: { delete: 'Delete' } });

export type TextKey = KeyOf<typeof translate>;
