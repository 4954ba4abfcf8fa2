import { translatorOf } from '@/core';

export const translate = translatorOf({
  transfer: {
    title: 'Transfer',
    transferAmount: 'Transfer Amount',
    recipient: 'Recipient',
    memo: 'Memo',
    yourMessage: 'Your message',
  },
  receiveSandDollarCard: {
    title: 'Receive Sand Dollar',
    lblShowCode: ' Show this code to the Sender',
    lblAmountReceive: 'You may also specify the amount to receive.',
    copy: 'Copy the code',
  },
  myOrders: { copied: 'Copied' },
  giftCardInfo: { recipient: { errorMessage: { required: 'Please select Recipient.' } } },
});
