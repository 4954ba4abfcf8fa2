import { answerMembers } from '../operations';
import { contentPage } from '../pages';
import type { Transaction } from '../world/history';
import { shown } from '../world/money';
import { Refusal } from '../world/refusal';

// The first category is the one that a list starts with.
const categories = [
  ['All', ''],
  ['Purchases', 'CardPurchaseTransaction'],
  ['Loads', 'CardLoadTransaction'],
  ['Transfers', 'MoneyTransferTransaction'],
  ['Bills', 'BillPayTransaction'],
  ['Top-ups', 'TopupTransaction'],
  ['Withdrawals', 'WithdrawTransaction'],
];

const statuses: Record<string, string> = {
  SUCCESS: 'completed',
  PENDING: 'pending',
  FAIL: 'failed',
};

const common = ({
  referenceId,
  category,
  target,
  status,
  paymentMethod,
  last4,
  type,
  at,
}: Transaction) => ({
  referenceId,
  category,
  target,
  status,
  paymentMethod,
  last4,
  last4InDetail: last4,
  type,
  date: new Date(at).toISOString(),
});

answerMembers({
  getTransactionCategoryList: () =>
    categories.map(([title, type], index) => ({ index, title, type })),
  getUserTransactions2({ input, member }) {
    const from = Number(input.startTimestamp) || 0;
    const to = Number(input.endTimeStamp) || Infinity;
    const status = statuses[String(input.status)];
    const wanted = member.transactions.filter(
      (transaction) =>
        transaction.at >= from &&
        transaction.at <= to &&
        (!input.cardToken || transaction.cardToken === input.cardToken) &&
        (!input.type || transaction.type === input.type) &&
        (!status || transaction.status === status),
    );
    const page = contentPage(wanted, input);
    return {
      ...page,
      content: page.content.map((transaction) => ({
        ...common(transaction),
        tranasctionId: transaction.id,
        amount: shown(transaction.amount),
      })),
    };
  },
  getTransactionById2({ input, member }) {
    const transaction = member.transactions.find(({ id }) => id === String(input.id));
    if (!transaction) throw new Refusal('transaction_not_found', 'There is no such transaction.');
    const { id, amount, fee, balance, target } = transaction;
    return {
      ...common(transaction),
      transactionId: id,
      netAmount: shown(amount),
      grossAmount: shown(Math.abs(amount) - fee),
      fee: fee ? shown(fee) : 'free',
      balance: shown(balance),
      merchant: target,
    };
  },
});
