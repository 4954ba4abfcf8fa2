import { translatorOf } from '@/core';

export const translate = translatorOf({
  home: { paymentShortCut: { btnWithdraw: 'Withdraw' } },
  payment: {
    paymentMethod: 'Payment Method',
    cashAtStoreWithoutTenantDesc: 'Supported by all merchants',
    loadWithCard: {
      title: 'Enter Amount',
      warning: 'A transaction fee may apply. Ask staff for details',
    },
    withdrawInStore: {
      title: 'Withdraw in Store',
      cash: 'Cash',
      noMoreThan1Mil: 'Please enter no more than BSD 1,000,000.00.',
    },
  },
  transfer: { memo: 'Memo', yourMessage: 'Your message' },
});
