import { defineCase, defineMoneyCase, PayBillGQL } from '@/api';
import { setPreviousBahamasCable, store } from '@/core';

export const getBahamasCableBillDetails = defineCase(
  'BahamasCable/getBahamasCableBillDetails',
  PayBillGQL.GetOrderById,
  {
    takes({ result }) {
      if (!result) throw { statusCode: 'invalid_account_number' };
      return result;
    },
    applies: (_, { orderNumber }) => void store.dispatch(setPreviousBahamasCable(orderNumber)),
  },
);

export const conductBahamasCable = defineMoneyCase(
  'BahamasCable/conductBahamasCable',
  PayBillGQL.ConductBahamasCable,
);
