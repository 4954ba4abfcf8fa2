import { defineCase, invoke, recordOf, TransactionsGQL } from '@/api';
import { type AuthRoot, authSelectors, store } from '@/core';
import { boundsOf, type Period } from './periods';
import type {
  TransactionCategoryItem,
  TransactionListItem,
  TransactionRecord,
  TransactionStatusWanted,
} from './records';

export type TransactionsWanted = {
  /** The card that they are of; without one, the server decides. */
  cardToken?: string;
  /** The `type` of a category: that of the server's first, which stands for all, when left out. */
  type?: string | null;
  /** In any state when left out. */
  status?: TransactionStatusWanted;
  /** The last twelve months when left out. */
  period?: Period;
  /** Counted from 1. */
  pageIndex: number;
  pageSize: number;
  /** Where the period's days begin and end, and how the list is sorted: both in the server's own words. */
  timezone?: string;
  orders?: unknown;
};

const memberId = () =>
  authSelectors.getAccountInformation(store.getState<AuthRoot>())?.userId ?? -1;

let knownTypeOfAll: string | undefined;

/** What stands for all kinds is the server's to say. Without its answer nothing does, until the next time. */
export async function findTypeOfAll(): Promise<string> {
  if (knownTypeOfAll !== undefined) return knownTypeOfAll;
  try {
    const { result } = await invoke(TransactionsGQL.GetTransactionCategoryList, {});
    knownTypeOfAll = result?.[0]?.type ?? '';
  } catch {
    return '';
  }
  return knownTypeOfAll;
}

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
  async (choice: TransactionsWanted): Promise<readonly TransactionListItem[]> => {
    const type = choice.type ?? (await findTypeOfAll());
    const input = wanted({ ...choice, type });
    const { result } = await invoke(TransactionsGQL.GetUserTransactionsV2Query, input);
    return result?.content ?? [];
  },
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
    takes: recordOf,
  },
);

export const getTransactionCategoryList = defineCase(
  'transactionHistory/getTransactionCategoryList',
  TransactionsGQL.GetTransactionCategoryList,
  { takes: ({ result }): readonly TransactionCategoryItem[] => result ?? [] },
);
