/*
 * Gives the pieces for choosing a product: carousel media, chips, option values, drawer props and
 * the answer to a purchase. The drawers take their products from `products.ts`, so a change there
 * shows here.
 */
import type { CarouselMediaItem } from '@/common-ui';
import { drawn } from './pictures';
import { locale, productListing, productWithoutOption } from './products';

const film = '/videos/sample.mp4';

/** A film and six pictures. */
export const productCarouselSample: CarouselMediaItem[] = [
  { type: 'VIDEO', fileMp4: film, imageUrl: film, thumbnail: drawn('#177F90') },
  ...Array.from({ length: 6 }, () => ({ type: 'IMAGE', imageUrl: drawn('#C9502C') })),
];

export const dataChipList = [
  { id: 1, value: 'Black', disabled: true },
  { id: 2, value: 'White', disabled: false },
  { id: 3, value: 'Jade Green', disabled: true },
  { id: 4, value: 'Sea Blue', disabled: false },
  { id: 5, value: 'Red', disabled: false },
  { id: 6, value: 'Light Yellow', disabled: false },
];

/**
 * The ids follow the order of the names from 3: Silver 3, Gold 4, Medal 5.
 */
export const productOptions = {
  id: 11,
  optionLabel: 'Color',
  optionItems: ['Silver', 'Gold', 'Medal'].map((valueAttribute, index) => ({
    valueAttribute,
    priceByAttribute: 0,
    id: 3 + index,
  })),
  locale: { currency: '$' },
};

const drawer = { locale, isDrawerOpen: true, quantity: 1, isCatalogue: true, testID: '' };
/**
 * Place 4 is the smoothie, the last of the listing, which has two groups of options. Reordering
 * that list changes what this drawer shows.
 */
export const selectAtributeOptionProduct = { productItem: productListing[4]!, ...drawer };
export const selectQuantityProduct = { productItem: productWithoutOption, ...drawer };

/**
 * The same object stands in both lists of the answer below, so a change to one shows in the other.
 */
const chosen = { id: 2, valueAttribute: '', priceByAttribute: 0 };
/** What was chosen before "Buy Now". */
export const buyNowResponseMock = {
  quantity: 1,
  lstAttributeValue: [chosen],
  priceDetail: { price: 1, discountPrice: 1 },
  productVariantId: 1,
  listAttribute: [{ id: 1, name: '', lstAttributeValue: [chosen] }],
};
