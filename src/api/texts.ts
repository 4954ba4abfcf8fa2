import { type KeyOf, translatorOf } from '@/core';

export const translate = translatorOf({
  payment: {
    paymentStatus: {
      titleFailed: 'Payment Failed',
      titleUnconfirmed: 'Payment Not Confirmed',
      unconfirmed:
        'We could not confirm this payment. Please check your transactions before you try again.',
      viewTransactions: 'View Transactions',
    },
    scanQr: { invalidCode: 'Invalid code.' },
  },
  transfer: {
    limit_contra_amount_friend_hold: 'Your friend cannot hold more than {{limit}}.',
    limit_amount_hold: 'You cannot hold more than {{limit}}',
    invalid_amount: 'Amount entered is not valid.',
  },
  cardInformation: {
    remindCardNotSupportTitle: 'Card Network Not Supported',
    remindCardNotSupportMessage:
      'This card type is not supported. Please use credit cards of Visa, MasterCard, Discover, American Express, JCB, or Diners Club.',
  },
});

export type TextKey = KeyOf<typeof translate>;
