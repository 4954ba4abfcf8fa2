import { defineCase, SystemSettingGQL, WalletGQL } from '@/api';

/** How a new credit card is entered: typed, or read with the camera first. */
export const CreditCardVerificationMethodEnum = { MANUAL: 'MANUAL', OCR: 'OCR' } as const;

/** Whether and how a member may add a credit card at present. */
export const getCreditCardConfiguration = defineCase(
  'wallet/getCreditCardConfiguration',
  SystemSettingGQL.getCreditCardConfigurationQuery,
  { counts: 'latest' },
);

/** Those of the platform's settings that are about credit cards, by their names. */
export const ConfigAddCreditCard = {
  credit_card_supported: 'credit_card_supported',
  credit_card_level2_required: 'credit_card_level2_required',
} as const;

export const getConfigAddCreditCard = defineCase(
  'wallet/getConfigAddCreditCard',
  SystemSettingGQL.findConfigByNamesQuery,
  { counts: 'latest' },
);

export const getSystemSettings = defineCase(
  'wallet/getSystemSettings',
  SystemSettingGQL.getSystemSettingsQuery,
  { counts: 'latest' },
);

/** The member's cards, as newer operations name them. */
export const getWalletSubsectionList = defineCase(
  'wallet/getWalletSubsectionList',
  WalletGQL.GetWalletSubsectionList,
);

export const createSandDollarCard = defineCase(
  'wallet/createSandDollarCard',
  WalletGQL.CreateSandDollarMutation,
  { counts: 'first', takes: ({ result }) => result ?? {} },
);

/** Asks nothing: the cards themselves are told by the payments' own use case. */
export const getCardList = defineCase('wallet/getCardList', async () => ({}));
