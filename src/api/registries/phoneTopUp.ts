import { money, mutation, query, texts, values } from '../registry';
import { walletSubsection } from './records/cards';

const topUpSuggestion = {
  phoneNumbers: ['text'],
  topUpAmounts: { currency: 'text', values: ['number'] },
} as const;

const phonePlan = {
  ...texts('name', 'description', 'currency'),
  ...values('code'),
  ...money('price'),
} as const;

const topUpReceipt = { receiptId: 'text', amount: 'money', phone: 'text' } as const;

/** Whose phone gets something from whom. */
const wanted = texts('phone', 'serviceProviderCode', 'productCategoryCode');
const paid = { ...wanted, ...texts('walletSubsection', 'pin') };

export const PhoneTopUpGQL = {
  GetServiceProviders: query('getServiceProviders', {
    input: 'GetServiceProvidersInput',
    inputFields: { serviceProductCategory: 'text' },
    envelope: ['code', 'statusCode', 'status', 'message', 'trace'],
    result: [
      {
        code: 'value',
        name: 'text',
        logo: 'text',
        constraints: { topUpAmountRange: values('min', 'max') },
      },
    ],
  }),
  GetPhoneMinuteTopUpSuggestion: query('getPhoneMinuteTopUpSuggestion', {
    input: 'GetMobilePlanTopUpSuggestionInput',
    inputFields: { phoneLimit: 'number' },
    envelope: ['code', 'statusCode', 'status', 'message', 'trace'],
    result: topUpSuggestion,
  }),
  GetMobilePlanTopUpSuggestion: query('getMobilePlanTopUpSuggestion', {
    operation: 'getMobilePlanTopUpSuggestion',
    input: 'GetMobilePlanTopUpSuggestionInput',
    inputFields: { phoneLimit: 'number' },
    envelope: ['code', 'statusCode', 'status', 'message', 'trace'],
    result: topUpSuggestion,
  }),
  GetMobilePlanServices: mutation('getMobilePlanServices', {
    input: 'GetMobilePlanServicesInput',
    inputFields: { ...wanted, confirmedPhone: 'text' },
    envelope: ['statusCode', 'status', 'message', 'trace'],
    result: [{ ...phonePlan, subDatas: [{ ...phonePlan, subDatas: [phonePlan] }] }],
  }),
  CreateMobilePlanTransfer: mutation('createMobilePlanTransferForm', {
    input: 'CreateMobilePlanTransferFormInput',
    inputFields: { ...wanted, ...texts('walletSubsection', 'productCode') },
    envelope: ['statusCode', 'status', 'message', 'trace'],
    result: {
      mobilePlanPayment: {
        ...texts('description', 'phone', 'currency'),
        ...money('currentDebt', 'price', 'grandTotal'),
      },
      remitter: { ...walletSubsection, cardNumber: 'text' },
    },
  }),
  ConductMobilePlanTransfer: mutation('conductMobilePlanTransfer', {
    movesMoney: true,
    input: 'ConductMobilePlanTransferInput',
    inputFields: { ...paid, productCode: 'text' },
    envelope: ['statusCode', 'status', 'message', 'trace'],
    result: topUpReceipt,
  }),
  ConductPhoneTopupMinuteTransfer: mutation('conductPhoneTopupMinuteTransfer', {
    movesMoney: true,
    input: 'ConductPhoneTopupMinuteTransferInput',
    inputFields: { ...paid, amount: 'money' },
    envelope: ['statusCode', 'status', 'message', 'trace', 'code'],
    result: topUpReceipt,
  }),
};
