import { getAmountTransactionList, getPaymentMethod } from './amounts';
import { lookOf } from './kinds';
import { boundsOf, latestMonths } from './periods';

it.each([
  ['MoneyTransferTransaction', 'own', '-BSD 1,010.50'],
  ['MoneyTransferTransaction', 'other', '+BSD 1,010.50'],
  ['CardLoadTransaction', 'own', '-BSD 1,010.50'],
  ['CardPurchaseTransaction', 'other', '-BSD 1,010.50'],
  ['RefundTransaction', 'own', '+BSD 1,010.50'],
  ['MoonLandingTransaction', 'own', ''],
])('shows what a %s meant to the %s card: %s', (transactionType, cardToken, text) => {
  const transaction = {
    transactionType,
    amount: 1000,
    fees: [{ totalFee: 0.5 }, { totalFee: null }, { totalFee: '10' }],
    source: { currency: 'BSD', token: 'own' },
  };
  expect(getAmountTransactionList(transaction, cardToken)).toBe(text);
  expect(getAmountTransactionList(transaction, cardToken, true)).toBe(
    text.replace('1,010.50', '1,000.00'),
  );
});

it.each([
  ['VP', 'cards/own/5526', 'Cash Card *5526'],
  ['VP', '5526', 'Cash Card'],
  ['CC', null, 'Credit Card'],
])('names what paid by %s and %s', (accountType, account, name) => {
  expect(getPaymentMethod(accountType, account)).toBe(name);
});

it.each([
  [{ category: 'card_load_from', target: 'SD', last4: '1234' }, 'Load from Sand Dollar Card *1234'],
  [
    { category: 'card_load_from', target: 'SD', paymentMethod: 'point' },
    'Load from reward account',
  ],
  [{ category: 'card_load_from', target: 'Credit Card' }, 'Card Load'],
  [
    { category: 'card_load_to', target: 'VP', paymentMethod: 'cash_card', last4: '7' },
    'Load to Cash Card *7',
  ],
  [{ category: 'card_load_to', target: 'VP', paymentMethod: 'credit_debit_card' }, 'Card Load'],
  [{ category: 'withdraw_to_bank_account', target: '6789' }, 'Withdraw to Bank Account *6789'],
  [{ category: 'quorra', target: 'Clean Reefs' }, 'Donate to project Clean Reefs'],
  [{ category: 'gift_card_buy', target: 'Conch Kitchen' }, 'Purchase at Conch Kitchen'],
  [{ category: 'transfer_money_to', target: null }, 'Transfer money to'],
  [{ category: 'boat_rental', target: 'Reef Boats' }, 'Reef Boats'],
  [{ category: 'toString' }, 'Transaction'],
])('gives %j the title "%s"', (transaction, title) => {
  expect(lookOf(transaction)).toMatchObject({ title, icon: expect.anything() });
});

const at = (text: string) => new Date(text).getTime();

it.each([
  [
    'from a year back to what a clock that is behind takes for tomorrow',
    '2026-12-31T10:00',
    {},
    '2025-12-01T00:00',
    '2027-01-01T23:59:59.999',
  ],
  [
    'a day alone',
    '2026-03-31T10:00',
    { from: at('2026-03-05T00:00'), to: at('2026-03-05T23:59:59.999') },
    '2026-03-05T00:00',
    '2026-03-05T23:59:59.999',
  ],
  [
    'up to today, by any clock',
    '2026-03-31T10:00',
    { from: at('2026-03-05T00:00'), to: at('2026-03-31T23:59:59.999') },
    '2026-03-05T00:00',
    '2026-04-01T23:59:59.999',
  ],
  [
    'up to a day of this year',
    '2026-03-31T10:00',
    { to: at('2026-02-28T23:59:59.999') },
    '2025-03-01T00:00',
    '2026-02-28T23:59:59.999',
  ],
  [
    'up to a day long ago',
    '2026-03-31T10:00',
    { to: at('2024-02-29T23:59:59.999') },
    '2023-02-01T00:00',
    '2024-02-29T23:59:59.999',
  ],
])('reaches %s', (_, now, period, from, to) => {
  expect(boundsOf(period, new Date(now))).toEqual({ from: at(from), to: at(to) });
});

it('counts months back from any day, from their first moment to their last', () => {
  const months = latestMonths(6, new Date('2026-03-31T23:59:59.999'));
  expect(months.map(({ title }) => title)).toEqual([
    'Mar 2026',
    'Feb 2026',
    'Jan 2026',
    'Dec 2025',
    'Nov 2025',
    'Oct 2025',
  ]);
  expect(months[1]).toMatchObject({
    from: at('2026-02-01T00:00'),
    to: at('2026-02-28T23:59:59.999'),
  });
  for (const [index, { from }] of months.slice(0, -1).entries())
    expect(months[index + 1]!.to + 1).toBe(from);
});
