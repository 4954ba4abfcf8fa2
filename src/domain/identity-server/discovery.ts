import { AppConfig } from '@/core';
import { getJson } from './requests';
import type { Jwk } from './signature';

type Endpoint =
  | 'authorization_endpoint'
  | 'token_endpoint'
  | 'userinfo_endpoint'
  | 'end_session_endpoint'
  | 'jwks_uri';
type Description = { readonly [Name in Endpoint | 'issuer']?: string };

const wellKnown = '.well-known/openid-configuration';

function ownAddress(): string {
  const { OIDC_AUTHORITY: authority } = AppConfig;
  if (!authority) throw new Error('This build names no identity server');
  if (authority.includes(wellKnown)) return authority;
  return `${authority.replace(/\/$/, '')}/${wellKnown}`;
}

let description: Description | undefined;

/** What the identity server says of itself. It is asked until it has answered, and then no more. */
export const describe = async (): Promise<Description> =>
  (description ??= (await getJson(ownAddress())) as Description);

export async function addressOf(name: Endpoint | 'issuer'): Promise<string> {
  const address = (await describe())[name];
  if (!address) throw new Error(`Metadata does not contain property ${name}`);
  return address;
}

/** The keys that it signs with today: it changes them, and a phone may run the application for weeks. */
export async function signingKeys(): Promise<Jwk[]> {
  const { keys } = (await getJson(await addressOf('jwks_uri'))) as { keys?: Jwk[] };
  if (!Array.isArray(keys)) throw new Error('Missing keys on keyset');
  return keys;
}
