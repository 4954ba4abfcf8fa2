import { defineCase, defineMoneyCase, PayBillGQL } from '@/api';

const notFound = { statusCode: 'aliv_not_found' };

export const getAlivBalance = defineCase('BillPayAliv/getAlivBalance', PayBillGQL.GetAlivBalance, {
  takes({ result }) {
    if (!result) throw notFound;
    return result;
  },
});

export const getAlivCustomerDetail = defineCase(
  'BillPayAliv/getAlivCustomerDetail',
  PayBillGQL.GetAlivCustomerDetail,
  {
    takes({ result }) {
      if (!result) throw notFound;
      return result;
    },
  },
);

export const conductAlivPayment = defineMoneyCase(
  'BillPayAliv/conductAlivPayment',
  PayBillGQL.ConductAlivPayment,
);
