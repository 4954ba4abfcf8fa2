import { translatorOf } from '@/core';

export const translate = translatorOf({
  home: {
    featuredProducts: {
      cashbackPoint: 'Cashback\nPoint',
      cashbackPoints: 'Cashback\nPoints',
    },
  },
});
