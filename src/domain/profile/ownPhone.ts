import { type AccountInfo, CountryUtils } from '@/core';
import { withPlus } from './withPlus';

/** The member's own phone number, as a field for one takes it: behind its calling code. */
export function ownPhone({ phoneNumber, locale, ...account }: AccountInfo = {}) {
  const callingCodes = account.callingCodes || '+1';
  const home = locale?.alpha2Code || 'US';
  // Not everybody's phone is from where they live: the field shows the code that is sent.
  const isFromHome = CountryUtils.getCallingCodesByAlpha2Code(home) === callingCodes;
  const origin = isFromHome ? home : CountryUtils.getAlpha2CodeByCallingCodes(callingCodes);
  const alpha2Code = origin ?? home;
  return {
    phoneNumber: withPlus(phoneNumber, alpha2Code).replace(callingCodes, ''),
    callingCodes,
    alpha2Code,
  };
}
