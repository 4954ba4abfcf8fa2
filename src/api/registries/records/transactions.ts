import { texts, values } from '../../registry';
import { cardHolder } from './payments';

/** A line of the member's transactions. The amount is written for people, the date may be any text of one. */
export const transactionRow = {
  ...texts('tranasctionId', 'referenceId', 'category', 'target', 'status', 'paymentMethod'),
  ...texts('last4', 'last4InDetail', 'customCardName', 'amount', 'date', 'type'),
} as const;

/** The same transaction with all that there is to tell of it. */
export const transactionDetail = {
  ...texts('transactionId', 'referenceId', 'category', 'target', 'status', 'paymentMethod'),
  ...texts('last4', 'last4InDetail', 'customCardName', 'netAmount', 'date', 'type'),
  ...texts('grossAmount', 'fee', 'balance', 'merchant', 'storeLocation', 'memo'),
  ...texts('orderId', 'orderNumber', 'caseNumber', 'accountNumber'),
} as const;

/** What a list of transactions can be narrowed to. */
export const transactionCategory = { index: 'value', ...texts('title', 'type') } as const;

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

/** A transaction as the platform books it, with both parties and every fee. */
export const fullTransaction = {
  ...transaction,
  ...texts('transactionType', 'memo', 'accountNumber'),
  transactionCategory: 'value',
  parent: transaction,
} as const;
