import { defineCase, defineMoneyCase, PayBillGQL } from '@/api';

export const getBahamasCableBillDetails = defineCase(
  'BahamasCable/getBahamasCableBillDetails',
  PayBillGQL.GetOrderById,
  {
    takes({ result }) {
      if (!result) throw { statusCode: 'invalid_account_number' };
      return result;
    },
  },
);

export const conductBahamasCable = defineMoneyCase(
  'BahamasCable/conductBahamasCable',
  PayBillGQL.ConductBahamasCable,
);
