import { type KeyOf, translatorOf } from '@/core';

export const translate = translatorOf({
  dateTime: {
    dateOfBirth: 'Date of Birth',
    from: 'From',
    to: 'To',
    month: 'Month',
    day: 'Day',
    year: 'Year',
    hour: 'Hour',
    minute: 'Minute',
    half: 'AM or PM',
  },
});

export type TextKey = KeyOf<typeof translate>;
