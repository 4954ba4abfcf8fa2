import type { Input } from './client';

const word = /[\p{L}\p{N}_]+/gu;
const wordsIn = (text: string) => text.toLowerCase().match(word) ?? [];

/**
 * What a server says of a request, fit for a report: without the words that the request carried and
 * without figures. A server may quote a PIN, and write a card number or an amount in its own way.
 */
export function withoutValues(message: string, input: Input | undefined): string {
  const carried = new Set<string>();
  JSON.stringify(input, (_name, value) => {
    if (typeof value !== 'object') wordsIn(String(value)).forEach((part) => carried.add(part));
    return value;
  });
  return message.replace(word, (part) =>
    carried.has(part.toLowerCase()) ? '…' : part.replace(/\p{N}+/gu, '…'),
  );
}
