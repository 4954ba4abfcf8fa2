import { query, values } from '../registry';

const homeSection = {
  actions: ['text'],
  ...values('key', 'position', 'isShowPoint', 'isHomeSocial', 'isHidden'),
  ...values('limit', 'isCarousel', 'row', 'columns'),
  config: [values('key', 'isHidden', 'unitId', 'type')],
} as const;

export const StartupGQL = {
  getConfigurableHomeScreen: query('getConfigurableHomeScreen', {
    envelope: ['statusCode', 'status'],
    result: [homeSection],
  }),
  getTenantConfig: query('getTenantConfig', {
    envelope: ['code', 'message', 'statusCode', 'status', 'trace'],
    result: {
      kycMethod: 'value',
      tenantDisplayName: 'text',
      systemMailSupport: 'text',
      favicon: 'text',
      cashCardBackground: 'text',
      confettiAnimationLogo: 'text',
      featuresConfig: 'text',
      confettiConfig: {
        confettiIcon: 'text',
        confettiLogo: 'text',
        confettiSound1: 'text',
        confettiSound2: 'text',
        earnPointWalletIcon: 'text',
        earnPointNotificationSound: 'text',
        confettiWebView: 'text',
      },
      additionalFeature: 'value',
      welcomeScreenStyle: 'value',
      mailingAddress: 'text',
    },
  }),
  getLocalizationByTenant: query('getLocalizationByTenant', {
    envelope: ['code', 'message'],
    result: [{ code: 'text', language: 'text', isBase: 'flag' }],
  }),
};
