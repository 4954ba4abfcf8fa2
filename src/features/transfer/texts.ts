import { translatorOf } from '@/core';

export const translate = translatorOf({
  transfer: {
    title: 'Transfer',
    transferAmount: 'Transfer Amount',
    recipient: 'Recipient',
    memo: 'Memo',
    yourMessage: 'Your message',
    noCard: 'None of your cards can pay this transfer.',
  },
  giftCardInfo: { recipient: { errorMessage: { required: 'Please select Recipient.' } } },
});
