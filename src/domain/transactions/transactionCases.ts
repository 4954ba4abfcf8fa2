import { defineCase, TransactionsGQL } from '@/api';
import { type AuthRoot, authSelectors, store } from '@/core';
import { boundsOf, type Period } from './periods';
import type {
  TransactionCategoryItem,
  TransactionDetailRecord,
  TransactionListItem,
  TransactionRecord,
  TransactionStatusWanted,
} from './records';

export type TransactionsWanted = {
  /** The card that they are of; without one, the server decides. */
  cardToken?: string;
  /** The `type` of a category; all kinds when left out. */
  type?: string | null;
  /** In any state when left out. */
  status?: TransactionStatusWanted;
  /** The last twelve months when left out. */
  period?: Period;
  /** Counted from 1. */
  pageIndex: number;
  pageSize: number;
};

const memberId = () =>
  authSelectors.getAccountInformation(store.getState<AuthRoot>())?.userId ?? -1;

function wanted({ cardToken, type, status, period = {}, ...page }: TransactionsWanted) {
  const { from, to } = boundsOf(period);
  return {
    ...page,
    userId: memberId(),
    cardToken: cardToken ?? '',
    type: type ?? '',
    status,
    startTimestamp: from,
    endTimeStamp: to,
  };
}

/** A page of a card's transactions, the newest first. */
export const getUserTransactionsV2 = defineCase(
  'transactionHistory/getUserTransactionsV2',
  TransactionsGQL.GetUserTransactionsV2Query,
  { input: wanted, takes: ({ result }): readonly TransactionListItem[] => result?.content ?? [] },
);

/** The same as the platform books them. */
export const getUserTransactions = defineCase(
  'transactionHistory/getUserTransactions',
  TransactionsGQL.GetUserTransactionsQuery,
  { input: wanted, takes: ({ result }): readonly TransactionRecord[] => result?.content ?? [] },
);

export const getUserTransactionsDetail = defineCase(
  'transactionHistory/getUserTransactionsDetailV2',
  TransactionsGQL.GetUserTransactionsDeatailQuery,
  {
    input: ({ id, cardToken }: { id: string; cardToken?: string }) => ({
      id,
      userId: memberId(),
      cardToken,
    }),
    takes: ({ result }): TransactionDetailRecord => result ?? {},
  },
);

export const getTransactionCategoryList = defineCase(
  'transactionHistory/getTransactionCategoryList',
  TransactionsGQL.GetTransactionCategoryList,
  { takes: ({ result }): readonly TransactionCategoryItem[] => result ?? [] },
);
