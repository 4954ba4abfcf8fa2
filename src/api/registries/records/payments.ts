import { written } from '../../inputFields';
import { money, single, texts, values } from '../../registry';

export const cardHolder = {
  name: 'text',
  imageSmall: 'text',
  imageMedium: 'text',
  locale: texts('countryCode', 'country', 'city', 'state', 'island'),
} as const;

/** Its `status` and `statusCode` tell of the payment, the envelope's of the request. */
export const paymentReceipt = single({
  ...texts('statusCode', 'message', 'imagePlim', 'logo', 'merchantName', 'last4', 'referenceId'),
  ...texts('currency', 'imagePaySuccess', 'firstName', 'lastName', 'nameCategory', 'phoneNumber'),
  businessName: 'text',
  ...values('status', 'transactionId', 'typePlim', 'moneySpent', 'starRank', 'pointRating'),
  ...values('transId', 'infoPlim', 'fkPlimMerchant', 'timestamp', 'fee', 'userFee', 'taxId'),
  ...values('giftcardsRedemptionFee', 'cardPurchaseFee', 'commission', 'orderNumber', 'userId'),
  ...values('transactionStatus', 'oneTimePrintable'),
  ...money('amount', 'remainingValue', 'originalAmount'),
  limit: 'value',
  userInfo: cardHolder,
  transIds: 'whole',
  typePayments: 'whole',
  lstCardNum: 'whole',
  result: values('limit'),
});

export const externalTransfer = {
  ...texts('memo', 'senderAddress'),
  ...values('transactionId', 'fee'),
  ...money('originalAmount', 'totalAmount'),
  recipientInfo: { ...texts('avatar', 'fullName', 'recipientAddress', 'cardToken'), id: 'value' },
} as const;

/** What paying or loading from a credit card costs. */
export const cardFee = {
  amount: 'money',
  totalAmount: 'money',
  maximumCreditCardLoadFee: 'value',
  feeInfo: values('convenienceFee', 'fees', 'feesVAT', 'totalFee'),
} as const;

/** What is taken off the older payments. Their lists are texts; an empty one stands for none. */
export const writtenDiscounts = {
  couponArray: written([
    { idCouponsTransaction: 'number', 'couponCode?': 'text', 'couponType?': 'number' },
  ]),
  giftPlimArray: written([
    { transId: 'value', typeGift: 'value', currency: 'text', amount: 'money', userId: 'number' },
  ]),
} as const;
