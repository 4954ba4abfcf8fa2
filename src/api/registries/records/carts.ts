import { money, numbers, texts, values } from '../../registry';
import { locale } from './locale';
import { optionGroup } from './products';

const cartItem = {
  ...texts('description', 'title', 'urlImage', 'imagePreview'),
  id: 'number',
  ...values('idProducts', 'quantity', 'idZoneG', 'taxPercent', 'discount', 'haveTax'),
  ...values('isPointRedeem', 'stockInUse', 'fkUserMerchant', 'version', 'selectedOption'),
  ...values('originDiscount', 'customerDiscount'),
  ...money('discountPrice', 'priceWithoutDiscount', 'finalPrice', 'orig_price'),
  productVariantAttributes: [{ id: 'value', name: 'text', value: values('id', 'value') }],
  listAttribute: [optionGroup],
  locale,
} as const;

/** One merchant's cart. The server refuses to be paid for a `version` that it no longer has. */
export const cart = {
  ...numbers('cartId', 'version'),
  ...money('vat', 'subTotal', 'total'),
  cartItems: [cartItem],
  listAttribute: [optionGroup],
  merchant: {
    ...texts('imageSmall', 'imageMedium', 'imageLarge', 'plimName'),
    ...values('fkUser', 'idPlims', 'idZoneG', 'taxPercent'),
  },
  locale,
} as const;

/** The options of a line, as the server takes them. */
export const chosenOptions = [
  {
    id: 'value',
    name: 'text',
    lstAttributeValue: [{ ...values('id', 'valueAttribute'), ...money('priceByAttribute') }],
  },
] as const;
