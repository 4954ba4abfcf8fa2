import { defineCase, SystemSettingGQL } from '@/api';

/** How a new credit card is entered: typed, or read with the camera first. */
export const CreditCardVerificationMethodEnum = { MANUAL: 'MANUAL', OCR: 'OCR' } as const;

/** Whether and how a member may add a credit card at present. */
export const getCreditCardConfiguration = defineCase(
  'wallet/getCreditCardConfiguration',
  SystemSettingGQL.getCreditCardConfigurationQuery,
  { counts: 'latest' },
);
