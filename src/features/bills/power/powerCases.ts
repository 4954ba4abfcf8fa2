import { defineCase, defineMoneyCase, PayBillGQL } from '@/api';

/** An account has two numbers, which the member knows with a dash between them. */
type Account = { clientName: string; orderNumber: string; location: string };

export const getBplBillDetails = defineCase(
  'BplBill/getBplBillBillDetails',
  PayBillGQL.GetOrderBPLById,
  {
    input: ({ location, ...account }: Account) => ({
      ...account,
      locationNumber: Number(location),
    }),
    takes({ result }) {
      if (!result) throw { statusCode: 'invalid_account_number' };
      return result;
    },
  },
);

export const confirmBPLCustomers = defineCase(
  'BplBill/confirmBPLCustomers',
  PayBillGQL.ConfirmBPLCustomers,
  {
    takes({ result }) {
      if (!result) throw new Error('There is no bill for the customer');
      return result;
    },
  },
);

export const conductBplBill = defineMoneyCase(
  'BplBill/conductBplBill',
  PayBillGQL.ConductBahamasCable,
);
