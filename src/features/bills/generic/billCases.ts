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

/** What a card can be wanted for. */
export const WALLET_SUB_CAPACITY = {
  TRANSFER: 'TRANSFER',
  BILL_PAY: 'BILL_PAY',
  MOBILE_PLAN: 'MOBILE_PLAN',
  TOP_UP: 'TOP_UP',
  ASSOCIATE_DEVICE: 'ASSOCIATE_DEVICE',
  PREPAID: 'PREPAID',
} as const;

/** The member's cards that can do it. */
export const getWalletSubsectionList = defineCase(
  'PayBillConfirmation/getWalletSubsectionList',
  PayBillGQL.GetWalletSubsectionList,
  { takes: ({ result }) => result ?? [] },
);
