import type { IconPicture } from '@/icons';
import { LightTheme } from '@/common-ui';
import { getBasicCardTitle } from '@/domain/cards/titles';
import { AccountType } from '@/domain/cards/vocabulary';
import type { TransactionListItem } from './records';
import { translate, type TextKey } from './texts';

type Told = Pick<TransactionListItem, 'category' | 'target' | 'paymentMethod' | 'last4'>;
type Kind = { icon: IconPicture; title: (told: Told) => string };

const cards: unknown[] = [
  AccountType.SAND_DOLLAR_CARD,
  AccountType.DEFAULT_CASH_CARD,
  AccountType.CREDIT_CARD,
  AccountType.MASTER_CASH_CARD,
  AccountType.BANK_CARD,
];

/** The other side of a load: one of the member's own cards goes by its kind. */
export const getTargetName = (target: Told['target']): string =>
  cards.includes(target) ? getBasicCardTitle(target) : (target ?? '');

/** "Purchase at Harbour Coffee": the text has a place for the other side, whatever it calls it. */
const naming =
  (key: TextKey) =>
  ({ target }: Told) =>
    translate(key, { target, beneficiary: target, projectName: target }).trim();

/** "Transfer money to Ann Rolle" */
const before =
  (key: TextKey) =>
  ({ target }: Told) =>
    `${translate(key)} ${target ?? ''}`.trim();

const loaded = (key: TextKey, { target, last4 }: Told) =>
  `${translate(key)} ${getTargetName(target)} *${last4 ?? ''}`;

function loadedFrom(told: Told) {
  if (told.paymentMethod === 'point') return translate('transaction.cardLoadWithPoints');
  if (told.target === 'Credit Card') return translate('transaction.cardLoad');
  return loaded('transaction.cardLoadFrom', told);
}
const loadedTo = (told: Told) =>
  told.paymentMethod === 'credit_debit_card'
    ? translate('transaction.cardLoad')
    : loaded('transaction.cardLoadTo', told);

const { icons } = LightTheme.components;
const { loadWalletWhite, withdrawWalletWhite, transactionWhite, bag, receipt } = icons;

/** What the server calls each kind of transaction, and how members know it. */
const kinds = {
  card_load_from: { icon: loadWalletWhite, title: loadedFrom },
  card_load_to: { icon: withdrawWalletWhite, title: loadedTo },
  card_load_at_store: { icon: loadWalletWhite, title: naming('transaction.cardLoadAtStore') },
  cash_withdraw_at: { icon: withdrawWalletWhite, title: naming('transaction.cashWithdrawAt') },
  withdraw_to_bank_account: {
    icon: withdrawWalletWhite,
    title: ({ target }) => `${translate('transaction.withdrawToBankAccount')} *${target ?? ''}`,
  },
  withdraw_to: { icon: withdrawWalletWhite, title: before('transaction.withdrawTo') },
  withdraw_to_cash_card: {
    icon: withdrawWalletWhite,
    title: before('transaction.withdrawToCashCard'),
  },
  card_purchase_at: { icon: bag, title: naming('transaction.cardPurchaseAt') },
  pay_to_merchant: { icon: bag, title: naming('transaction.payToMerchant') },
  receive_money_from: { icon: transactionWhite, title: before('transaction.receiveMoneyFrom') },
  payroll_credit: { icon: transactionWhite, title: before('transaction.receiveMoneyFrom') },
  transfer_money_to: { icon: transactionWhite, title: before('transaction.transferMoneyTo') },
  gift_card_redemption_at: {
    icon: icons.redeem,
    title: before('transaction.giftCardRedemptionAt'),
  },
  purchase_refund_from: { icon: icons.receive, title: naming('transaction.purchaseRefundFrom') },
  linqo_zub: { icon: bag, title: naming('transaction.zubPurchase') },
  quorra: { icon: icons.donateWhite, title: naming('transaction.donateToProject') },
  gift_card_buy: { icon: bag, title: naming('transaction.giftCardBuy') },
  ticket_purchase: { icon: bag, title: naming('transaction.ticketPurchaseAt') },
  bill_pay: { icon: receipt, title: naming('transaction.billPayTo') },
  account_adjustment: {
    icon: withdrawWalletWhite,
    title: naming('transaction.balanceCorrection'),
  },
  top_up: { icon: receipt, title: naming('transaction.topUpPhoneAt') },
  phone_plan: { icon: receipt, title: naming('transaction.phonePlanAt') },
} satisfies Record<string, Kind>;

/** A newer server may know more kinds. */
const anyKind: Kind = {
  icon: receipt,
  title: ({ target }) => target || translate('transaction.anyKind'),
};

/** The icon and the title of a transaction, wherever it is shown. */
export function lookOf(told: Told): { icon: IconPicture; title: string } {
  const category = told.category ?? '';
  const { icon, title } = Object.hasOwn(kinds, category)
    ? (kinds as Record<string, Kind>)[category]!
    : anyKind;
  return { icon, title: title(told) };
}

type State = 'completed' | 'pending' | 'failed';

/** The three states that a member tells apart: whatever hasn't ended is pending. */
export const stateOf = ({ status }: Pick<TransactionListItem, 'status'>): State =>
  status === 'completed' || status === 'failed' ? status : 'pending';

export const stateTitle = (state: State): string =>
  translate(`transaction.transactionDetails.status.${state}`);
