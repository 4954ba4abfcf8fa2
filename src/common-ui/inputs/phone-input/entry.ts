import { Regex, type CountryCode } from '@/core';

const digitsOf = (text?: string | null) => (text ?? '').replace(Regex.format_only_number, '');
const codeOf = (country?: CountryCode) => digitsOf(country?.callingCodes);

/**
 * The local number in what was typed or pasted. A whole international number loses its calling code,
 * which stands beside the field already; one of another country brings that country along. Where that isn't
 * served, the number stays whole: behind the field's own code it would be somebody else's.
 */
export function readEntry(text: string, country: CountryCode | undefined, all: CountryCode[]) {
  const digits = digitsOf(text);
  const isOf = (one?: CountryCode) => !!codeOf(one) && digits.startsWith(codeOf(one));

  if (/^\s*\+\s*\d/.test(text)) {
    const [other] = all.filter(isOf).sort((a, b) => codeOf(b).length - codeOf(a).length);
    const owner = isOf(country) ? country : other;
    return owner
      ? { digits: digits.slice(codeOf(owner).length), country: owner }
      : { digits: `+${digits}`, country };
  }
  // Numbers of North America have ten digits, and none begins with the 1 that many write before it.
  const hasCode = digits.length === 11 && digits.startsWith('1') && isOf(country);
  return { digits: hasCode ? digits.slice(codeOf(country).length) : digits, country };
}

/** What of a value stands behind the calling code: callers may pass the whole number back. */
export function localPart(value: string | undefined, country?: CountryCode): string {
  const code = country?.callingCodes;
  const text = value ?? '';
  return code && text.startsWith(code) ? text.slice(code.length) : text;
}
