import { type KeyOf, translatorOf } from '@/core';

export const translate = translatorOf({
  more: { transactionHistory: 'Transaction History' },
  transactionCategory: { all: 'All' },
  transaction: {
    noResults: 'No results found',
    lbFilter: 'Filter',
    lbPaymentMethod: 'Payment Method',
    lbCategory: 'Category',
    lbTime: 'Time',
    lbStatus: 'Status',
    btnClearFilter: 'Clear Filter',
    errEmptyRanges: 'At least one of the fields “From” or “To” is required.',
    errToGreaterFrom: 'To date should be greater then From date.',
    transactionDetails: {
      title: 'Transaction Details',
      copySuccessful: 'Copied',
      copy: 'Copy {{title}}',
      sectionItemTitle: {
        status: 'Status',
        createdTime: 'Created Time',
        transactionId: 'Transaction ID',
        accountCard: 'Account/Card',
        grossAmount: 'Gross Amount',
        fee: 'Fee',
        balance: 'Balance',
        service: 'Service',
        orderId: 'Order ID',
        accountNumber: 'Account Number',
        merchant: 'Merchant',
        storeLocation: 'Store Location',
        memo: 'Memo',
        orderNumber: 'Order Number',
        caseNumber: 'Case Number',
      },
    },
  },
  payment: {
    cardTitle: { giftCard: 'Gift Card' },
    paymentStatus: { serviceInfoNew: { payBill: 'Pay Bill' } },
  },
});

export type TextKey = KeyOf<typeof translate>;
