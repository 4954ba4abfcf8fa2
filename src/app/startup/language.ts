import {
  AppConfig,
  AppConfigurationActions,
  changeLanguage,
  hasLanguage,
  languageCheckByTenant,
  RTLCountry,
  store,
} from '@/core';
import { preferredLanguages } from '@/platform/locale';

/** The first of the member's languages that has texts, else the tenant's. */
function chooseLanguage(): string {
  const codes = preferredLanguages().map((tag) => tag.split('-')[0] ?? '');
  return codes.find(hasLanguage) ?? languageCheckByTenant(AppConfig.X_TENANT);
}

export function startLanguage() {
  const language = chooseLanguage();
  store.dispatch(AppConfigurationActions.setRTL({ isRTL: language in RTLCountry }));
  changeLanguage(language);
}
