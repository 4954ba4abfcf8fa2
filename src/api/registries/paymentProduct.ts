import { oneOf, written } from '../inputFields';
import { money, mutation, numbers, query, texts, values } from '../registry';
import { cart, chosenOptions } from './records/carts';
import { writtenDiscounts } from './records/payments';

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
    inputFields: {
      ...numbers('cartId', 'version', 'fkMerchantId', 'point', 'pointRedeem'),
      /** What is left without the fee. */
      amountOrigin: 'money',
      ...texts('walletPin', 'paymentMethod'),
      /** 1 is pickup, 2 is delivery. */
      deliverOption: oneOf('1', '2'),
      isNfc: 'flag',
      productInfoArray: written([
        { productId: 'value', quantity: 'value', listAttribute: 'whole' },
      ]),
      userInfo: written({ ...texts('token', 'deviceID'), userIdReceiver: 'number' }),
      creditCardInfo: written({ sessionId: 'text' }),
      deliveryInfo: written({
        ...texts('receiverName', 'receiverPhone'),
        ...texts('receiverAddress?', 'receiveMethod?'),
        'businessLocationId?': 'number',
        /** In seconds. */
        ...texts('businessLocation?', 'deliveryDate?', 'alpha2Code?'),
      }),
      ...writtenDiscounts,
      plimInfo: written({
        ...texts('orderID', 'channel', 'token', 'deviceID', 'cardToken'),
        /** With the fee. */
        ...numbers('userApp', 'fkUserId'),
        ...money('amount'),
      }),
    },
    envelope: ['statusCode', 'status', 'message', 'trace'],
    result: [
      {
        ...texts('statusCode', 'message', 'imagePaySuccess', 'last4', 'referenceId'),
        ...texts('merchantName', 'currency'),
        ...values('status', 'transactionId', 'timestamp', 'fee', 'userFee'),
        ...values('giftcardsRedemptionFee', 'cardPurchaseFee', 'commission', 'orderNumber'),
        ...values('userId', 'oneTimePrintable'),
        ...money('amount'),
        userInfo: texts('name', 'imageSmall', 'imageMedium'),
        transIds: 'whole',
        typePayments: 'whole',
      },
    ],
  }),
};
