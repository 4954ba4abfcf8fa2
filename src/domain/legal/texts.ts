import { translatorOf } from '@/core';

export const translate = translatorOf({
  about: { termsAndConditions: 'Terms and Conditions', privacyPolicy: 'Privacy Policy' },
  consent: { terms: 'Terms & Conditions', and: 'and' },
});
