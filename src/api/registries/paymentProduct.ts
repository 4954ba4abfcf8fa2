import { mutation, query, texts, values } from '../registry';
import { cart, chosenOptions } from './records/carts';

export const PaymentProductGQL = {
  GetLoadCartQuery: query('loadCart', {
    input: 'LoadCartInput!',
    inputFields: { fkUserLogin: 'number' },
    envelope: ['statusCode', 'status', 'message', 'trace'],
    result: [cart],
  }),
  updateProductCart: mutation('updateCartItem', {
    input: 'UpdateCartItemInput!',
    inputFields: {
      cartId: 'number',
      version: 'number',
      id: 'number',
      quantity: 'number',
      listAttribute: chosenOptions,
    },
    envelope: ['statusCode', 'status', 'message', 'trace'],
    result: [cart],
  }),
  deleteCartItem: mutation('deleteCartItem', {
    input: 'DeleteCartItemInput!',
    inputFields: { cartItemId: 'number', version: 'number' },
    envelope: ['statusCode', 'status', 'message', 'trace'],
    result: [cart],
  }),
  validateCartVersionForUser: query('validateCartVersionForUser', {
    input: 'ValidateCartVersionForUserInput',
    inputFields: { cartId: 'number', version: 'number' },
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
