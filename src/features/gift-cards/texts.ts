import { translatorOf } from '@/core';

export const translate = translatorOf({
  giftCardInfo: {
    amount: {
      label: 'Gift Card Amount',
      input: {
        hint: 'Min amount is {{minAmount}} and Max amount is {{maxAmount}}',
        errorMessage: {
          required: 'Amount is required.',
          inRange: 'The amount must be between {{minAmount}} and {{maxAmount}}',
        },
      },
    },
    recipient: {
      label: 'Recipient',
      errorMessage: { required: 'Please select Recipient.' },
      memo: 'Memo',
      plMemo: 'Enter your message',
    },
    about: 'About',
    howToUse: 'How to Use',
    term: 'Terms and Conditions',
    caption: 'By tapping “Buy Now”, you agree to the Terms & Conditions',
    buyNow: 'Buy Now',
    notSold: 'This gift card is no longer sold.',
  },
  giftCardDetail: {
    title: '{{giftCardName}} Gift Card',
    giftCardDetails: 'Gift Card Details',
    showThisCodeToTheCashier: 'Show this code to the cashier',
    copiedToClipboard: 'Copied',
    name: 'Name',
    balance: 'Balance',
    expiryDate: 'Expiry Date',
    about: 'About',
    howToUse: 'How to Use',
    termsAndConditions: 'Terms and Conditions',
    redeemableLocations: 'Redeemable Locations',
    pleaseContactSupportAndQuoteYourGiftCardID:
      'If you have any issues, please contact support and quote your gift card ID {{ID}}',
  },
  redemptionHistory: {
    title: 'Redemption History',
    dateRange: 'Date Range',
    noTransactionFound: 'No transaction found',
    transactionId: 'Transaction ID: {{id}}',
  },
  payment: { paymentConfirm: { giftCards: 'Gift Cards' } },
  home: { featuredGiftCards: { giftCardsByMerchant: "{{merchantName}}'s Gift Cards" } },
  giftCardConfirmation: {
    title: 'Order Confirmation',
    recipientName: 'to {{recipient}}',
    subtotal: 'Subtotal',
    fee: 'Fee',
  },
});
