import type { Selected } from '@/api/registry';
import type {
  fullTransaction,
  transactionCategory,
  transactionDetail,
  transactionRow,
} from '@/api/registries/records/transactions';

/** A transaction as lists show it. Any field may be empty. */
export type TransactionListItem = Partial<Selected<typeof transactionRow>>;
export type TransactionDetailRecord = Partial<Selected<typeof transactionDetail>>;
/** As the platform books it. */
export type TransactionRecord = Partial<Selected<typeof fullTransaction>>;

/** What a list can be narrowed to. The server's first one stands for all. */
export type TransactionCategoryItem = Partial<Selected<typeof transactionCategory>>;

/** What a list's transactions are asked for by; their records know more states than these. */
export type TransactionStatusWanted = 'SUCCESS' | 'PENDING' | 'FAIL';
