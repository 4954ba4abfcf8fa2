import { money, numbers, texts, values } from '../../registry';
import { locale } from './locale';

/** Whoever takes bill payments. */
export const biller = {
  businessName: 'text',
  favoriteBillPayable: 'flag',
  ...texts('logo', 'profileId'),
  norvaneId: 'number',
  billPayCategory: 'text',
} as const;

/** The power company has an order for each location. */
export const wantedOrder = {
  ...texts('clientName', 'orderNumber'),
  'locationNumber?': 'number',
} as const;

/** What is owed to a biller outside the platform. */
export const billOrder = {
  ...texts('name', 'beneficiary_email', 'access_token'),
  ...values('disconnected', 'order_id', 'order_number'),
  ...money('amount'),
} as const;

/** How such an order is paid. Each biller wants some of what may be left out. */
export const orderPayment = {
  ...numbers('merchantId'),
  ...money('amount', 'beneficiaryAmount?'),
  ...texts('cardToken', 'clientName', 'memo', 'orderNumber', 'paymentMethod'),
  ...texts('walletPin?', 'caseNumber?', 'sessionId?'),
  'locationNumber?': 'value',
} as const;

export const paidOrder = {
  ...texts('orderAccessToken', 'last4', 'referenceId'),
  ...values('fees', 'orderNumber', 'taxId', 'originFees', 'transactionId', 'timestamp'),
  ...money('remainingAmount', 'amount'),
  userInfo: { name: 'text', imageSmall: 'text', imageMedium: 'text', locale },
} as const;

export const mobileCustomer = values(
  'accountId',
  'fullname',
  'island',
  'topUp24HourLimit',
  'topUpPerTransLimit',
  'dob',
  'altPhoneNumber',
  'homePhone',
  'mobilePhone',
);

export const powerBill = {
  ...values('locationNumber', 'locationAddress', 'locationCity', 'locationState', 'locationZip'),
  ...values('dueDateOfLastBill', 'cutoffDate', 'lastPaymentDate', 'lastBillDate', 'telephone'),
  ...values('accountStatusCode', 'customerTypeCode', 'cashOnly', 'email', 'name', 'orderId'),
  ...values('orderNumber', 'beneficiaryEmail', 'accessToken', 'disconnected'),
  ...money('amountDue', 'pendingAmount', 'amountDueWithoutPending', 'pendingMiscCharges'),
  ...money('delinquentAmount', 'lastPaymentAmount', 'lastBillAmount', 'pendingPayment'),
  ...money('lastBillCharge', 'amount'),
} as const;
