import { translatorOf } from '@/core';

export const translate = translatorOf({
  gender: {
    title: 'Gender',
    male: 'Male',
    female: 'Female',
    notTold: 'Prefer not to tell',
  },
  birthday: {
    title: 'Date of Birth',
    inFuture:
      'Date of birth cannot be set to a future date. Please enter a valid birth date to continue.',
    tooYoung: 'The date of birth must be greater than 18 years old.',
  },
  residence: {
    country: 'Country',
    plCountry: 'Select your Country',
    titleSelectCountry: 'Select your country',
    island: 'Island',
    state: 'State',
  },
});
