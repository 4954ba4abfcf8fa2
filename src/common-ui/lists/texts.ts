import { translatorOf } from '@/core';

export const translate = translatorOf({ lists: { refresh: 'Refresh' } });
