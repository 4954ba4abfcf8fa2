// What a field shows while a card or a phone number is typed into it.

/** Only there may a field group what is typed at once: elsewhere a phone's caret would lose its place. */
export const isEditedAtEnd = (before: string, after: string): boolean =>
  after.startsWith(before) || before.startsWith(after);

/** What stood in a text and what stands there now, without what both begin and end with. */
export function difference(before: string, after: string): [removed: string, added: string] {
  const shorter = Math.min(before.length, after.length);
  let start = 0;
  while (start < shorter && before[start] === after[start]) start++;
  let end = 0;
  while (end < shorter - start && before.at(-1 - end) === after.at(-1 - end)) end++;
  return [before.slice(start, before.length - end), after.slice(start, after.length - end)];
}

export const digitsOf = (text: string) => text.replace(/\D/g, '');

export const removeAllSpaces = (text: string | null | undefined): string =>
  (text ?? '').replace(/\s+/g, '');

/** "4111 1111 1" */
export const formatCardNumber = (text: string | undefined): string | undefined =>
  text && digitsOf(text).replace(/(\d{4})(?=\d)/g, '$1 ');

/** "01/25", with a month that exists as soon as two digits are typed. */
export function expiresDateFormat(text: string | undefined): string | undefined {
  const digits = text && digitsOf(text);
  if (!digits) return digits;
  if (digits === '00') return '01';
  if (digits.length === 2 && Number(digits) > 12) return '12';
  return digits.replace(/^([01]\d)(\d{1,2}).*$/, '$1/$2');
}

/** "(242) 555-1234" for ten digits, after a "+" for any others in front of them. */
export function formatPhoneNumber(text: string): string | undefined {
  const found = /^(\d*)(\d{3})(\d{3})(\d{4})$/.exec(digitsOf(text));
  if (!found) return undefined;
  const [, callingCode, area, start, end] = found;
  const number = `(${area}) ${start}-${end}`;
  if (!callingCode) return number;
  return text.trim().startsWith('+') ? `+${callingCode} ${number}` : undefined;
}
