import {
  constants,
  createHash,
  createHmac,
  generateKeyPairSync,
  sign,
  type KeyObject,
} from 'node:crypto';
import forge from 'node-forge';
import { AppConfig } from '@/core';
import { openLogin, takeCode } from './loginPage';
import { algorithmOf, isSigned } from './signature';
import { renewTokens, tradeCode, type Tokens } from './tokens';

// The identity server, of which each test says what it answers.

const issuer = 'https://login.example';
const redirect = 'https://app';
const rsa = generateKeyPairSync('rsa', { modulusLength: 2_048 });
const stranger = generateKeyPairSync('rsa', { modulusLength: 2_048 });
const p256 = generateKeyPairSync('ec', { namedCurve: 'P-256' });
const p384 = generateKeyPairSync('ec', { namedCurve: 'P-384' });
const p521 = generateKeyPairSync('ec', { namedCurve: 'P-521' });
const jwk = (key: KeyObject, kid: string) => ({ ...key.export({ format: 'jwk' }), kid });

const keys = [
  jwk(rsa.publicKey, 'rsa'),
  jwk(p256.publicKey, 'p256'),
  jwk(p384.publicKey, 'p384'),
  jwk(p521.publicKey, 'p521'),
  { kty: 'oct', k: 'c2VjcmV0', kid: 'shared' },
  { ...jwk(rsa.publicKey, 'for secrets'), use: 'enc' },
];
const metadata = {
  issuer,
  authorization_endpoint: `${issuer}/authorize`,
  token_endpoint: `${issuer}/token`,
  userinfo_endpoint: `${issuer}/userinfo`,
  jwks_uri: `${issuer}/keys`,
};

const encoded = (value: object) => Buffer.from(JSON.stringify(value)).toString('base64url');
const accessToken = 'access';
const halfOf = (bits: string, token = accessToken) => {
  const digest = createHash(`sha${bits}`).update(token).digest();
  return digest.subarray(0, digest.length / 2).toString('base64url');
};

type Header = { alg?: string; kid?: string; jwk?: object };
type Forgery = {
  header?: Header;
  claims?: Record<string, unknown>;
  key?: KeyObject;
  /** What becomes of the token after it has been signed. */
  change?: (token: string) => string;
  /** Laid over the answer of the token endpoint. */
  answer?: object;
  details?: object;
  /** Laid over the address that the login page led to. */
  led?: Record<string, string>;
};

function seal(alg: string, text: string, key: KeyObject): string {
  const bits = alg.slice(2);
  if (alg === 'none') return '';
  if (alg.startsWith('HS')) {
    const isPublic = key.type === 'public';
    const secret = isPublic ? key.export({ type: 'spki', format: 'pem' }) : 'secret';
    return createHmac('sha256', secret).update(text).digest('base64url');
  }
  const padding = alg.startsWith('PS') ? constants.RSA_PKCS1_PSS_PADDING : undefined;
  const options = alg.startsWith('ES')
    ? { key, dsaEncoding: 'ieee-p1363' as const }
    : { key, padding, saltLength: padding && Number(bits) / 8 };
  return sign(`sha${bits}`, Buffer.from(text), options).toString('base64url');
}

const now = () => Math.floor(Date.now() / 1_000);

function idTokenOf({ header, claims, key = rsa.privateKey, change }: Forgery, nonce?: string) {
  const head = { alg: 'RS256', kid: 'rsa', ...header };
  const told = {
    iss: issuer,
    sub: 'ONDALO/ann@example.com',
    aud: AppConfig.OIDC_CLIENT_ID,
    iat: now(),
    exp: now() + 60,
    nonce,
    ...claims,
  };
  const text = `${encoded(head)}.${encoded(told)}`;
  const token = `${text}.${seal(head.alg, text, key)}`;
  return change?.(token) ?? token;
}

let forgery: Forgery;
let nonce: string;

beforeEach(() => {
  jest.spyOn(globalThis, 'fetch').mockImplementation(async (address) => {
    const path = String(address).replace(issuer, '');
    const tokens = {
      access_token: accessToken,
      refresh_token: 'next',
      id_token: idTokenOf(forgery, nonce),
      ...forgery.answer,
    };
    const answers: Record<string, object> = {
      '/keys': { keys },
      '/userinfo': { sub: 'ONDALO/ann@example.com', given_name: 'Ann', ...forgery.details },
      '/token': tokens,
      [String(AppConfig.OIDC_AUTHORITY)]: tokens,
    };
    return Response.json(answers[path] ?? metadata);
  });
});
afterEach(() => void jest.restoreAllMocks());

/** Goes from the login page to the checked tokens. */
async function comeIn(given: Forgery = {}): Promise<Tokens> {
  forgery = given;
  const { searchParams } = new URL((await openLogin(redirect)).address);
  nonce = searchParams.get('nonce') ?? '';
  const led = { code: 'code', state: searchParams.get('state') ?? '', ...given.led };
  return tradeCode(takeCode(`${redirect}/?${new URLSearchParams(led)}`));
}

it.each<[string, Forgery]>([
  ['RS256', {}],
  ['RS384', { header: { alg: 'RS384' }, claims: { at_hash: halfOf('384') } }],
  ['PS256', { header: { alg: 'PS256' }, claims: { at_hash: halfOf('256') } }],
  ['PS512', { header: { alg: 'PS512' } }],
  ['ES256', { header: { alg: 'ES256', kid: 'p256' }, key: p256.privateKey }],
  ['ES384', { header: { alg: 'ES384', kid: 'p384' }, key: p384.privateKey }],
  ['ES512', { header: { alg: 'ES512', kid: 'p521' }, key: p521.privateKey }],
  ['the only key of its kind', { header: { kid: undefined } }],
  ['several readers', { claims: { aud: ['another', AppConfig.OIDC_CLIENT_ID] } }],
  ['made for this application', { claims: { azp: AppConfig.OIDC_CLIENT_ID } }],
  ['a clock that is a little late', { claims: { iat: now() + 200, nbf: now() + 200 } }],
])('a true answer is taken: %s', async (_name, given) => {
  expect(await comeIn(given)).toMatchObject({
    accessToken,
    claims: { sub: 'ONDALO/ann@example.com', given_name: 'Ann' },
  });
});

const withClaims = (token: string, claims: object) => {
  const [header, payload = '', signature] = token.split('.');
  const told = JSON.parse(Buffer.from(payload, 'base64url').toString());
  return `${header}.${encoded({ ...told, ...claims })}.${signature}`;
};

it.each<[string, Forgery]>([
  // Where the login page led to
  ['State does not match', { led: { state: 'another' } }],
  ['does not contain code', { led: { code: '' } }],
  // The token endpoint's answer
  ['Too late', { answer: { error: 'invalid_grant', error_description: 'Too late' } }],
  ['No access_token', { answer: { access_token: undefined } }],
  ['No id_token', { answer: { id_token: undefined } }],
  // The identity token
  ['Failed to parse', { change: () => 'no.token' }],
  ['Failed to parse', { change: (token) => `${token}.more` }],
  ['Invalid nonce', { claims: { nonce: 'another' } }],
  ['Invalid nonce', { claims: { nonce: undefined } }],
  ['Invalid issuer', { claims: { iss: `${issuer}/` } }],
  ['Invalid issuer', { claims: { iss: undefined } }],
  ['Invalid audience', { claims: { aud: 'another' } }],
  ['Invalid audience', { claims: { aud: ['another'] } }],
  ['Invalid audience', { claims: { aud: undefined } }],
  ['Invalid azp', { claims: { aud: ['another', AppConfig.OIDC_CLIENT_ID], azp: 'another' } }],
  ['iat is', { claims: { iat: now() + 400 } }],
  ['iat is', { claims: { iat: undefined } }],
  ['nbf is', { claims: { nbf: now() + 400 } }],
  ['exp is', { claims: { exp: now() - 400 } }],
  ['exp is', { claims: { exp: undefined } }],
  ['exp is', { claims: { exp: 'never' } }],
  ['No sub', { claims: { sub: undefined } }],
  ['No sub', { claims: { sub: 12 } }],
  // Its signature
  ['signature', { key: stranger.privateKey, header: { jwk: jwk(stranger.publicKey, 'rsa') } }],
  ['signature', { change: (token) => withClaims(token, { sub: 'ONDALO/ben@example.com' }) }],
  ['signature', { change: (token) => token.slice(0, token.lastIndexOf('.') + 1) }],
  ['signature', { header: { alg: 'ES256', kid: 'p256' }, key: p384.privateKey }],
  ['signature', { header: { alg: 'RS256', kid: 'p256' } }],
  ['Unsupported alg', { header: { alg: 'none' } }],
  ['Unsupported alg', { header: { alg: 'HS256', kid: 'shared' } }],
  ['Unsupported alg', { header: { alg: 'HS256' }, key: rsa.publicKey }],
  ['No key matching', { header: { kid: 'unknown' } }],
  ['No key matching', { header: { kid: 'for secrets' } }],
  ['more than one key', { header: { alg: 'ES256', kid: undefined }, key: p256.privateKey }],
  // What belongs to it
  ['at_hash', { claims: { at_hash: halfOf('512') } }],
  ['at_hash', { claims: { at_hash: halfOf('256', 'another') } }],
  ['at_hash', { claims: { at_hash: '' } }],
  ['user info', { details: { sub: 'ONDALO/ben@example.com' } }],
])('a forged answer is refused: %s (%#)', async (reason, given) => {
  await expect(comeIn(given)).rejects.toThrow(reason);
});

it('a login page answers once', async () => {
  forgery = {};
  const { address } = await openLogin(redirect);
  const led = `${redirect}?code=1&state=${new URL(address).searchParams.get('state')}`;
  expect(takeCode(led)).toMatchObject({ code: '1' });
  expect(() => takeCode(led)).toThrow('State does not match');
});

it('an identity token answers one login page', async () => {
  const { idToken } = await comeIn();
  await expect(comeIn({ answer: { id_token: idToken } })).rejects.toThrow('Invalid nonce');
});

it('the key counts that the server has today', async () => {
  await comeIn();
  jest.replaceProperty(keys, 0, jwk(stranger.publicKey, 'rsa'));
  await expect(comeIn()).rejects.toThrow('signature');
  expect(await comeIn({ key: stranger.privateKey })).toMatchObject({ accessToken });
});

it.each<[string, Forgery]>([
  ['sub mismatch', { claims: { sub: 'ONDALO/ben@example.com' } }],
  ['iss mismatch', { claims: { iss: 'https://another.example' } }],
  ['aud mismatch', { claims: { aud: 'another' } }],
  ['invalid_grant', { answer: { error: 'invalid_grant' } }],
  ['No access_token', { answer: { access_token: undefined } }],
])('a renewal that makes somebody else of the member is refused: %s', async (reason, given) => {
  const tokens = await comeIn();
  forgery = {};
  expect(await renewTokens('first', tokens)).toMatchObject({
    refreshToken: 'next',
    claims: tokens.claims,
  });
  forgery = given;
  await expect(renewTokens('first', tokens)).rejects.toThrow(reason);
});

function certificateOf({ privateKey, publicKey }: typeof rsa): string {
  const pem = { type: 'pkcs1', format: 'pem' } as const;
  const certificate = forge.pki.createCertificate();
  certificate.publicKey = forge.pki.publicKeyFromPem(
    String(publicKey.export({ type: 'spki', format: 'pem' })),
  );
  certificate.sign(forge.pki.privateKeyFromPem(String(privateKey.export(pem))));
  const der = forge.asn1.toDer(forge.pki.certificateToAsn1(certificate)).getBytes();
  return forge.util.encode64(der);
}

it.each([
  [rsa, true],
  [stranger, false],
])('a key can be told by its certificate alone (%#)', (owner, isTrue) => {
  const key = { kty: 'RSA', x5c: [certificateOf(owner)] };
  const signature = seal('RS256', 'text', rsa.privateKey);
  expect(isSigned(algorithmOf('RS256'), key, 'text', signature)).toBe(isTrue);
});
