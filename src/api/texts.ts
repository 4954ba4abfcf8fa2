import { type KeyOf, translatorOf } from '@/core';

export const translate = translatorOf({
  payment: {
    paymentStatus: {
      titleSuccess: 'Successful Payment',
      titleFailed: 'Payment Failed',
      titleUnconfirmed: 'Payment Not Confirmed',
      unconfirmed:
        'We could not confirm this payment. Please check your transactions before you try again.',
      viewTransactions: 'View Transactions',
    },
    scanQr: { invalidCode: 'Invalid code.' },
  },
  untold: {
    paid: 'Your payment of {{time}} went through.',
    maybePaid:
      'We could not confirm your payment of {{time}}. Please check your transactions before you try again.',
    gotPack: 'Your pack of {{time}} was added to your wallet.',
    maybeGotPack:
      'We could not confirm your pack of {{time}}. Please check your wallet before you try again.',
    pack: {
      added: 'Pack Added',
      notConfirmed: 'Pack Not Confirmed',
      unconfirmed: 'We could not confirm this pack. Please check your wallet before you try again.',
      viewWallet: 'View Wallet',
    },
    newPin: 'Your new PIN was saved on {{time}}. It is the one that holds now.',
    maybeNewPin:
      'We could not confirm your new PIN of {{time}}. If it is not accepted, the old one still holds.',
    newPassword: 'Your new password was saved on {{time}}. It is the one that holds now.',
    maybeNewPassword:
      'We could not confirm your new password of {{time}}. If it is not accepted, the old one still holds.',
    newEmail: 'Your new e-mail address was saved on {{time}}. It is the one to sign in with now.',
    maybeNewEmail:
      'We could not confirm your new e-mail address of {{time}}. If it is not accepted, the old one still holds.',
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
