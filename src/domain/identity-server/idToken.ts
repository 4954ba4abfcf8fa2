import { AppConfig } from '@/core';
import { fromBase64Url } from './base64Url';
import { addressOf, signingKeys } from './discovery';
import type { Jwk } from './signature';

/** What an identity token says of the member, and of itself. */
export type Claims = {
  readonly sub?: string;
  readonly given_name?: string;
  readonly family_name?: string;
  readonly [name: string]: unknown;
};

/** How far the phone's clock may be from the server's, in seconds. */
const clockSkew = 300;

const read = (part = '') =>
  JSON.parse(new TextDecoder().decode(fromBase64Url(part))) as Record<string, unknown>;

export function readIdToken(token: string) {
  const [header, payload, signature = '', ...rest] = token.split('.');
  try {
    const parts = { header: read(header), claims: read(payload) as Claims };
    if (!rest.length) return { ...parts, signature, signed: `${header}.${payload}` };
  } catch {
    // What it holds is for no log.
  }
  throw new Error('Failed to parse id_token');
}

function keyFor({ kid, alg }: Record<string, unknown>, keys: Jwk[]): Jwk {
  const kind = String(alg).startsWith('ES') ? 'EC' : 'RSA';
  const fitting = keys.filter(
    ({ use = 'sig', ...key }) => use === 'sig' && (kid ? key.kid === kid : key.kty === kind),
  );
  if (!kid && fitting.length > 1)
    throw new Error('No kid found in id_token and more than one key found in metadata');
  if (!fitting[0]) throw new Error('No key matching kid or alg found in signing keys');
  return fitting[0];
}

/** Nothing but a number that isn't later compares as one. */
const isBy = (time: unknown, latest: number) =>
  typeof time === 'number' && time > 0 && time <= latest;

function checkClaims({ iss, aud, azp, iat, nbf, exp, sub }: Claims, issuer: string) {
  const now = Date.now() / 1_000;
  const client = AppConfig.OIDC_CLIENT_ID;
  const isForUs = !!client && (Array.isArray(aud) ? aud.includes(client) : aud === client);
  if (iss !== issuer) throw new Error('Invalid issuer in token');
  if (!isForUs) throw new Error('Invalid audience in token');
  // Others may be named beside this application, but it has to be the one that asked.
  if (azp !== undefined && azp !== client) throw new Error('Invalid azp in token');
  if (!isBy(iat, now + clockSkew)) throw new Error('iat is in the future');
  if (nbf && !isBy(nbf, now + clockSkew)) throw new Error('nbf is in the future');
  if (typeof exp !== 'number' || exp < now - clockSkew) throw new Error('exp is in the past');
  if (!sub || typeof sub !== 'string') throw new Error('No sub present in id_token');
}

/**
 * Gives what the token says once all of it is found true: it answers this login page, comes from this server,
 * is meant for this application and for now, and belongs to the access token that came with it.
 */
export async function checkIdToken(
  { idToken, accessToken }: { idToken: string; accessToken: string },
  nonce: string,
): Promise<Claims> {
  const { header, claims, signed, signature } = readIdToken(idToken);
  if (!nonce || claims.nonce !== nonce) throw new Error('Invalid nonce in id_token');
  const issuer = await addressOf('issuer');
  const key = keyFor(header, await signingKeys());
  checkClaims(claims, issuer);
  const { algorithmOf, halfHash, isSigned } = await import('./signature');
  const algorithm = algorithmOf(header.alg);
  if (!isSigned(algorithm, key, signed, signature)) throw new Error('signature validation failed');
  if (claims.at_hash !== undefined && claims.at_hash !== halfHash(algorithm, accessToken))
    throw new Error('Failed to validate at_hash');
  return claims;
}
