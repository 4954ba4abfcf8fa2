import { defineCase, defineMoneyCase, PayBillGQL } from '@/api';
import { setPreviousAlivAccountNumber, store } from '@/core';

const notFound = { statusCode: 'aliv_not_found' };

export const getAlivBalance = defineCase('BillPayAliv/getAlivBalance', PayBillGQL.GetAlivBalance, {
  takes({ result }) {
    if (!result) throw notFound;
    return result;
  },
  applies: (_, { keyword }) => void store.dispatch(setPreviousAlivAccountNumber(keyword)),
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
