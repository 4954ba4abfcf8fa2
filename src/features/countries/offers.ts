export {
  getCitiesAndIslandsByCountry,
  getSupportedMultiCurrencies,
  loadMissingCountries,
} from './countriesCases';
