import { mutation, texts } from '../registry';

export const PaymentAccountGQL = {
  GeneratePaymentCodeMutation: mutation('generatePaymentCode', {
    input: 'GeneratePaymentCodeInput',
    inputFields: texts('cardToken', 'cashFlow', 'pin'),
    envelope: ['statusCode', 'status', 'code', 'message', 'trace'],
    result: { code: 'text', timeToLive: 'number' },
  }),
};
