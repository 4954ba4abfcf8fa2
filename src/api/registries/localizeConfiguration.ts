import { query } from '../registry';

const legalText = {
  envelope: ['statusCode', 'status', 'message', 'trace'],
  result: 'text',
} as const;

export const LocalizeConfigurationGQL = {
  getMarketplaceTermCondition: query('getMarketplaceTermCondition', legalText),
  getMarketplacePrivacyPolicy: query('getMarketplacePrivacyPolicy', legalText),
};
