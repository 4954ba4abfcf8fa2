/*
 * Supplies sample data for a shop, its carts, gift cards, delivery and store addresses. The cart
 * samples come in three shapes: a short summary, a full cart with its merchant, and lines typed as
 * `Line`. Some records are cast through `unknown`, so the compiler does not report keys they lack;
 * a field newly needed by `StoreInfo` or `Cart` has to be added by hand.
 */
import { samplePicture } from '@/common-ui';
import type { Cart } from '../orders/cart';
import type { Line } from '../orders/line';
import type { StoreInfo } from '../merchants/storeSlice';
import { drawn, IMAGE_DEFAULT } from './pictures';

export const storeInfo = {
  plimName: 'Harbour Coffee',
  starRank: 0,
  kzImg: drawn('#6F4B2C'),
  firstBannerUrl: '',
  cashbackMax: 0,
  storeDiscount: 0,
  cityName: '',
  latitude: '',
  longitude: '',
  categoryName: '',
  closeHour: '',
  openHour: '',
  phone: '',
  connectZoneAddresses: [],
  locale: { alpha2Code: 'BS', currency: 'BSD' },
  idZoneG: 0,
} as unknown as StoreInfo;

/**
 * Each attribute wraps its value in an object with an id, so the text to show is at `value.value`.
 */
export const cartItem = {
  urlImage: IMAGE_DEFAULT,
  discountPrice: 1078,
  title: 'Lion',
  productVariantAttributes: [
    { id: 571, name: 'a', value: { id: 572, value: 'Black' } },
    { id: 574, name: 'b', value: { id: 576, value: 'M' } },
  ],
  quantity: 13,
};
/**
 * Three entries but 15 pieces, as the first has a quantity of 13. Only that one has
 * `productVariantAttributes`; for the other two the key is missing, not empty.
 */
export const productInformationMock = {
  merchant: { plimName: 'Island Toys' },
  locale: { currency: '$' },
  cartItems: [
    cartItem,
    { urlImage: IMAGE_DEFAULT, discountPrice: 1232, title: 'Tree', quantity: 1 },
    { urlImage: IMAGE_DEFAULT, discountPrice: 1000, title: 'Sun', quantity: 1 },
  ],
};

/**
 * One picture for both image keys of the item and all three sizes of the merchant.
 */
const ring = drawn('#B9853A', 'M4.5 3a2 2 0 100 4 2 2 0 000-4zM4 1.5h1V3H4z');
/**
 * Shared by the cart and its item, whose sums agree: 499 pieces at 200 make 99800, which is also
 * `subTotal` and `total`.
 */
const colombia = { alpha2Code: 'CO', currency: 'COP' };
/** One merchant's cart, with one more of a thing than there is. */
export const dataCartItem = {
  buyWithGiftcards: null,
  vat: 0,
  subTotal: 99800,
  total: 99800,
  cartId: 118,
  cartItems: [
    {
      id: 209,
      idProducts: 92,
      productVariantAttributes: [],
      quantity: 499,
      listAttribute: [],
      idZoneG: 40,
      taxPercent: 0,
      discount: 0,
      description: 'This is a cool product~',
      haveTax: true,
      isPointRedeem: 0,
      stockInUse: 498,
      discountPrice: 200,
      title: 'Silver ring with a blue stone',
      fkUserMerchant: 561,
      urlImage: ring,
      imagePreview: ring,
      version: 1,
      selectedOption: '',
      priceWithoutDiscount: 200,
      finalPrice: 99800,
      locale: colombia,
      originDiscount: 0,
      customerDiscount: 0,
      orig_price: 200,
    },
  ],
  listAttribute: null,
  merchant: {
    fkUser: 561,
    imageSmall: ring,
    imageMedium: ring,
    imageLarge: ring,
    idPlims: 490,
    plimName: 'Bay Street Jewellers',
    idZoneG: 40,
    taxPercent: 0,
  },
  version: 35,
  locale: colombia,
} as unknown as Cart;

/**
 * The two differ only in `idGiftPlim`, so a list must tell them apart by that and not by name. The
 * price of 2000 lies between `minValue` and `maxValue`. Each has a `locale` object of its own,
 * made inside the mapping.
 */
export const mockGiftCards = ['giftCard:1', 'giftCard:2'].map((idGiftPlim) => ({
  brand: '',
  cashbackMax: 0,
  desc: '',
  idGiftPlim,
  imageGiftCard: drawn('#6F4B2C', 'M2 3h5v3H2z'),
  isPointRedeem: true,
  locale: {
    alpha2Code: 'CO',
    currency: 'COP',
    alpha3Code: '',
    country: 'CO',
    currencySymbol: null,
    fractionalLength: null,
  },
  merchantId: 'merchant:1',
  maxPoint: 10000,
  minPoint: 1000,
  maxValue: 10000,
  minValue: 1000,
  storeDiscount: 20,
  nameGiftCard: 'Gift Card 1',
  price: 2000,
  termandCondition: '',
}));

/**
 * The date is finished text, to be shown as it stands.
 */
export const shippingInformationMock = {
  name: 'Ann Rolle',
  phone: '+12425551001',
  date: 'Wednesday, 3/25/2022 07:00 PM',
  address: '12 Bay Street, Nassau',
};

/**
 * Ids count from 1 in list order, and the distance is the same for all, so sorting by it shows
 * nothing.
 */
export const dataStoreLocation = [
  'Bay Street 12, Nassau',
  'Marina Village, Paradise Island Drive, Nassau',
  'Queens Highway, George Town, Exuma',
].map((businessLocation, index) => ({
  businessLocationId: index + 1,
  businessLocation,
  distance: 0.15,
}));

/**
 * Each line covers another case. The hat has its choices in `productVariantAttributes` and is
 * reduced from 24.5 to 19.6, which is 20 percent. The coffee has its choice in `listAttribute`,
 * one level deeper, at full price. The salt has no choices and is a gift. Keep all three kinds
 * when changing one.
 */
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
