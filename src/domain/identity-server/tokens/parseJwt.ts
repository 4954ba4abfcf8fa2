import { Log } from '../client/Log';
import { fromBase64Url } from './base64Url';

/** What an identity token says of somebody, and of itself. */
export type Claims = {
  readonly sub?: string;
  readonly given_name?: string;
  readonly family_name?: string;
  readonly [name: string]: unknown;
};

const read = (part = '') =>
  JSON.parse(new TextDecoder().decode(fromBase64Url(part))) as Record<string, unknown>;

/** Takes a signed token apart. Nothing of it is true until it has been checked. */
export function parseJwt(token: string) {
  const [header, payload, signature = '', ...rest] = token.split('.');
  try {
    const parts = { header: read(header), payload: read(payload) as Claims };
    const signed = { signed: `${header}.${payload}`, signature: fromBase64Url(signature) };
    if (!rest.length) return { ...parts, ...signed };
  } catch {
    // What it holds is for no log.
  }
  Log.error('A token could not be read');
  return undefined;
}
