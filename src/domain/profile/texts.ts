import { translatorOf } from '@/core';

export const translate = translatorOf({
  gender: {
    title: 'Gender',
    male: 'Male',
    female: 'Female',
    notTold: 'Prefer not to tell',
  },
});
