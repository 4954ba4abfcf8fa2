import { useState } from 'react';
import { AppConfig, type CountryCode } from '@/core';

/**
 * The country of a phone that a code is to go to. The field takes `input`, and shows that country again
 * when it comes back: <PhoneNumberInput {...country.input} … />
 */
export function usePhoneCountry() {
  const [country, onChangeCountry] = useState<CountryCode>();
  const alpha2Code = country?.alpha2Code ?? AppConfig.DEFAULT_ALPHA2CODE;
  return {
    alpha2Code,
    callingCode: country?.callingCodes ?? `+${AppConfig.COUNTRY_CALLING_CODE}`,
    input: { defaultCode: alpha2Code, firstUpdateChangeCountry: true, onChangeCountry },
  };
}
