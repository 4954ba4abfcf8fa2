import { translatorOf } from '@/core';

export const translate = translatorOf({
  payment: {
    paymentStatus: {
      titleSuccess: 'Successful Payment',
      titleFailed: 'Payment Failed',
      subTitle: {
        paymentSuccess: 'You paid',
        withdrawSuccess: 'You withdraw',
        refundSuccess: 'You have received a refund',
        loadSuccess: 'You loaded',
        loadFailed: 'Load failed',
        transferSuccess: 'You transferred',
        quorraSuccess: 'You funded',
      },
      serviceInfoNew: {
        cardLoad: 'Card Load',
        cardWithdraw: 'Card Withdraw',
        refund: 'Refund',
        transfer: 'Transfer',
        payToMerchant: 'Pay to merchant',
        payBill: 'Pay Bill',
        shopping: 'Shopping',
        buyPhonePlan: 'Buy Phone Plan',
        topUpPhone: 'Top-up Phone',
        quorra: 'Quorra',
      },
      serviceInfo: {
        payAtStore: 'Pay at Store',
        loadTo: 'Load to {{cardName}}',
        transferMoney: 'Transfer Money',
      },
      transactionId: 'Transaction ID',
      service: 'Service',
      project: 'Project',
      paymentMethod: 'Payment Method',
      fee: 'Fee',
      memo: 'Memo',
    },
    cashAtStore: 'Cash at store',
  },
  withdrawBankAccount: {
    titleSuccess: 'Create Successful Request',
    withdrawAmount: 'Withdraw amount',
    alertSuccess: 'Result of the request will be notified via email.',
    toBankAccount: 'Withdraw to Bank Account',
  },
  cardInfoPaymentApp: { titleVP: 'Cash Card' },
});
