import { hmac } from '@noble/hashes/hmac.js';
import { bytesToHex, hexToBytes, utf8ToBytes } from '@noble/hashes/utils.js';
import { serverNow } from '@/platform/clock';
import { failure, Log } from '../client/Log';
import { toBase64Url } from './base64Url';
import { getKey, hashes, type Jwk } from './keys';
import { parseJwt, type Claims } from './parseJwt';

const encoded = (value: object) => toBase64Url(utf8ToBytes(JSON.stringify(value)));

/** Nothing but a number is a time. */
const isTime = (value: unknown): value is number => typeof value === 'number' && value > 0;

type Expected = { issuer: string; audience?: string; clockSkew: number; now: number };

function checkClaims(claims: Claims, { issuer, audience, clockSkew, now }: Expected) {
  const { iss, aud, iat, nbf, exp } = claims;
  if (!iss) throw failure('issuer was not provided');
  if (iss !== issuer) throw failure(`Invalid issuer in token: ${iss}`);
  if (!aud) throw failure('aud was not provided');
  if (!audience || ![aud].flat().includes(audience))
    throw failure(`Invalid audience in token: ${aud}`);
  if (!isTime(iat)) throw failure('iat was not provided');
  if (iat > now + clockSkew) throw failure(`iat is in the future: ${iat}`);
  if (nbf && !(isTime(nbf) && nbf <= now + clockSkew))
    throw failure(`nbf is in the future: ${nbf}`);
  if (!isTime(exp)) throw failure('exp was not provided');
  if (exp < now - clockSkew) throw failure(`exp is in the past:${exp}`);
}

/** For what gives nothing where it can't be done. */
function attempt<Result>(work: () => Result): Result | undefined {
  try {
    return work();
  } catch (error) {
    Log.error('Err', (error as Error).message);
    return undefined;
  }
}

/** What can be done with signed tokens and with keys. */
export const JoseUtil = {
  parseJwt,
  getKey,

  /** Fails unless the token comes from the issuer, is meant for the audience and for now, and is signed. */
  async validateJwt(
    token: string,
    jwk: Jwk,
    issuer: string,
    audience?: string,
    clockSkew = 0,
    now = Math.floor(serverNow() / 1_000),
  ): Promise<void> {
    const parsed = parseJwt(token);
    let key;
    try {
      key = getKey(jwk);
    } catch (cause) {
      throw failure('JWT validation failed', cause);
    }
    if (!parsed) throw failure('JWT validation failed');
    checkClaims(parsed.payload, { issuer, audience, clockSkew, now });
    const { header, signed, signature } = parsed;
    if (!key.isSigned(header.alg, utf8ToBytes(signed), signature))
      throw failure('signature validation failed');
  },

  /** The digest in hexadecimal digits. Algorithms are called "sha256", "sha384" and "sha512". */
  hashString(text: string, algorithm: string): string | undefined {
    const hash = hashes[algorithm.replace('sha', '') as unknown as keyof typeof hashes];
    return hash && bytesToHex(hash(utf8ToBytes(text)));
  },

  hexToBase64Url: (text: string) => attempt(() => toBase64Url(hexToBytes(text))),

  /** The first signing key of a set, of the first kind in the order that the set has. */
  getKeyFromJwks(keys: Jwk[], order?: string[]) {
    const signing = keys.filter(({ use = 'sig' }) => use === 'sig');
    const kinds = order?.map((kind) => signing.filter(({ kty }) => kty === kind)) ?? [signing];
    const jwk = kinds.flat()[0];
    if (!jwk) return undefined;
    const { alg, kid, use } = jwk;
    return attempt(() => ({ head: { alg, kid, use }, key: getKey(jwk), jwk }));
  },

  /** Signs with a private key of the set, one of a curve before the others. */
  async signJwtWithJwks(keys: Jwk[], payload: object): Promise<string | undefined> {
    return attempt(() => {
      const picked = JoseUtil.getKeyFromJwks(
        keys.filter(({ d }) => d),
        ['EC', 'RSA'],
      );
      if (!picked) throw new Error('No private key for signing');
      const curves: Record<string, string> = { 'P-384': 'ES384', 'P-521': 'ES512' };
      const { kty, crv = '' } = picked.jwk;
      const alg = picked.head.alg ?? (kty === 'RSA' ? 'RS256' : (curves[crv] ?? 'ES256'));
      const text = `${encoded({ ...picked.head, alg })}.${encoded(payload)}`;
      return `${text}.${toBase64Url(picked.key.sign(alg, utf8ToBytes(text)))}`;
    });
  },

  async generateHMACJwt(payload: object, passphrase: string): Promise<string> {
    const text = `${encoded({ alg: 'HS256' })}.${encoded(payload)}`;
    const seal = hmac(hashes[256], utf8ToBytes(passphrase), utf8ToBytes(text));
    return `${text}.${toBase64Url(seal)}`;
  },
};
