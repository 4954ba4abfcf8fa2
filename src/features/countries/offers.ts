export { getSupportedMultiCurrencies, loadMissingCountries } from './countriesCases';
