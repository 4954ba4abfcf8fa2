import { oneOf } from '../inputFields';
import { numbers, query, texts, values } from '../registry';
import { wantedPage } from './records/lists';
import { cardHolder } from './records/payments';

const sort = values('sorted', 'unsorted', 'empty');

const resultPage = {
  ...values('last', 'totalPages', 'totalElements', 'size', 'number', 'numberOfElements', 'first'),
  empty: 'value',
  sort,
} as const;

const transactionParty = {
  ...texts('currency', 'name', 'accountType', 'title', 'token', 'email', 'merchantName'),
  ...texts('phoneNumber', 'kycStatus', 'billingAddress', 'originalName', 'customCardName', 'last4'),
  ...values('accountId', 'amount', 'point', 'exchangeRate', 'balance', 'pointBalance', 'tenant'),
  ...values('userId', 'norvaneId', 'guestId', 'limitedFunctionality', 'cardExp', 'cardlessId'),
  ...values('terminalId', 'bandId', 'userType', 'stripeAccountId'),
} as const;

const transactionFee = {
  ...texts('name', 'category', 'title', 'currency'),
  ...values('amountFee', 'balance', 'accountId', 'amountFeeVat', 'totalFee', 'userId', 'userType'),
} as const;

const transaction = {
  ...texts('referenceId', 'address', 'nameCategory', 'accessToken', 'paymentMethod', 'statusCode'),
  errorMessage: 'text',
  ...values('id', 'reportPaymentOrderId', 'tenant', 'timestamp', 'transactionDate', 'amount'),
  ...values('orderId', 'settlementTransactionId', 'settlementDate', 'settlementAmount'),
  ...values('originalTransactionId', 'originalDate', 'originalSettleAmount', 'processingStatus'),
  ...values('step', 'paymentStep', 'transactionStatus', 'decoratedCategory', 'migrationDate'),
  ...values('paymentFlow', 'fraudId', 'oneTimePrintable'),
  fees: [transactionFee],
  source: transactionParty,
  dest: transactionParty,
  srcPlimInfo: cardHolder,
  destPlimInfo: cardHolder,
} as const;

/** The times are milliseconds, the first page is 1. */
const wantedTransactions = {
  ...texts('cardToken', 'type'),
  'status?': oneOf('SUCCESS', 'PENDING', 'FAIL'),
  ...numbers('userId', 'startTimestamp', 'endTimeStamp'),
  ...wantedPage,
} as const;

export const TransactionsGQL = {
  GetUserTransactionsQuery: query('getUserTransactions', {
    input: 'GetUserTransactionsInput!',
    inputFields: wantedTransactions,
    envelope: ['statusCode', 'status', 'message', 'trace'],
    result: {
      ...resultPage,
      pageable: { ...values('offset', 'pageNumber', 'pageSize', 'paged', 'unpaged'), sort },
      content: [
        {
          ...transaction,
          transactionType: 'value',
          transactionCategory: 'value',
          memo: 'text',
          accountNumber: 'text',
          parent: transaction,
        },
      ],
    },
  }),
  GetUserTransactionsV2Query: query('getUserTransactions2', {
    input: 'GetUserTransactionsInput!',
    inputFields: wantedTransactions,
    envelope: ['message', 'status', 'statusCode', 'trace'],
    result: {
      ...resultPage,
      content: [
        {
          ...texts('referenceId', 'category', 'paymentMethod', 'last4', 'customCardName'),
          last4InDetail: 'text',
          ...values('tranasctionId', 'target', 'status', 'amount', 'date', 'type'),
        },
      ],
    },
  }),
  GetUserTransactionsDeatailQuery: query('getTransactionById2', {
    input: 'GetTransactionByIdInput2',
    inputFields: { id: 'value', userId: 'number', 'cardToken?': 'text' },
    envelope: ['statusCode', 'status', 'message', 'trace'],
    result: {
      ...texts('referenceId', 'category', 'paymentMethod', 'last4', 'storeLocation', 'memo'),
      ...texts('customCardName', 'caseNumber', 'accountNumber', 'last4InDetail'),
      ...values('transactionId', 'target', 'status', 'date', 'type', 'netAmount', 'grossAmount'),
      ...values('fee', 'balance', 'merchant', 'orderId', 'orderNumber'),
    },
  }),
  GetTransactionCategoryList: query('getTransactionCategoryList', {
    envelope: ['statusCode', 'status'],
    result: [{ index: 'value', title: 'text', type: 'value' }],
  }),
};
