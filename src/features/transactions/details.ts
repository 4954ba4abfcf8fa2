import { formatTimestamp } from '@/core';
import { LightTheme } from '@/common-ui';
import { getBasicCardTitle } from '@/domain/cards/titles';
import { stateTitle } from '@/domain/transactions/kinds';
import type { TransactionDetailRecord } from '@/domain/transactions/records';
import { translate } from './texts';

type Field =
  | 'status'
  | 'createdTime'
  | 'transactionId'
  | 'accountCard'
  | 'grossAmount'
  | 'fee'
  | 'balance'
  | 'service'
  | 'orderId'
  | 'accountNumber'
  | 'to'
  | 'from'
  | 'merchant'
  | 'storeLocation'
  | 'phoneNumber'
  | 'orderNumber'
  | 'caseNumber';

export type DetailRow = { field: Field; value: string; color?: string };

const { colors } = LightTheme;

/** The states that a detail names. What is neither ended nor waiting is left unsaid. */
const states: Partial<Record<string, Parameters<typeof stateTitle>[0]>> = {
  completed: 'completed',
  failed: 'failed',
  pending: 'pending',
  started: 'pending',
};
const inks = { completed: colors.success, failed: colors.error, pending: colors.warning };

/** The card or account that it was made with, by its last digits: of a load, those of the other card. */
function accountOf(transaction: TransactionDetailRecord): string {
  const { category, paymentMethod, customCardName, last4, last4InDetail } = transaction;
  const titles: Partial<Record<string, string>> = {
    credit_debit_card: getBasicCardTitle('CC'),
    cash_card: getBasicCardTitle('VP'),
    sand_dollar_card: getBasicCardTitle('SD'),
    gift_card: translate('payment.cardTitle.giftCard'),
    SA: customCardName ?? '',
    BA: customCardName ?? '',
  };
  const title = titles[paymentMethod ?? ''];
  const isLoad = category === 'card_load_from' || category === 'card_load_to';
  const digits = isLoad ? last4InDetail : last4;
  if (title === undefined) return '';
  return (digits ? `${title} *${digits}` : title).trim();
}

const further: Partial<Record<string, (keyof TransactionDetailRecord & Field)[]>> = {
  GiftCardRedeemTransaction: ['merchant', 'storeLocation'],
  CardPurchaseTransaction: ['merchant', 'orderId', 'storeLocation'],
  WithdrawTransaction: ['merchant', 'storeLocation'],
  RefundTransaction: ['merchant', 'storeLocation', 'orderId'],
  BillPayTransaction: ['accountNumber', 'caseNumber', 'orderNumber'],
};

/** What there is to tell of a transaction, in two parts. Rows without a value are left out. */
export function detailsOf(transaction: TransactionDetailRecord): DetailRow[][] {
  const { status, date, referenceId, grossAmount, fee, balance, type, category } = transaction;
  const state = states[status ?? ''];
  const main: [Field, string | null | undefined, string?][] = [
    ['status', state && stateTitle(state), state && inks[state]],
    ['createdTime', date && formatTimestamp(date)],
    ['transactionId', referenceId],
    ['accountCard', accountOf(transaction)],
    ['grossAmount', grossAmount],
    ['fee', fee === 'free' ? '' : fee],
    ['balance', balance],
  ];
  const isToBank = category === 'withdraw_to_bank_account';
  const others = (!isToBank && further[type ?? '']) || [];
  const payBill = translate('payment.paymentStatus.serviceInfoNew.payBill');
  const more: typeof main = [
    ['service', type === 'BillPayTransaction' ? payBill : ''],
    ...others.map((field): [Field, string | null | undefined] => [field, transaction[field]]),
  ];
  return [main, more]
    .map((rows) =>
      rows.flatMap(([field, value, color]) => (value ? [{ field, value, color }] : [])),
    )
    .filter((rows) => rows.length > 0);
}
