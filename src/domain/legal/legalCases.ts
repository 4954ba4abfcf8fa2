import { defineCase, LocalizeConfigurationGQL } from '@/api';

// Without a connection the text that comes with the build is there at once.
const guest = { isCheckSessionLogin: false, isBackground: true } as const;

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
