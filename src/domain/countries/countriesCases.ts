import { defineCase, KycGQL } from '@/api';
import {
  type CountryCode,
  CountryCodeActions,
  CountryUtils,
  getListCountryCode,
  store,
} from '@/core';

const countriesCase = (isBackground: boolean) =>
  defineCase('kyc/getSupportedMultiCurrencies', KycGQL.GetSupportedMultiCurrenciesQuery, {
    isBackground,
    isCheckSessionLogin: false,
    takes: ({ result }) => [...(result ?? [])] as CountryCode[],
    applies(listCountryCode) {
      store.dispatch(CountryCodeActions.setCountryCode({ listCountryCode }));
      CountryUtils.setCountries(listCountryCode);
    },
  });

/** The countries that the platform serves, for a screen that can't go on without them. */
export const getSupportedMultiCurrencies = countriesCase(false);

const loadSupportedCountries = countriesCase(true);

/** The same beside the start and a sign-in, where nobody waits for them, as long as none are known. */
export const loadMissingCountries = async () =>
  getListCountryCode(store.getState()).length ? undefined : loadSupportedCountries();

/** The states, islands or cities of a country, for an address. */
export const getCitiesAndIslandsByCountry = defineCase(
  'kyc/getCitiesAndIslandsByCountry',
  KycGQL.GetCitiesAndIslandsByCountryQuery,
  { counts: 'latest' },
);
