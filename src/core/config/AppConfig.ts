import settings from 'tenant-settings';
import { preferredLanguages } from '@/platform/locale';
import { os } from '@/platform/os';

const isIos = os() === 'ios';

function currentLanguage(): string {
  const code = preferredLanguages()[0]?.split('-')[0] ?? '';
  const supported = (settings.LANGUAGES_SUPPORTED ?? '').split(',');
  return supported.includes(code) ? code : (settings.LANGUAGES_DEFAULT ?? 'en');
}

/** What was fixed when this tenant's application was built. */
export const AppConfig = {
  ENV: settings.ENV,
  APP_NAME: settings.APP_NAME,
  GRAPHQL_URL: settings.GRAPHQL_URL,
  X_TENANT: settings.X_TENANT,
  API_KEY: settings.API_KEY ?? '',
  ANDROID_APP_ID: settings.ANDROID_APP_ID,
  IOS_APP_ID: settings.IOS_BUNDLE_ID,
  APP_VERSION: isIos
    ? [settings.IOS_SHORT_VERSION_STRING, settings.IOS_BUNDLE_VERSION].filter(Boolean).join('.')
    : settings.ANDROID_APP_VERSION_NAME,
  APP_VERSION_RELEASED_DATE: settings.APP_VERSION_RELEASED_DATE,
  APP_PLATFORM: Number(isIos ? settings.APP_PLATFORM_IOS : settings.APP_PLATFORM_ANDROID),
  APP_PLATFORM_NAME: isIos ? settings.APP_PLATFORM_IOS_NAME : settings.APP_PLATFORM_ANDROID_NAME,
  SERVER_KEYSTORE: isIos ? settings.SERVER_KEYSTORE_IOS : settings.SERVER_KEYSTORE_ANDROID,
  CHIRP_API_KEY: settings.CHIRP_API_KEY ?? '',
  CHIRP_APP_SECRET: settings.CHIRP_APP_SECRET ?? '',
  CHIRP_APP_CONFIG: settings.CHIRP_APP_CONFIG ?? '',
  COMPONENT_CATALOGUE_ENABLED: !!settings.COMPONENT_CATALOGUE_ENABLED,
  OIDC_RESPONSE_TYPE: settings.OIDC_RESPONSE_TYPE,
  OIDC_SCOPE: settings.OIDC_SCOPE,
  OIDC_CLIENT_ID: settings.OIDC_CLIENT_ID,
  OIDC_CLIENT_SECRET: settings.OIDC_CLIENT_SECRET,
  OIDC_AUTHORITY: settings.OIDC_AUTHORITY,
  OIDC_LOGOUT_REDIRECT: settings.OIDC_LOGOUT_REDIRECT,
  OIDC_REDIRECT_URI: isIos ? settings.DEEP_LINK_IOS_URL : settings.DEEP_LINK_ANDROID_URL,
  LANGUAGES_SUPPORTED: settings.LANGUAGES_SUPPORTED ?? '',
  LANGUAGES_DEFAULT: settings.LANGUAGES_DEFAULT ?? 'en',
  CURRENT_LANGAUGE: currentLanguage(),
  DEFAULT_ALPHA2CODE: settings.DEFAULT_ALPHA2CODE ?? '',
  SHOW_ERROR_LOG: Number(settings.SHOW_ERROR_LOG ?? '0') === 1,
  BIOMETRICS_ENABLED: !!settings.BIOMETRICS_ENABLED,
  DEFAULT_CURRENCY: settings.DEFAULT_CURRENCY ?? '',
  COMMISSION_SIMULATOR_PAGE_URL: settings.COMMISSION_SIMULATOR_PAGE_URL ?? '',
  LOAD_WITH_POINTS: settings.LOAD_WITH_POINTS === 'true',
  KYC_PROCESS: settings.KYC_PROCESS ?? 'Manual',
  COUNTRY_CALLING_CODE: settings.COUNTRY_CALLING_CODE ?? '1',
  AREA_CALLING_CODE: settings.AREA_CALLING_CODE ?? '242',
  EMAIL: settings.EMAIL ?? '',
  PHONE: settings.PHONE ?? '',
  RECAPTCHA_BASE_URL: settings.RECAPTCHA_BASE_URL ?? '',
  /** Takes the place of the service's own script, for builds that never reach the service. */
  RECAPTCHA_SCRIPT_URL: settings.RECAPTCHA_SCRIPT_URL ?? '',
  MIXPANEL_TOKEN: settings.MIXPANEL_TOKEN ?? '',
  SAND_DOLLAR_DOMAIN: settings.SAND_DOLLAR_DOMAIN ?? '',
  /** Opens the text whose digest vouches for what the camera read of a credit card. */
  OCR_CHECK_SUM_KEY: settings.OCR_CHECK_SUM_KEY ?? '',
  HAS_COLORFUL_BACKGROUND: settings.X_TENANT === 'ondalo',
} as const;

/** The language before start-up has chosen one, and its last resort. */
export const languageCheckByTenant = (tenant: string | undefined) =>
  tenant === 'qwvapp' ? 'es' : 'en';

/** The root component's registered name. */
export const appName = 'ConsumerApp';
