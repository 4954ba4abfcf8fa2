import type { World } from '.';
import type { Card } from './cards';
import type { Member } from './members';

export type Transaction = {
  id: string;
  referenceId: string;
  cardToken: string;
  category: string;
  type: string;
  target: string;
  status: 'completed' | 'pending' | 'failed';
  paymentMethod: string;
  last4: string;
  /** In cents; below zero when it left the card. The fee is part of it. */
  amount: number;
  fee: number;
  /** What the card held afterwards. */
  balance: number;
  at: number;
  /** What the sender of a transfer wrote. */
  memo?: string;
};

const methods = {
  VP: 'cash_card',
  SD: 'sand_dollar_card',
  CC: 'credit_debit_card',
  BA: 'BA',
  SA: 'SA',
};

type Told = Pick<Transaction, 'category' | 'type' | 'target' | 'amount'> & Partial<Transaction>;

export const transactionOf = (card: Card, id: number, told: Told): Transaction => ({
  id: String(id),
  referenceId: `REF${id}`,
  cardToken: card.token,
  status: 'completed',
  paymentMethod: methods[card.accountType],
  last4: card.last4,
  fee: 0,
  balance: card.balance,
  at: Date.now(),
  ...told,
});

/** Has the member find at once what has just happened to a card. */
export function addTransaction(world: World, member: Member, card: Card, told: Told): Transaction {
  const transaction = transactionOf(card, world.nextId(), told);
  member.transactions.unshift(transaction);
  return transaction;
}

// Ten in a row leave a card with what it had.
const round: [category: string, type: string, target: string, amount: number, memo?: string][] = [
  ['card_load_from', 'CardLoadTransaction', 'CC', 10_000],
  ['card_purchase_at', 'CardPurchaseTransaction', 'Harbour Coffee', -1_250],
  [
    'transfer_money_to',
    'MoneyTransferTransaction',
    'Maria Moss',
    -2_000,
    'For lunch at the harbour.',
  ],
  ['card_purchase_at', 'CardPurchaseTransaction', 'Palm Grocers', -875],
  ['bill_pay', 'BillPayTransaction', 'Island Power', -3_500],
  ['receive_money_from', 'MoneyTransferTransaction', 'Leo Sands', 1_500],
  ['card_purchase_at', 'CardPurchaseTransaction', 'Conch Kitchen', -925],
  ['top_up', 'TopupTransaction', 'Reef Mobile', -1_000],
  ['cash_withdraw_at', 'WithdrawTransaction', 'Palm Grocers', -1_500],
  ['card_purchase_at', 'CardPurchaseTransaction', 'Harbour Coffee', -450],
];
const elevenMonths = 330 * 86_400_000;

/** The last months of a card, the newest first. */
export function createHistory(card: Card, count: number): Transaction[] {
  const step = elevenMonths / count;
  let { balance } = card;
  return Array.from({ length: count }, (_, index) => {
    const [category, type, target, amount, memo] =
      round[round.length - 1 - (index % round.length)]!;
    const at = Math.round(Date.now() - (index + 0.5) * step);
    const id = card.accountId * 10_000 + count - index;
    const told = { category, type, target, amount, memo, balance, at };
    const transaction = transactionOf(card, id, told);
    balance -= amount;
    return transaction;
  });
}
