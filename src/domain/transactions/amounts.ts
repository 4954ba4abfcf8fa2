import { convertToNumberSafely, toMoneyString } from '@/core';
import { translate, type TextKey } from '@/domain/cards/texts';
import { AccountType } from '@/domain/cards/vocabulary';

/** What the sums need of a `TransactionRecord`. */
type Priced = {
  transactionType?: string | null;
  amount?: unknown;
  fees?: readonly { totalFee?: unknown }[] | null;
  /** Who paid. */
  source?: { currency?: string | null; token?: string | null } | null;
};

/** '-' leaves a card and '+' comes to it; of the others the card itself tells. */
const signs: Partial<Record<string, '-' | '+' | 'byCard'>> = {
  AccountAdjustmentTransaction: '-',
  BillPayTransaction: '-',
  ExternalPaymentTransaction: '-',
  GiftcardBoughtTransaction: '-',
  GiftCardRedeemTransaction: '-',
  GiftCardRefundTransaction: '-',
  CardPurchaseTransaction: '-',
  WithdrawTransaction: '-',
  LinqoZubTransaction: '-',
  PhonePlanTransaction: '-',
  TicketPurchaseTransaction: '-',
  TopupTransaction: '-',
  RefundTransaction: '+',
  PayrollTransaction: '+',
  CardLoadTransaction: 'byCard',
  MoneyTransferTransaction: 'byCard',
};

export const getFeeAmount = ({ fees }: Pick<Priced, 'fees'>): number =>
  (fees ?? []).reduce((sum, { totalFee }) => sum + convertToNumberSafely(totalFee), 0);

/** "-BSD 10.50": what a transaction meant to one of its cards. Nothing for an unknown type. */
export function getAmountTransactionList(
  transaction: Priced,
  cardToken: string,
  isWithoutFees = false,
): string {
  const { amount, source, transactionType } = transaction;
  const sign = signs[transactionType ?? ''];
  if (!sign) return '';
  const fees = isWithoutFees ? 0 : getFeeAmount(transaction);
  const text = toMoneyString(convertToNumberSafely(amount) + fees, {
    symbol: source?.currency ?? '',
  });
  if (sign !== 'byCard') return sign + text;
  return (source?.token === cardToken ? '-' : '+') + text;
}

const methods: Partial<Record<string, TextKey>> = {
  [AccountType.DEFAULT_CASH_CARD]: 'payment.loadInStore.cashCard',
  [AccountType.SAND_DOLLAR_CARD]: 'payment.cardTitle.sandDollarCard',
  [AccountType.CREDIT_CARD]: 'cardInfoPaymentApp.titleCC',
};

/** "Cash Card *5526", from the kind of a card and a text that ends in "/5526". */
export function getPaymentMethod(accountType: string, account?: string | null): string {
  const title = translate(methods[accountType]);
  const cut = account?.lastIndexOf('/') ?? -1;
  return cut < 0 ? title : `${title} *${account?.slice(cut + 1)}`.trim();
}
