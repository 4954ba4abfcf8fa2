import type { CountryCode } from '@/core';
import { getCountryCallingCode } from '@/core/phoneNumbers';
import { countryNames } from './countryNames';

type Code = keyof typeof countryNames;

/** Every country there is, in the form in which the server tells of those that it serves. */
export const allCountries: CountryCode[] = (Object.keys(countryNames) as Code[]).map((code) => ({
  name: countryNames[code],
  alpha2Code: code,
  callingCodes: `+${getCountryCallingCode(code)}`,
}));
