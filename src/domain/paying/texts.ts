import { type KeyOf, translatorOf } from '@/core';

export const translate = translatorOf({
  payment: {
    paymentConfirm: {
      title: 'Confirmation',
      youWillPay: 'You will pay',
      pay: 'Pay',
      subTotal: 'Subtotal',
      merchantDiscount: 'Merchant Discount ({{percent}}%)',
      coupon: 'Coupon',
      giftCards: 'Gift Cards',
      pointRedemption: 'Point Redemption',
      select: 'Select',
      applied: 'Applied',
      fee: 'Fee',
      total: 'Total',
      caskBack: 'Cashback',
      pointsValue: '+ {{value}} points',
      pointValue: '+ {{value}} point',
    },
    paymentStatus: { memo: 'Memo' },
    loadWithCard: { title: 'Enter Amount' },
    errorMessage: {
      greaterThan0Msg: 'Amount must be greater than 0.',
      reachMaxLengthMsg: 'Please enter no more than {{currency}} {{amount}}.',
      orderPaymentFeeAmount: 'Insufficient fund to proceed.',
      noCard: 'None of your cards can pay this.',
      priceChanged: 'The price has changed. Please check it again.',
    },
    scanQr: {
      verifyPaymentTitle: 'Verify Card',
      verifyPaymentMessage:
        'All cards need to be verified before they can be used. The process is simple and only takes minutes.',
      btnSkip: 'Skip for Now',
      btnCancel: 'Cancel',
      btnVerify: 'Verify',
    },
    paymentQr: {
      hintQrCode: 'Show this code to the cashier',
      expiredInLbl: 'Expired in {{timer}}',
      expired: 'Expired',
      newCode: 'Get a new code',
    },
  },
  paymentConfirmation: {
    summary: 'Summary',
    transferTo: 'Transfer to',
    total: 'Total',
    cashback: 'Cashback',
    points: 'points',
    point: 'point',
  },
  giftCardDetail: {
    showCode: 'Show the code',
    hideCode: 'Hide the code',
    copyCode: 'Copy the code',
    copiedToClipboard: 'Copied',
    pin: 'PIN {{pin}}',
  },
  order: { orderSummary: 'Order Summary', tax: 'Tax', orderTotal: 'Order Total' },
});

export type TextKey = KeyOf<typeof translate>;
