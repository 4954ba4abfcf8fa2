import { type KeyOf, translatorOf } from '@/core';

export const translate = translatorOf({
  transaction: {
    latestTransactions: 'Latest Transactions',
    noResults: 'No results found',
    anyKind: 'Transaction',
    cardLoad: 'Card Load',
    cardLoadWithPoints: 'Load from reward account',
    cardLoadFrom: 'Load from',
    cardLoadTo: 'Load to',
    cardLoadAtStore: 'Load cash at {{target}}',
    cashWithdrawAt: 'Withdraw to cash at {{target}}',
    withdrawToBankAccount: 'Withdraw to Bank Account',
    withdrawTo: 'Withdraw to',
    withdrawToCashCard: 'Withdraw to Cash Card',
    cardPurchaseAt: 'Purchase at {{target}}',
    payToMerchant: 'Pay to {{target}}',
    receiveMoneyFrom: 'Receive money from',
    transferMoneyTo: 'Transfer money to',
    giftCardRedemptionAt: 'Gift Card Redemption at',
    purchaseRefundFrom: 'Receive refund from {{target}}',
    zubPurchase: 'Zub Purchase',
    donateToProject: 'Donate to project {{projectName}}',
    giftCardBuy: 'Purchase at {{beneficiary}}',
    ticketPurchaseAt: 'Purchase at {{beneficiary}}',
    billPayTo: 'Pay bill at {{beneficiary}}',
    balanceCorrection: 'Balance correction',
    topUpPhoneAt: 'Top-up phone at {{target}}',
    phonePlanAt: 'Purchase phone plan at {{target}}',
    transactionDetails: {
      status: { completed: 'Completed', pending: 'Pending', failed: 'Failed' },
    },
  },
});

export type TextKey = KeyOf<typeof translate>;
