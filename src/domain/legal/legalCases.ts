import { defineCase, LocalizeConfigurationGQL } from '@/api';

const guest = { isCheckSessionLogin: false } as const;

/** The texts that members agree to, in HTML or plain. */
export const legalTexts = {
  termsAndConditions: defineCase(
    'LocalizeConfigurationReducerName/getMarketplaceTermCondition',
    LocalizeConfigurationGQL.getMarketplaceTermCondition,
    guest,
  ),
  privacyPolicy: defineCase(
    'LocalizeConfigurationReducerName/getMarketplacePrivacyPolicy',
    LocalizeConfigurationGQL.getMarketplacePrivacyPolicy,
    guest,
  ),
};
export type LegalText = keyof typeof legalTexts;
