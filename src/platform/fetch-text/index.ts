import { os } from '../os';
import type { FetchText, TextAnswer } from './types';

export type { FetchText, TextAnswer, TextRequest } from './types';

/**
 * Some servers call Latin-1 what they write in UTF-8, as JSON always is. An iPhone believes them, unlike all
 * others: every byte has become a letter then.
 */
function withoutWrongLetters(text: string, type: string | null): string {
  if (!/charset="?iso-8859-1/i.test(type ?? '')) return text;
  const bytes = Uint8Array.from(text, (letter) => letter.charCodeAt(0));
  try {
    return new TextDecoder('utf-8', { fatal: true }).decode(bytes);
  } catch {
    return text;
  }
}

/**
 * An iPhone's `fetch` takes every answer for a file and asks the system for a name for it, which ends the
 * application now and then.
 */
const readAsText: FetchText = (address, { method = 'GET', headers, body, ...options } = {}) =>
  new Promise<TextAnswer>((resolve, reject) => {
    const request = new XMLHttpRequest();
    // Whoever listens to "readystatechange" or "progress" gets the answer in pieces, each decoded for itself.
    request.onload = () => {
      const { status, responseURL: url, responseText } = request;
      const type = request.getResponseHeader('Content-Type');
      resolve({
        ok: status >= 200 && status < 300,
        status,
        // Phones don't tell it.
        statusText: '',
        url,
        headers: new Headers({ Date: request.getResponseHeader('Date') ?? '' }),
        text: async () => withoutWrongLetters(responseText, type),
      });
    };
    const fail = ({ type }: { type: string }) => reject(new Error(`The request ended: ${type}`));
    request.onerror = fail;
    request.ontimeout = fail;
    request.onabort = fail;
    request.open(method, address);
    request.withCredentials = options.credentials !== 'omit';
    new Headers(headers).forEach((value, name) => request.setRequestHeader(name, value));
    options.signal?.addEventListener('abort', () => request.abort());
    request.send(body);
  });

export const fetchText: FetchText =
  os() === 'ios' ? readAsText : (address, request) => fetch(address, request);
