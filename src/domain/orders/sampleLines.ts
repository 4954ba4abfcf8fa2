import { samplePicture } from '@/common-ui';
import type { Line } from './line';

/** For the catalogue. */
export const sampleLines: Line[] = [
  {
    title: 'Straw hat, woven by hand on Andros, with a band of your choice',
    imagePreview: samplePicture(
      '#FBE9C8',
      '<path fill="#B9853A" d="M1 6c1-1 2-1 2-1q1-3 3 0s1 0 2 1z"/>',
    ),
    productVariantAttributes: [{ value: { value: 'Blue' } }, { value: { value: 'M' } }],
    discountPrice: 19.6,
    priceWithoutDiscount: 24.5,
    quantity: 2,
  },
  {
    title: 'Island Coffee Beans',
    imagePreview: samplePicture('#EADBC8', '<path fill="#6F4B2C" d="M3 2h3l1 5H2z"/>'),
    listAttribute: [{ lstAttributeValue: [{ valueAttribute: 'Dark roast' }] }],
    discountPrice: 12.75,
    priceWithoutDiscount: 12.75,
    quantity: 3,
  },
  {
    title: 'Sea Salt',
    imagePreview: samplePicture('#D8EEF4', '<path fill="#4A90A8" d="M3 3h3l1 4H2z"/>'),
    discountPrice: 4.99,
    priceWithoutDiscount: 4.99,
    quantity: 1,
    isGift: true,
  },
];
