import type { CountryCode } from 'libphonenumber-js/max';
import { phoneUtil } from '@/core/phoneNumbers';

/**
 * Some records hold an international number without its plus. It is given back where the whole is a number
 * of that country then: a local one may begin with the same digits as the calling code.
 */
export function withPlus(phone: string | null | undefined, alpha2Code: string): string {
  const international = `+${phone}`;
  try {
    const { number } = phoneUtil.parse(phone ?? '', alpha2Code as CountryCode);
    return number === international ? international : (phone ?? '');
  } catch {
    return phone ?? '';
  }
}
