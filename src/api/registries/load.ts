import { money, mutation, numbers, query, single, texts, values } from '../registry';
import { cardFee } from './records/payments';

/** The accounts go by the ids of their wallet subsections. */
const accountTransfer = {
  amount: 'money',
  ...texts('remitterWalletSubsection', 'beneficiaryWalletSubsection'),
} as const;

export const LoadGQL = {
  GetLoadFeeLegacy: query('getBrevioFeeLoad', {
    input: 'GetBrevioFeeLoadInput',
    inputFields: { amount: 'money', ...texts('cardType', 'currency?') },
    envelope: ['statusCode', 'status', 'message', 'trace'],
    result: cardFee,
  }),
  GetLoadFee: mutation('getTransferFeeInfo', {
    input: 'GetTransferFeeInfoInput',
    inputFields: { amount: 'money', remitterPaymentMethod: 'text' },
    envelope: ['statusCode', 'status', 'message', 'code'],
    result: { ...values('fee', 'feeVat', 'totalFee'), ...money('originalAmount', 'grandTotal') },
  }),
  SendOTPPayment: mutation('sendOtpPayment', {
    envelope: ['statusCode', 'status', 'clientMessage', 'countRecord', 'trace'],
    result: 'whole',
  }),
  VerifyOTPPayment: mutation('verifyOTPPayment', {
    input: 'VerifyOTPPaymentInput',
    inputFields: { otpCode: 'text' },
    envelope: ['statusCode', 'status', 'clientMessage', 'countRecord', 'trace'],
    result: 'whole',
  }),
  LoadFromCard: mutation('loadMoneyFromCard', {
    movesMoney: true,
    input: 'LoadMoneyFromCardInput',
    inputFields: {
      amount: 'money',
      ...texts('beneficiaryCardType', 'beneficiaryWalletSessionId'),
      ...texts('remitterCardType', 'remitterWalletSessionId', 'pin'),
    },
    envelope: ['statusCode', 'status', 'message', 'code'],
    result: {
      ...texts('beneficiaryName', 'cardType', 'remitterName', 'remitterCardType', 'remitterLast4'),
      ...texts('referenceId', 'currency'),
      ...values('kycLevel', 'fee'),
      ...money('amount', 'balance'),
    },
  }),
  GetMinPointToConvert: query('getMinPointToConvert', {
    envelope: ['statusCode', 'status', 'message', 'trace'],
    result: money('min'),
  }),
  FundCashCardByPoint: mutation('fundCashCardByPoint', {
    movesMoney: true,
    input: 'FundCashCardByPointInput',
    inputFields: { points: 'number', ...texts('cardToken', 'walletPin') },
    envelope: ['statusCode', 'status', 'message', 'trace'],
    result: single({
      ...texts('referenceId', 'currency'),
      ...values('min', 'transactionId', 'fee', 'limit'),
      ...money('totalAmount'),
    }),
  }),
  GetGrandTotal: query('getGrandTotal', {
    input: 'GetGrandTotalInput',
    inputFields: { ...numbers('exchangeRate', 'fee'), ...money('amount') },
    envelope: ['statusCode', 'status', 'message'],
    result: money('total'),
  }),
  GetEstimateLoad: query('getEstimateLoad', {
    input: 'GetEstimateLoadInput!',
    inputFields: texts('amount', 'destToken?', 'sourceToken?'),
    envelope: ['statusCode', 'status', 'message', 'trace'],
    result: { ...values('estimatedExchangeRate', 'estimatedFee'), ...money('youGet', 'youPay') },
  }),
  GetConfirmTransferForm: mutation('confirmTransferForm', {
    input: 'ConfirmTransferFormInput',
    inputFields: accountTransfer,
    envelope: ['statusCode', 'status', 'message', 'code'],
    result: { ...values('fee'), ...money('amount', 'grandTotal') },
  }),
  ConductTransferFromCreditCardToCashCard: mutation('conductTransferFromCreditCardToCashCard', {
    movesMoney: true,
    input: 'ConductTransferFromCreditCardToCashCardInput',
    inputFields: { ...accountTransfer, pin: 'text' },
    envelope: ['statusCode', 'status', 'message', 'code'],
    result: {
      ...texts('receiptId', 'cardholderName', 'cardNumber', 'cardBackground'),
      ...values('totalFee'),
      ...money('amount', 'balance'),
    },
  }),
  LoadWithSavingCardCard: mutation('topUp', {
    movesMoney: true,
    input: 'TopUpInput',
    inputFields: {
      amount: 'money',
      ...texts('destCardToken', 'sourceCardToken', 'walletPin', 'channel', 'sessionId'),
    },
    envelope: ['statusCode', 'status', 'message', 'trace'],
    result: single({
      ...texts('urlPhoto', 'destCardToken', 'cardType', 'currency', 'referenceId'),
      ...values('transactionId', 'limit'),
      ...money('balance', 'convertedBalance'),
    }),
  }),
};
