import { translatorOf } from '@/core';

export const translate = translatorOf({
  buyProduct: {
    productDetail: {
      productDescription: 'Product Description',
      seeLess: 'See Less',
      openPicture: 'Picture {{place}} in full',
    },
  },
  home: {
    featuredProducts: {
      cashbackPoint: 'Cashback\nPoint',
      cashbackPoints: 'Cashback\nPoints',
    },
  },
});
