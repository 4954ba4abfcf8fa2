import type { CardRecord } from './cardRecord';

/** For stories and tests. */
export const sampleCards: CardRecord[] = [
  {
    accountId: 1,
    tokenValue: 'cash',
    accountType: 'VP',
    last4: '5526',
    balance: 1234.5,
    currency: 'BSD',
    defaultCard: true,
  },
  { accountId: 2, tokenValue: 'credit', accountType: 'CC', cardType: 'VISA', last4: '4242' },
  {
    accountId: 3,
    tokenValue: 'sand',
    accountType: 'SD',
    last4: '0017',
    balance: 20,
    currency: 'BSD',
  },
  { accountId: 4, tokenValue: 'bank', accountType: 'BA', last4: '1234' },
];
