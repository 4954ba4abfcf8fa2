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

/** Asks until it has been answered, and then no more. */
function once<Answer>(ask: () => Promise<Answer>) {
  let answer: Promise<Answer> | undefined;
  return () =>
    (answer ??= ask().catch((failure: unknown) => {
      answer = undefined;
      throw failure;
    }));
}

const wellKnown = '.well-known/openid-configuration';

function ownAddress(): string {
  const { OIDC_AUTHORITY: authority } = AppConfig;
  if (!authority) throw new Error('This build names no identity server');
  if (authority.includes(wellKnown)) return authority;
  return `${authority.replace(/\/$/, '')}/${wellKnown}`;
}

/** What the identity server says of itself. */
export const describe = once(async () => (await getJson(ownAddress())) as Description);

export async function addressOf(name: Endpoint | 'issuer'): Promise<string> {
  const address = (await describe())[name];
  if (!address) throw new Error(`Metadata does not contain property ${name}`);
  return address;
}

/** The keys that it signs with. */
export const signingKeys = once(async () => {
  const { keys } = (await getJson(await addressOf('jwks_uri'))) as { keys?: Jwk[] };
  if (!Array.isArray(keys)) throw new Error('Missing keys on keyset');
  return keys;
});
