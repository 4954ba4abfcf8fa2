/*
 * Answers questions about a member's past transactions: the category list, a filtered page, and
 * one transaction in detail. Both lookups read the same merged list, made of the member's own
 * transactions and invented ones for the cards after the first. It is put together and sorted in a
 * new array for each request, so the member's own list keeps its order. Both then go through
 * common for the fields they share and add their own amounts.
 */
import { answerMembers } from '../operations';
import { contentPage } from '../pages';
import type { Card } from '../world/cards';
import { transactionOf, type Transaction } from '../world/history';
import { kept } from '../world/kept';
import type { Member } from '../world/members';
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

/**
 * Translates the status names of a request into those that transactions carry, so FAIL finds
 * 'failed'. A missing or unlisted name gives undefined, which getUserTransactions2 takes as no
 * filter at all.
 */
const statuses: Record<string, string> = {
  SUCCESS: 'completed',
  PENDING: 'pending',
  FAIL: 'failed',
};

/**
 * Taken from the third parameter of transactionOf, so the entries below stop compiling when that
 * function asks for something else.
 */
type Told = Parameters<typeof transactionOf>[2];
/**
 * Spread first in the entries below, so that a later key wins: the refund keeps the target but
 * replaces the type.
 */
const atReef = { type: 'CardPurchaseTransaction', target: 'Reef Boats' };

// What the cards have seen that aren't the cash card: something of every state.
const elsewhere: Partial<Record<Card['accountType'], Told[]>> = {
  SD: [
    {
      category: 'withdraw_to_bank_account',
      type: 'WithdrawTransaction',
      target: '1234',
      amount: -5_050,
      fee: 50,
      status: 'pending',
    },
    { category: 'card_load_from', type: 'CardLoadTransaction', target: 'VP', amount: 7_500 },
    {
      category: 'payroll_credit',
      type: 'PayrollTransaction',
      target: 'Palm Grocers',
      amount: 9_900,
    },
  ],
  CC: [
    { ...atReef, category: 'card_purchase_at', amount: -12_375, fee: 375 },
    { ...atReef, category: 'card_purchase_at', amount: -12_375, fee: 375, status: 'failed' },
    { ...atReef, category: 'purchase_refund_from', type: 'RefundTransaction', amount: 4_000 },
    { category: 'quorra', type: 'BillPayTransaction', target: 'Clean Reefs', amount: -1_000 },
  ],
};
/**
 * In milliseconds, 604,800,000, to fit Date.now().
 */
const aWeek = 7 * 86_400_000;

/**
 * A busy member gets none of these, and neither does a card whose type has no entry in elsewhere.
 * Ids stay apart as long as a card has fewer than 10,000 entries: account 12 gives 120000, 120001
 * and so on. Entries lie a week apart, starting half a week back, so index 1 is ten and a half
 * days old.
 */
const ofOtherCards = kept(({ cards, isBusy }: Member) =>
  (isBusy ? [] : cards.slice(1)).flatMap((card) =>
    (elsewhere[card.accountType] ?? []).map((told, index) =>
      transactionOf(card, card.accountId * 10_000 + index, {
        ...told,
        at: Date.now() - (index + 0.5) * aWeek,
      }),
    ),
  ),
);

/** The newest first. */
const transactionsOf = (member: Member) =>
  [...member.transactions, ...ofOtherCards(member)].sort((one, other) => other.at - one.at);

/**
 * Shapes the fields that the list and the detail share. What target means depends on the
 * transaction: a load holds an account type there, such as 'VP', and a bank withdrawal the last
 * four digits of the bank account.
 */
function common({ cards }: Member, transaction: Transaction) {
  const { referenceId, category, target, status, paymentMethod, last4, type, at } = transaction;
  const isLoad = type === 'CardLoadTransaction';
  // Looks for the card that a load names by its type. For other transactions isLoad makes the
  // search fail, and last4 falls back to the transaction's own.
  const other = cards.find(({ accountType }) => isLoad && accountType === target);
  const isToBank = category === 'withdraw_to_bank_account';
  // Wanted only for the name of the bank. When no bank card of the member ends in these digits, a
  // fixed name stands in.
  const bank = cards.find((card) => card.accountType === 'BA' && card.last4 === target);
  return {
    referenceId,
    category,
    target,
    status,
    // Goes by the account that it went to.
    paymentMethod: isToBank ? 'BA' : paymentMethod,
    last4: isToBank ? target : (other?.last4 ?? last4),
    last4InDetail: last4,
    customCardName: isToBank ? (bank?.name ?? 'Harbour Bank') : null,
    type,
    date: new Date(at).toISOString(),
  };
}

answerMembers({
  getTransactionCategoryList: () =>
    categories.map(([title, type], index) => ({ index, title, type })),
  getUserTransactions2({ input, member }) {
    // A missing or unreadable start becomes NaN and then 0, so the range begins with the oldest.
    const from = Number(input.startTimestamp) || 0;
    // Here the fallback is no end at all, which a 0 also gives. Both ends of the range are
    // inclusive.
    const to = Number(input.endTimeStamp) || Infinity;
    const status = statuses[String(input.status)];
    const wanted = transactionsOf(member).filter(
      (transaction) =>
        transaction.at >= from &&
        transaction.at <= to &&
        (!input.cardToken || transaction.cardToken === input.cardToken) &&
        (!input.type || transaction.type === input.type) &&
        (!status || transaction.status === status),
    );
    // Cut after filtering, so that pages are made of matches only, and before mapping, so that
    // only the entries on the page are reshaped.
    const page = contentPage(wanted, input);
    return {
      ...page,
      content: page.content.map((transaction) => ({
        ...common(member, transaction),
        tranasctionId: transaction.id,
        amount: shown(transaction.amount),
      })),
    };
  },
  getTransactionById2({ input, member }) {
    // The id is turned into a string because the comparison is strict; a number in the request
    // matches too. The search covers this member's list alone, so somebody else's transaction is
    // refused as not found.
    const transaction = transactionsOf(member).find(({ id }) => id === String(input.id));
    if (!transaction) throw new Refusal('transaction_not_found', 'There is no such transaction.');
    const { id, amount, fee, balance, target, type, paymentMethod } = transaction;
    // The stored amount is signed and includes the fee. A withdrawal of -5,050 with a fee of 50
    // gives a net amount of -5,050 and a gross one of 5,000 cents.
    return {
      ...common(member, transaction),
      transactionId: id,
      netAmount: shown(amount),
      grossAmount: shown(Math.abs(amount) - fee),
      fee: fee ? shown(fee) : 'free',
      balance: paymentMethod === 'credit_debit_card' ? null : shown(balance),
      merchant: target,
      storeLocation: '12 Bay Street, Nassau',
      orderId: `ORDER-${id}`,
      accountNumber: type === 'BillPayTransaction' ? '4400-1187' : null,
      memo: transaction.memo || null,
    };
  },
});
