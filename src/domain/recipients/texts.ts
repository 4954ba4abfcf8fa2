import { translatorOf } from '@/core';

export const translate = translatorOf({
  recipient: {
    title: 'Recipient',
    placeHolderSelect: 'Select recipient',
    myNameSubfix: 'Me',
  },
  startSearchingToSelectRecipient: 'Start searching to select a recipient',
});
