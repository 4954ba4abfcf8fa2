import { translatorOf } from '@/core';

export const translate = translatorOf({
  buyProduct: {
    productDetail: {
      productDescription: 'Product Description',
      seeLess: 'See Less',
      openPictures: 'Pictures in full',
      pictures: 'Pictures and videos',
    },
  },
  home: {
    featuredProducts: {
      cashbackPoint: 'Cashback\nPoint',
      cashbackPoints: 'Cashback\nPoints',
    },
  },
});
