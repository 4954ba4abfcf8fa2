import { mutation, query, texts, values } from '../registry';
import { locale } from './records/locale';
import { optionGroup } from './records/products';

const cartItem = {
  ...texts('description', 'title', 'urlImage', 'imagePreview'),
  ...values('id', 'idProducts', 'quantity', 'idZoneG', 'taxPercent', 'discount', 'haveTax'),
  ...values('isPointRedeem', 'stockInUse', 'discountPrice', 'fkUserMerchant', 'version'),
  ...values('selectedOption', 'priceWithoutDiscount', 'finalPrice', 'originDiscount'),
  ...values('customerDiscount', 'orig_price'),
  productVariantAttributes: [{ id: 'value', name: 'text', value: values('id', 'value') }],
  listAttribute: [optionGroup],
  locale,
} as const;

/** One merchant's cart. The server refuses to be paid for a `version` that it no longer has. */
const cart = {
  ...values('vat', 'subTotal', 'total', 'cartId', 'version'),
  cartItems: [cartItem],
  listAttribute: [optionGroup],
  merchant: {
    ...texts('imageSmall', 'imageMedium', 'imageLarge', 'plimName'),
    ...values('fkUser', 'idPlims', 'idZoneG', 'taxPercent'),
  },
  locale,
} as const;

export const PaymentProductGQL = {
  GetLoadCartQuery: query('loadCart', {
    input: 'LoadCartInput!',
    envelope: ['statusCode', 'status', 'message', 'trace'],
    result: [cart],
  }),
  updateProductCart: mutation('updateCartItem', {
    input: 'UpdateCartItemInput!',
    envelope: ['statusCode', 'status', 'message', 'trace'],
    result: [cart],
  }),
  deleteCartItem: mutation('deleteCartItem', {
    input: 'DeleteCartItemInput!',
    envelope: ['statusCode', 'status', 'message', 'trace'],
    result: [cart],
  }),
  validateCartVersionForUser: query('validateCartVersionForUser', {
    input: 'ValidateCartVersionForUserInput',
    envelope: ['statusCode', 'status', 'message', 'trace'],
    result: 'flag',
    isAlwaysSent: true,
  }),
  GetShoppingCartQuantity: query('getShoppingCartQuantity', {
    input: 'GetShoppingCartQuantityInput!',
    inputFields: { userId: 'number' },
    envelope: ['message', 'status', 'statusCode'],
    result: 'number',
  }),
  PaymentCart: mutation('paymentCart', {
    movesMoney: true,
    input: 'PaymentCartInput!',
    envelope: ['statusCode', 'status', 'message', 'trace'],
    result: [
      {
        ...texts('statusCode', 'message', 'imagePaySuccess', 'last4', 'referenceId'),
        ...texts('merchantName', 'currency'),
        ...values('status', 'transactionId', 'amount', 'timestamp', 'fee', 'userFee'),
        ...values('giftcardsRedemptionFee', 'cardPurchaseFee', 'commission', 'orderNumber'),
        ...values('userId', 'oneTimePrintable'),
        userInfo: texts('name', 'imageSmall', 'imageMedium'),
        transIds: 'whole',
        typePayments: 'whole',
      },
    ],
  }),
};
