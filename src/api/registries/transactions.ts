import { oneOf } from '../inputFields';
import { numbers, query, texts, values } from '../registry';
import { wantedPage } from './records/lists';
import {
  fullTransaction,
  transactionCategory,
  transactionDetail,
  transactionRow,
} from './records/transactions';

const sort = values('sorted', 'unsorted', 'empty');

const resultPage = {
  ...values('last', 'totalPages', 'totalElements', 'size', 'number', 'numberOfElements', 'first'),
  empty: 'value',
  sort,
} as const;

/** The times are milliseconds, the first page is 1. */
const wantedTransactions = {
  ...texts('cardToken', 'type'),
  'status?': oneOf('SUCCESS', 'PENDING', 'FAIL'),
  ...numbers('userId', 'startTimestamp', 'endTimeStamp'),
  ...wantedPage,
  'timezone?': 'value',
  'orders?': 'whole',
} as const;

export const TransactionsGQL = {
  GetUserTransactionsQuery: query('getUserTransactions', {
    input: 'GetUserTransactionsInput!',
    inputFields: wantedTransactions,
    envelope: ['statusCode', 'status', 'message', 'trace'],
    result: {
      ...resultPage,
      pageable: { ...values('offset', 'pageNumber', 'pageSize', 'paged', 'unpaged'), sort },
      content: [fullTransaction],
    },
  }),
  GetUserTransactionsV2Query: query('getUserTransactions2', {
    input: 'GetUserTransactionsInput!',
    inputFields: wantedTransactions,
    envelope: ['message', 'status', 'statusCode', 'trace'],
    result: {
      ...resultPage,
      content: [transactionRow],
    },
  }),
  GetUserTransactionsDeatailQuery: query('getTransactionById2', {
    input: 'GetTransactionByIdInput2',
    inputFields: { id: 'value', userId: 'number', 'cardToken?': 'text' },
    envelope: ['statusCode', 'status', 'message', 'trace'],
    result: transactionDetail,
  }),
  GetTransactionCategoryList: query('getTransactionCategoryList', {
    envelope: ['statusCode', 'status'],
    result: [transactionCategory],
  }),
};
