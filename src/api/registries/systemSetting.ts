import { numbers, query, texts } from '../registry';

const envelope = ['statusCode', 'status', 'message', 'trace'] as const;

export const SystemSettingGQL = {
  getSystemSettingsQuery: query('getSystemSettings', {
    input: 'GetSystemSettingsInput',
    inputFields: { code: 'text' },
    envelope,
    result: { status: 'value' },
  }),
  findConfigByNamesQuery: query('findConfigByNames', {
    input: 'FindConfigByNamesInput',
    inputFields: { config: ['text'] },
    envelope,
    result: { credit_card_supported: 'value', credit_card_level2_required: 'value' },
  }),
  getCreditCardConfigurationQuery: query('getCreditCardConfiguration', {
    envelope,
    result: {
      ...texts('kycLevelRequired', 'creditCardVerificationMethod'),
      ...numbers('limitCreditCard', 'ocrRiskScreenThreshold', 'ocrRiskPhotoThreshold'),
      isCreditCardSupported: 'flag',
    },
  }),
};
