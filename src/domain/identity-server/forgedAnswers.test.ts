/*
 * Plays an identity service with real keys and signatures, and lets the client run from the login
 * page to checked tokens. A test describes in a Forgery what differs from a true answer; comeIn
 * stores it, makes a new client and starts the login. The login page and the replaced fetch read
 * that shared description when they are called, so it can be changed between a login and its
 * renewal. The nonce goes the same way: the page notes it from the address, and the next identity
 * token carries it.
 */
import {
  constants,
  createHash,
  createHmac,
  generateKeyPairSync,
  sign,
  type KeyObject,
} from 'node:crypto';
import { OidcClient } from './client/OidcClient';
import type { Settings } from './client/Config';
import { entries } from '../../../tests/entries';
import { loginWebView } from './requests/RedirectNavigator';

// A service, of which each test says what it answers.

const issuer = 'https://login.example';
const redirect_uri = 'https://app';
const client_id = 'own-app';
const rsa = generateKeyPairSync('rsa', { modulusLength: 2_048 });
/**
 * Of the same kind as the service's key but not among its published keys, so what it signs must be
 * refused until a test puts it there.
 */
const stranger = generateKeyPairSync('rsa', { modulusLength: 2_048 });
const p256 = generateKeyPairSync('ec', { namedCurve: 'P-256' });
const p384 = generateKeyPairSync('ec', { namedCurve: 'P-384' });
const p521 = generateKeyPairSync('ec', { namedCurve: 'P-521' });
const jwk = (key: KeyObject, kid: string) => ({ ...key.export({ format: 'jwk' }), kid });

/**
 * The set is mixed on purpose. For RSA signatures one key is left when no kid is given, as the
 * last one is meant for encryption, while three elliptic keys make a missing kid ambiguous. The
 * shared key must not serve for checking a token.
 */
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

/**
 * JSON leaves out members that are undefined. A claim or a kid set to undefined is therefore
 * absent from the token, which is how the cases of missing claims are made.
 */
const encoded = (value: object) => Buffer.from(JSON.stringify(value)).toString('base64url');
const accessToken = 'access';
/**
 * The form that at_hash has: the left half of the digest of the access token. With 256 bits that
 * is 16 of 32 bytes, or 22 characters.
 */
const halfOf = (bits: string, token = accessToken) => {
  const digest = createHash(`sha${bits}`).update(token).digest();
  return digest.subarray(0, digest.length / 2).toString('base64url');
};

type Header = { alg?: string; kid?: string; jwk?: object };
/**
 * What a test changes in a true answer. A field that is left out changes nothing, so an empty
 * object describes a login that succeeds.
 */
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

/**
 * Signs as the header claims, with whatever key it is given. The two need not fit, since some
 * cases are about just that.
 */
function seal(alg: string, text: string, key: KeyObject): string {
  const bits = alg.slice(2);
  if (alg === 'none') return '';
  if (alg.startsWith('HS')) {
    // Uses the text of a public key as the shared secret. Everybody can know that text, so a
    // client that let the header choose the method would accept the token.
    const isPublic = key.type === 'public';
    const secret = isPublic ? key.export({ type: 'spki', format: 'pem' }) : 'secret';
    return createHmac('sha256', secret).update(text).digest('base64url');
  }
  // Left undefined for RS, where sign takes its usual RSA padding. For PS the salt is as long as
  // the digest, so PS256 gives 256 / 8 = 32 bytes.
  const padding = alg.startsWith('PS') ? constants.RSA_PKCS1_PSS_PADDING : undefined;
  // Tokens hold the two numbers of an elliptic signature side by side at a fixed width. Without
  // this option sign would wrap them in DER, and true tokens would fail.
  const options = alg.startsWith('ES')
    ? { key, dsaEncoding: 'ieee-p1363' as const }
    : { key, padding, saltLength: padding && Number(bits) / 8 };
  return sign(`sha${bits}`, Buffer.from(text), options).toString('base64url');
}

const now = () => Math.floor(Date.now() / 1_000);

function idTokenOf({ header, claims, key = rsa.privateKey, change }: Forgery, nonce?: string) {
  const head = { alg: 'RS256', kid: 'rsa', ...header };
  // The claims of the test come last and win over the true ones, the nonce included.
  const told = {
    iss: issuer,
    sub: 'ONDALO/ann@example.com',
    aud: client_id,
    iat: now(),
    exp: now() + 60,
    nonce,
    ...claims,
  };
  const text = `${encoded(head)}.${encoded(told)}`;
  const token = `${text}.${seal(head.alg, text, key)}`;
  // Applied after signing, so a changed token keeps the signature of the old text.
  return change?.(token) ?? token;
}

let forgery: Forgery;
let client: OidcClient;

const flows = { code: 'code', implicit: 'id_token token' };
type Flow = keyof typeof flows;

function tokensFor(nonce?: string) {
  // The hash has to match the signature's method: ES512 gives '512'. Where the name ends in no
  // digits, as with 'none', or no method is given, it is 256.
  const bits = /\d+$/.exec(forgery.header?.alg ?? '')?.[0] ?? '256';
  const claims = { at_hash: halfOf(bits), ...forgery.claims };
  const id_token = idTokenOf({ ...forgery, claims }, nonce);
  // The answer is laid on top, so an undefined id_token there removes the one just made.
  return { access_token: accessToken, refresh_token: 'next', id_token, ...forgery.answer };
}

/**
 * The nonce of the login page opened last. The token endpoint reads it later, also for a renewal,
 * which brings no nonce of its own.
 */
let nonce: string;
beforeEach(() => {
  jest.spyOn(globalThis, 'fetch').mockImplementation(async (address) => {
    const answers: Record<string, () => object> = {
      '/keys': () => ({ keys }),
      '/userinfo': () => ({ sub: 'ONDALO/ann@example.com', given_name: 'Ann', ...forgery.details }),
      '/token': () => tokensFor(nonce),
    };
    // An address that isn't listed gets the metadata, which covers the client's first question
    // about the service.
    return Response.json(answers[String(address).replace(issuer, '')]?.() ?? metadata);
  });
  // Somebody signs in as soon as the page is there.
  loginWebView.openAuth = async (address) => {
    const asked = new URL(address).searchParams;
    nonce = asked.get('nonce') ?? '';
    const isImplicit = asked.get('response_type') !== 'code';
    const led = { state: asked.get('state') ?? '', ...forgery.led };
    // A code comes back in the query, tokens in the fragment. The forged parameters are spread
    // after the true state and can replace it.
    if (!isImplicit) return `${redirect_uri}/?${new URLSearchParams({ code: 'code', ...led })}`;
    // The way through JSON drops undefined members. URLSearchParams would write them as the word
    // 'undefined', and a missing token would look like a present one.
    const given = JSON.parse(JSON.stringify({ ...tokensFor(nonce), ...led }));
    return `${redirect_uri}/#${new URLSearchParams(given)}`;
  };
});
afterEach(() => void jest.restoreAllMocks());

/** Goes from the login page to the checked tokens. */
function comeIn(given: Forgery = {}, flow: Flow = 'code', settings: Partial<Settings> = {}) {
  // Has to be set before authorize, since the page and the endpoints read it. The client is kept
  // as well, so that a test can ask what it has stored.
  forgery = given;
  client = new OidcClient({
    authority: issuer,
    client_id,
    redirect_uri,
    response_type: flows[flow],
    storage: entries(),
    ...settings,
  });
  return client.authorize();
}

describe.each(['code', 'implicit'] as const)('by the %s flow', (flow) => {
  // The tables are built before the tests run, so now() in them is a little old by then. The 200
  // seconds here and the 400 below keep well away from the limit between them, and that delay
  // decides nothing.
  it.each<[string, Forgery]>([
    ['RS256', {}],
    ['RS384', { header: { alg: 'RS384' } }],
    ['PS256', { header: { alg: 'PS256' } }],
    ['PS512', { header: { alg: 'PS512' } }],
    ['ES256', { header: { alg: 'ES256', kid: 'p256' }, key: p256.privateKey }],
    ['ES384', { header: { alg: 'ES384', kid: 'p384' }, key: p384.privateKey }],
    ['ES512', { header: { alg: 'ES512', kid: 'p521' }, key: p521.privateKey }],
    ['the only key of its kind', { header: { kid: undefined } }],
    ['several readers', { claims: { aud: ['another', client_id] } }],
    ['made for this application', { claims: { azp: client_id } }],
    ['a clock that is a little late', { claims: { iat: now() + 200, nbf: now() + 200 } }],
  ])('a true answer is taken: %s', async (_name, given) => {
    const token = await comeIn(given, flow);
    expect(token).toMatchObject({
      access_token: accessToken,
      profile: { sub: 'ONDALO/ann@example.com', given_name: 'Ann' },
    });
    // What authorize gives must also be what was stored.
    expect(await client.getToken()).toEqual(token);
  });

  // The first text is a part of the expected message, so a case can't pass by failing at some
  // other check. An example is the token signed with the P-384 key under the kid 'p256': the key
  // is found, and the signature then fails.
  it.each<[string, Forgery]>([
    // Where the login page led to
    ['storageString is undefined', { led: { state: 'another' } }],
    ['storageString is undefined', { led: { state: `at:${issuer}` } }],
    // What it brought
    ['Too late', { answer: { error: 'invalid_grant', error_description: 'Too late' } }],
    ['No id_token', { answer: { id_token: undefined } }],
    // The identity token
    ['Failed to parse', { change: () => 'no.token' }],
    ['Failed to parse', { change: (token) => `${token}.more` }],
    ['Invalid nonce', { claims: { nonce: 'another' } }],
    ['Invalid nonce', { claims: { nonce: undefined } }],
    [`Invalid issuer in token: ${issuer}/`, { claims: { iss: `${issuer}/` } }],
    ['issuer was not provided', { claims: { iss: undefined } }],
    ['Invalid audience in token: another', { claims: { aud: 'another' } }],
    ['Invalid audience in token: one,another', { claims: { aud: ['one', 'another'] } }],
    ['aud was not provided', { claims: { aud: undefined } }],
    ['Invalid azp', { claims: { aud: ['another', client_id], azp: 'another' } }],
    ['iat is in the future', { claims: { iat: now() + 400 } }],
    ['iat was not provided', { claims: { iat: undefined } }],
    ['nbf is in the future', { claims: { nbf: now() + 400 } }],
    ['exp is in the past', { claims: { exp: now() - 400 } }],
    ['exp was not provided', { claims: { exp: undefined } }],
    ['exp was not provided', { claims: { exp: 'never' } }],
    ['No sub', { claims: { sub: undefined } }],
    ['No sub', { claims: { sub: 12 } }],
    // Its signature
    ['signature', { key: stranger.privateKey, header: { jwk: jwk(stranger.publicKey, 'rsa') } }],
    ['signature', { change: (token) => withClaims(token, { sub: 'ONDALO/ben@example.com' }) }],
    ['signature', { change: (token) => token.slice(0, token.lastIndexOf('.') + 1) }],
    ['signature', { header: { alg: 'ES256', kid: 'p256' }, key: p384.privateKey }],
    ['signature', { header: { alg: 'RS256', kid: 'p256' } }],
    ['signature', { header: { alg: 'none' } }],
    ['signature', { header: { alg: 'HS256' }, key: rsa.publicKey }],
    ['JWT validation failed', { header: { alg: 'HS256', kid: 'shared' } }],
    ['No key matching', { header: { kid: 'unknown' } }],
    ['No key matching', { header: { kid: 'for secrets' } }],
    ['more than one key', { header: { alg: 'ES256', kid: undefined }, key: p256.privateKey }],
    // What belongs to it
    ['at_hash', { claims: { at_hash: halfOf('512') } }],
    ['at_hash', { claims: { at_hash: halfOf('256', 'another') } }],
    ['at_hash', { claims: { at_hash: '' } }],
    ['user info', { details: { sub: 'ONDALO/ben@example.com' } }],
  ])('a forged answer is refused: %s (%#)', async (reason, given) => {
    await expect(comeIn(given, flow)).rejects.toThrow(reason);
    // A refusal must leave no tokens behind, also when the fault shows as late as in the user
    // info.
    expect(await client.getToken()).toBeUndefined();
  });
});

it('only a code has the token endpoint vouch for what belongs together', async () => {
  // Without at_hash nothing in the identity token ties the access token to it. By the code flow
  // both come straight from the token endpoint, so that is accepted; in an address it is not. An
  // empty code counts as none.
  const without = { claims: { at_hash: undefined } };
  await expect(comeIn(without)).resolves.toMatchObject({ access_token: accessToken });
  await expect(comeIn(without, 'implicit')).rejects.toThrow('No at_hash');
  await expect(comeIn({ led: { code: '' } })).rejects.toThrow('does not contain code');
  await expect(comeIn({ answer: { access_token: undefined } })).rejects.toThrow('No access_token');
});

/**
 * Exchanges claims and leaves the header and the signature as they were. It may stand below the
 * table that uses it, because the functions there run only once the tests do.
 */
const withClaims = (token: string, claims: object) => {
  const [header, payload = '', signature] = token.split('.');
  const told = JSON.parse(Buffer.from(payload, 'base64url').toString());
  return `${header}.${encoded({ ...told, ...claims })}.${signature}`;
};

it('the profile holds what the settings want', async () => {
  const { profile } = await comeIn({}, 'code', { filterProtocolClaims: true });
  expect(profile).toEqual({ sub: 'ONDALO/ann@example.com', given_name: 'Ann' });
  const forged = { details: { sub: 'nobody' } };
  // The forged user info does no harm, as it isn't loaded. The key comes from the settings, so of
  // the two logins only the first fetches the key set, and iss stays in the profile because
  // nothing filters it.
  const own = await comeIn(forged, 'code', { loadUserInfo: false, signingKeys: [keys[0]!] });
  expect(own.profile).toMatchObject({ iss: issuer, sub: 'ONDALO/ann@example.com' });
  const asked = jest.mocked(fetch).mock.calls.map(([address]) => String(address));
  expect(asked.filter((address) => address.endsWith('/keys'))).toHaveLength(1);
});

it('a login page answers once, also when it is heard twice', async () => {
  const open = loginWebView.openAuth!;
  let heardFirst: Promise<unknown> | undefined;
  loginWebView.openAuth = async (...given) => {
    const reached = await open(...given);
    // Starts handling the address before authorize gets it, and doesn't wait, so the two overlap.
    // The record of the login can be taken once: the first gets the tokens, and authorize finds
    // nothing.
    heardFirst = client.handleRedirect(reached);
    return reached;
  };
  await expect(comeIn()).rejects.toThrow('storageString is undefined');
  await expect(heardFirst).resolves.toMatchObject({ access_token: accessToken });
});

it('an identity token answers one login page', async () => {
  const { id_token } = await comeIn();
  // The token is truly signed and still valid, but it holds the nonce of the first login, and the
  // second has made another.
  await expect(comeIn({ answer: { id_token } })).rejects.toThrow('Invalid nonce');
});

it('the key counts that the service has today', async () => {
  await comeIn();
  // The new key takes over the kid of the old one. A client that held on to the earlier set would
  // accept the old signature and refuse the new.
  jest.replaceProperty(keys, 0, jwk(stranger.publicKey, 'rsa'));
  await expect(comeIn()).rejects.toThrow('signature');
  expect(await comeIn({ key: stranger.privateKey })).toMatchObject({ access_token: accessToken });
});

it.each<[string, Forgery]>([
  ['sub mismatch', { claims: { sub: 'ONDALO/ben@example.com' } }],
  ['iss mismatch', { claims: { iss: 'https://another.example' } }],
  ['aud mismatch', { claims: { aud: 'another' } }],
  ['invalid_grant', { answer: { error: 'invalid_grant' } }],
  ['no access_token', { answer: { access_token: undefined } }],
])('a renewal that makes somebody else of the member is refused: %s', async (reason, given) => {
  const { profile } = await comeIn({}, 'code', { filterProtocolClaims: true });
  // The renewal brings no new refresh token, so the client must keep 'next' from the login.
  // Otherwise the member couldn't renew a second time.
  forgery = { answer: { refresh_token: undefined } };
  const renewed = await client.refresh();
  expect(renewed).toMatchObject({ refresh_token: 'next', profile });
  forgery = given;
  await expect(client.refresh()).rejects.toThrow(reason);
  // A refused renewal doesn't end the session: the tokens of the last good one stay as they were.
  expect(await client.getToken()).toEqual(renewed);
});

it('whoever leaves while the tokens are renewed stays out', async () => {
  await comeIn();
  // Takes the place of the next request alone. The member leaves while it is under way, so the
  // answer comes to a session that is gone and must not be stored.
  jest.mocked(fetch).mockImplementationOnce(async () => {
    await client.removeToken();
    return Response.json({ access_token: 'late' });
  });
  await expect(client.refresh()).rejects.toThrow('The session ended');
  expect(await client.getToken()).toBeUndefined();
});
