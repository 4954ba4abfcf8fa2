import { oneOf } from '../inputFields';
import { query, texts, values } from '../registry';

export const PayBillGQL = {
  GetBillPayLegacyFee: query('getBillPayLegacyFee', {
    input: 'GetBillPayLegacyFeeInput',
    inputFields: {
      amount: 'number',
      feeType: oneOf(
        'credit_card_bill_pay_use',
        'sd_bill_pay_use',
        'p2p_transfer',
        'sd_p2p_transfer',
      ),
      'merchantId?': 'number',
    },
    envelope: ['message', 'statusCode', 'status', 'trace'],
    result: {
      ...values('subFee', 'vat', 'totalFee', 'youPay'),
      currency: {
        ...texts('alpha2Code', 'currencyCode', 'currencySymbol'),
        fractionalLength: 'value',
      },
    },
  }),
};
