import { money, texts, values } from '../../registry';

export const defaultCard = {
  ...texts('tokenValue', 'accountType', 'tokenStatus', 'last4', 'currency', 'accountStatus'),
  ...texts('velmoPlimType', 'firstName', 'lastName', 'cardExpiry', 'address1', 'address2'),
  ...texts('zipCode', 'state', 'city', 'country', 'cardType', 'photo', 'timestamp', 'island'),
  ...texts('region', 'businessName'),
  accountId: 'number',
  balance: 'money',
  defaultCard: 'flag',
} as const;

/** A card or account of the wallet. Other operations name it by its `tokenValue`. */
export const walletCard = {
  ...defaultCard,
  cardStatus: 'text',
  numberOfVerify: 'number',
  ocrStatus: 'text',
  allowPayment: 'text',
  bankName: 'text',
  cardInfo: {
    ...texts('code', 'name', 'bgImgUrl', 'cardType', 'textColor', 'lastFour', 'firstName'),
    ...texts('lastName', 'currency', 'accountType', 'logo'),
    enabled: 'flag',
    balance: 'money',
  },
} as const;

export const walletSubsection = {
  ...texts('ssId', 'cardName', 'cardHolderName', 'brandName', 'last4Digits', 'paymentMethod'),
  ...texts('backgroundUrl', 'bankName', 'balanceWithCurrencyCode', 'cardType'),
  ...values('ssCategory', 'branchCode', 'expiry'),
  ...money('balance'),
} as const;
