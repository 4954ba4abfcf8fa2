import { LightTheme, playable, VStack } from '@/common-ui';
import type { TransactionListItem } from './records';
import {
  MonthHeader as PlainMonthHeader,
  TransactionItem as PlainTransactionItem,
  TransactionSkeleton,
} from './TransactionItem';

export default { title: 'Transactions/TransactionItem' };

const TransactionItem = playable(PlainTransactionItem, { controls: { cardTitle: '' } });
const MonthHeader = playable(PlainMonthHeader, { controls: { month: '' } });

const row = (category: string, target: string, more: TransactionListItem = {}) => (
  <TransactionItem
    key={category}
    cardTitle="Cash Card *5526"
    data={{
      tranasctionId: category,
      status: 'completed',
      amount: '-BSD 12.50',
      date: '2026-12-17T15:04:00Z',
      ...more,
      category,
      target,
    }}
  />
);
const page = { backgroundColor: LightTheme.colors.white };

export const Month = () => (
  <VStack style={page}>
    <MonthHeader month="December 2026" />
    {row('card_load_from', 'SD', { last4: '0017', amount: 'BSD 100.00' })}
    {row('card_purchase_at', 'Harbour Coffee', { status: 'pending' })}
    {row('gift_card_redemption_at', 'The Conch Kitchen and Bakery at Harbour Bay')}
    {row('withdraw_to_bank_account', '6789', {
      status: 'failed',
      customCardName: 'My savings',
      last4: '6789',
    })}
    {row('quorra', 'Clean Reefs', { amount: '-BSD 1,234,567.00' })}
    {row('a_kind_of_tomorrow', 'Reef Boats')}
  </VStack>
);

export const Loading = () => (
  <VStack style={page}>
    {Array.from({ length: 10 }, (_, index) => (
      <TransactionSkeleton key={index} index={index} />
    ))}
  </VStack>
);
