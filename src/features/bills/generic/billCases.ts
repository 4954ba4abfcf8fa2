import { defineCase, defineMoneyCase, PayBillGQL } from '@/api';

/** What a bill costs from the member's cash card. */
export const getConfirmationTransferFormForBillPay = defineCase(
  'PayBillConfirmation/getConfirmationTransferFormForBillPay',
  PayBillGQL.GetConfirmationTransferFormForBillPay,
);

export const conductWithBillPay = defineMoneyCase(
  'PayBillConfirmation/conductWithBillPay',
  PayBillGQL.ConductWithBillPay,
);

/** From any other card. */
export const conductWithBillPayLegacy = defineMoneyCase(
  'PayBillConfirmation/conductWithBillPayLegacy',
  PayBillGQL.ConductWithBillPayLegacy,
);
