/*
 * Holds the English words for choosing a recipient, found by dotted keys such as
 * `recipient.myNameSubfix`.
 */
import { translatorOf } from '@/core';

export const translate = translatorOf({
  recipient: {
    title: 'Recipient',
    placeHolderSelect: 'Select recipient',
    plSearch: 'Type recipient email addresses or friend name',
    myNameSubfix: 'Me',
  },
  startSearchingToSelectRecipient: 'Start searching to select a recipient',
});
