import { translatorOf } from '@/core';

export const translate = translatorOf({ merchants: { milesAway: '{{miles}} miles away' } });
