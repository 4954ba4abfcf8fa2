/*
 * Drives the client and the session around it from asking for a login to leaving, with a map as
 * storage, a clock that stands still until it is moved, and functions in place of the login page
 * and the network. A login page here reads the state from the address that it gets and sends it
 * back with a code, and the client then asks for tokens with fetch. Replaced functions hold their
 * promises open where a test needs two requests to overlap. Entries are looked at in the map
 * itself, so their keys show the store's prefix.
 */
import { browsers } from '@/platform/browsers';
import { deliverLink } from '@/platform/simulation';
import { entries } from '../../../../tests/entries';
import { identifyAuthenticationRequest } from '../requests/identifyFlow';
import { loginWebView } from '../requests/RedirectNavigator';
import { GrantWithoutNonce } from '../presets/withoutNonce';
import { mergeClaims } from '../tokens/mergeClaims';
import { Token } from '../tokens/Token';
import { provideAppAuth } from './AppAuth';
import { Config, type Settings } from './Config';
import { Log } from './Log';
import { OidcClient } from './OidcClient';

const issuer = 'https://login.example';
/**
 * Given with the settings, so these clients need not fetch it. The login address already has a
 * query of its own, which has to survive when the client adds parameters. There is no
 * end_session_endpoint, and the refusal of endSession below rests on that.
 */
const metadata = {
  authorization_endpoint: `${issuer}/authorize?tenant=1`,
  token_endpoint: `${issuer}/token`,
};
/**
 * The raw entries behind the storage. Clients and sessions of one test share this map, which is
 * how a later session finds what an earlier one has left.
 */
let texts: Map<string, string>;
let settings: Settings;

beforeEach(() => {
  texts = new Map();
  settings = {
    authority: issuer,
    metadata,
    client_id: 'own',
    redirect_uri: 'https://app',
    response_type: 'code',
    storage: entries(texts),
  };
  // Tokens and login records depend on the time, so the clock has to be fixed before a test makes
  // the first of them. A test moves it with setSystemTime, which fires no timers.
  jest.useFakeTimers({ now: 1_000_000_000 });
});
// Log is shared by everything that runs here, so its level and logger must go back. The restoring
// undoes spies but not the plain assignments to loginWebView.openAuth: a test that opens that page
// assigns its own function first.
afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
  Log.reset();
});

it('asks for a login in the order that services expect, and says nothing of it in a failure', async () => {
  let asked = '';
  // The page fails after it has noted the address. This leaves the record of the login in storage,
  // which the second half of the test needs.
  loginWebView.openAuth = async (address) => {
    asked = address;
    throw new Error('Closed');
  };
  // An extra parameter wins over the setting of the same name and keeps that one's place: prompt
  // is sent once, as 'none', before max_age. The unknown colour comes after the named ones.
  const extraQueryParams = { prompt: 'none', colour: 'red' };
  const options = { prompt: 'login', max_age: '60000', extraQueryParams };
  const client = new OidcClient({ ...settings, ...options });
  await expect(client.authorize()).rejects.toThrow(`Navigating to ${issuer}/authorize failed.`);
  const parameters = [...new URL(asked).searchParams];
  expect(parameters.map(([name]) => name).join()).toBe(
    'tenant,response_type,redirect_uri,client_id,scope,prompt,max_age,colour,nonce,state',
  );
  expect(Object.fromEntries(parameters)).toMatchObject({ prompt: 'none', scope: 'openid' });

  // What the page has left goes with time, and nothing else does.
  await client.storeToken(new Token({ access_token: 'access' }));
  await client.storePersistent();
  texts.set('oidc.broken', 'no record');
  // The four are the record of the failed login, the token, the settings and a text that isn't
  // JSON. After 299 seconds one of them is gone, after 301 seconds two, and the token and the
  // settings stay whatever their age.
  expect(texts.size).toBe(4);
  jest.setSystemTime(Date.now() + 299_000);
  await client.clearStaleState();
  expect(texts.size).toBe(3);
  jest.setSystemTime(Date.now() + 2_000);
  await client.clearStaleState();
  expect([...texts.keys()]).toEqual([`oidc.at:${issuer}`, 'oidc.CONFIG']);
});

it('refuses what it can’t do before anything is sent', async () => {
  // Gives a function instead of a result, because toThrow has to make the call itself. The two
  // flows that are known are therefore called at once, with a second pair of brackets.
  const flowOf = (response_type?: string, grant_type?: string) => () =>
    identifyAuthenticationRequest({ response_type, grant_type });
  expect([flowOf('code')(), flowOf('id_token token')()]).toEqual([
    'AUTHORIZATION_CODE',
    'IMPLICIT',
  ]);
  expect(flowOf()).toThrow('No valid OIDC Authentication flow');
  expect(flowOf('code id_token')).toThrow('can not identify your request');
  expect(flowOf('token', 'password')).toThrow('both response_type (token) and grant_type');
  expect(flowOf(undefined, 'client_credentials')).toThrow('Client Credentials Grant');

  // Each case spoils one setting of a working set. An undefined redirect_uri overwrites the good
  // one when it is spread, and an empty scope counts as none. The last case gets through the
  // settings and fails at opening the page.
  const failures: [Partial<Settings>, string][] = [
    [{ response_type: 'token' }, 'can not identify'],
    [{ redirect_uri: undefined }, '_redirect_uri'],
    [{ scope: '' }, 'scope'],
    [{ metadata: {} }, 'Metadata does not contain property authorization_endpoint'],
    [{ browser_type: 'InAppBrowser' }, 'Navigating to'],
  ];
  for (const [change, reason] of failures)
    await expect(new OidcClient({ ...settings, ...change }).authorize()).rejects.toThrow(reason);
  // Nobody has signed in with this client, so there is nothing to renew. An empty identity token
  // is refused for itself, while 'token' gets as far as the missing endpoint.
  const client = new OidcClient(settings);
  await expect(client.refresh()).rejects.toThrow('no access token to refresh');
  await expect(client.endSession('')).rejects.toThrow('id_token');
  await expect(client.endSession('token')).rejects.toThrow('no endsession_endpoint');
  expect(() => new Config({} as Settings)).toThrow('Please provide a storage in your config');
  // The authority was set when the configuration was made, and a second assignment throws instead
  // of leading later requests to another service.
  const elsewhere = () => (client.config.authority = 'https://another.example');
  expect(elsewhere).toThrow('authority has already been assigned.');
});

it('leads to a page that signs out', async () => {
  const known = { ...metadata, end_session_endpoint: `${issuer}/logout` };
  const client = new OidcClient({ ...settings, metadata: known });
  // No post_logout_redirect_uri is set, so the redirect_uri stands in for it, encoded as a
  // parameter.
  expect(await client.getLogoutUrl('token')).toBe(
    `${issuer}/logout?id_token_hint=token&state=logout&post_logout_redirect_uri=https%3A%2F%2Fapp`,
  );
  const { validator } = client.config;
  // The state of the answer must equal the id of the record. It is then taken out of the result,
  // which leaves an empty object here.
  expect(validator.validateSignoutResponse({ id: '1' }, { state: '1' })).toEqual({});
  const refuse = (answer: object) => () => validator.validateSignoutResponse({ id: '1' }, answer);
  expect(refuse({ state: '2' })).toThrow('State does not match');
  expect(refuse({ state: '1', error: 'busy' })).toThrow('busy');
});

it('keeps a token’s end over a restart', () => {
  const told = { id_token: 'id', access_token: 'access', scope: 'openid email', state: 'state' };
  // The text keeps when the token ends, not just how long it had: of 60 seconds 1 is left after
  // 59. With none left, at exactly 60, it counts as expired. The state isn't stored, and toEqual
  // takes its undefined value for absent.
  const stored = new Token({ ...told, expires_in: '60' }).toStorageString();
  jest.setSystemTime(Date.now() + 59_000);
  expect(Token.fromStorageString(stored)).toMatchObject({ expires_in: 1, expired: false });
  jest.setSystemTime(Date.now() + 1_000);
  const { expired, scopes, state } = Token.fromStorageString(stored);
  expect({ expired, scopes, state }).toEqual({ expired: true, scopes: ['openid', 'email'] });
  // A lifetime of 0 is taken as no lifetime told, so expired is undefined and not true.
  expect(new Token({ ...told, expires_in: 0 }).expired).toBeUndefined();
  // An answer with an error is stored as the error alone, without the access token that came with
  // it.
  const refusal = new Token({ error: 'busy', access_token: 'access' });
  expect(refusal.toStorageString()).toBe('{"error":"busy"}');
});

it('keeps what two sources say of a member', () => {
  const one = { name: 'Ann', roles: ['a'], email: '' };
  const other = { name: 'Anna', roles: ['a', 'b'], email: 'ann@example.com' };
  // Names that differ become a list in the order of the sources. Lists are joined without
  // repeating 'a', and an empty text gives way to the one that says something.
  expect(mergeClaims(one, other)).toEqual({ ...other, name: ['Ann', 'Anna'] });
});

it('writes what its level lets through', () => {
  const lines: string[] = [];
  const write = (kind: string) => (line: unknown) => lines.push(`${kind} ${line}`);
  Log.logger = { info: write('info'), warn: write('warn'), error: write('error') };
  // Nothing is written yet, since the level at the start lets no debug line through. Later '2'
  // comes out by the logger's info, and '3' is dropped because a warning lies below the level
  // ERROR.
  Log.debug('1');
  Log.level = Log.DEBUG;
  Log.debug('2');
  Log.level = Log.ERROR;
  Log.warn('3');
  Log.error('4');
  expect(lines).toEqual(['info 2', 'error 4']);
  expect(() => (Log.level = 5)).toThrow('Invalid log level');
  expect(() => (Log.logger = {} as typeof Log.logger)).toThrow('Invalid logger');
});

it('a session opens the login page by itself where nobody is signed in', async () => {
  // The service sends the member back with an error. The session takes that as an end of its
  // start: started still resolves, and loading goes to false.
  loginWebView.openAuth = jest.fn(async () => 'https://app?error=denied');
  const start = (options: object = {}) => provideAppAuth({ authConfigs: settings, ...options });
  await start({ isManualAuthorize: true }).started;
  expect(loginWebView.openAuth).not.toHaveBeenCalled();
  const session = start();
  expect(session.loading).toBe(true);
  await session.started;
  expect(loginWebView.openAuth).toHaveBeenCalledTimes(1);
  expect(session).toMatchObject({ loading: false, isLoggedIn: false, authData: undefined });

  const tokens = { access_token: 'access' };
  // Stored tokens are enough to keep the login page shut, so the count of calls stays at 1,
  // although isLoggedIn remains false.
  texts.set(`oidc.at:${issuer}`, JSON.stringify(tokens));
  const next = start();
  await next.started;
  expect(loginWebView.openAuth).toHaveBeenCalledTimes(1);
  expect(next).toMatchObject({ isLoggedIn: false, authData: tokens });
  await next.clearSessionLogin();
  expect([next.authData, texts.has(`oidc.at:${issuer}`)]).toEqual([undefined, false]);
});

it('an answer that comes late takes nobody’s place', async () => {
  // Holds one function for each request, in the order in which they were made. Calling comes[1]
  // before comes[0] has the second login answered first.
  const comes: ((access_token: string) => void)[] = [];
  const ask = jest
    .spyOn(globalThis, 'fetch')
    .mockImplementation(
      () =>
        new Promise((resolve) =>
          comes.push((access_token) => resolve(Response.json({ access_token }))),
        ),
    );
  const asked = async (times: number) => {
    // Gives way to other promises until the request has gone out. A timer would not do here, as
    // the fake clock doesn't run by itself.
    while (ask.mock.calls.length < times) await Promise.resolve();
  };
  loginWebView.openAuth = async (address) =>
    `https://app?code=1&state=${new URL(address).searchParams.get('state')}`;
  // With the metadata given and no user info loaded, a login makes one request, so the index in
  // comes is also the number of the login.
  const options = { AuthorizationGrantCtor: GrantWithoutNonce, loadUserInfo: false };
  const client = new OidcClient({ ...settings, ...options });

  const first = client.authorize();
  await asked(1);
  const second = client.authorize();
  await asked(2);
  // The later login is stored first. The earlier one must then reject and leave 'ben' in place,
  // though its own answer is a good one.
  comes[1]?.('ben');
  await second;
  comes[0]?.('ann');
  await expect(first).rejects.toThrow('Another login took its place');
  expect(await client.getToken()).toMatchObject({ access_token: 'ben' });

  const renewal = client.refresh('his');
  await asked(3);
  await client.removeToken();
  // Somebody else has signed in by the time the renewal is answered. A check for any token at all
  // would let 'ben again' overwrite 'cleo'.
  await client.storeToken(new Token({ access_token: 'cleo' }));
  comes[2]?.('ben again');
  await expect(renewal).rejects.toThrow('The session ended while it was renewed');
  expect(await client.getToken()).toMatchObject({ access_token: 'cleo' });
});

it('the page of a login that was given up opens no more', async () => {
  const tells: (() => void)[] = [];
  const metadataOf = () =>
    new Promise<Response>((resolve) => tells.push(() => resolve(Response.json(metadata))));
  jest.spyOn(globalThis, 'fetch').mockImplementation(metadataOf);
  // Stays open for good, so the second login remains at its page and only the number of openings
  // is counted.
  const opened = jest.fn((_address: string) => new Promise<string>(() => undefined));
  loginWebView.openAuth = opened;
  const client = new OidcClient({ ...settings, metadata: undefined });
  const first = client.authorize();
  void client.authorize();
  while (!tells.length) await Promise.resolve();
  tells.forEach((tell) => tell());
  await expect(first).rejects.toThrow();
  // Gives a page that opens late the time to do so. Without this step the count could be taken too
  // early.
  await jest.advanceTimersByTimeAsync(1);
  expect(opened).toHaveBeenCalledTimes(1);
});

describe('a login', () => {
  const leadFrom = (address: string) =>
    `https://app?code=1&state=${new URL(address).searchParams.get('state')}`;
  const start = (options: Partial<Settings>) =>
    provideAppAuth({
      authConfigs: { ...settings, AuthorizationGrantCtor: GrantWithoutNonce, ...options },
    });
  beforeEach(() => {
    // Makes a new response for each call, because the body of a response can be read once.
    const answer = async () => Response.json({ access_token: 'access' });
    jest.spyOn(globalThis, 'fetch').mockImplementation(answer);
  });

  it('comes back from a window of the browser’s', async () => {
    browsers.openWindow = async (address) => leadFrom(address);
    const session = start({ browser_type: 'InAppBrowser' });
    await session.started;
    // The window is shared with other tests, so it goes before the expectation, which would
    // otherwise leave it behind on failing.
    delete browsers.openWindow;
    expect(session).toMatchObject({ isLoggedIn: true, authData: { access_token: 'access' } });
  });

  it('comes back from the system’s browser by a link, and by no other', async () => {
    // Must be in place before the session starts, since the start opens the browser. The state is
    // known only from this address, so the right link can't be made earlier.
    const opened = new Promise<string>((resolve) =>
      Object.assign(globalThis, { open: (address: string) => resolve(address) }),
    );
    const session = start({ browser_type: 'SystemBrowser' });
    const address = await opened;
    deliverLink('https://app?code=1&state=another');
    deliverLink(leadFrom(address));
    await session.started;
    expect(session.isLoggedIn).toBe(true);
  });

  it('takes the whole page, and comes back to a new one', async () => {
    const redirect = jest.spyOn(browsers, 'prepareRedirect');
    // Queues one answer of prepareRedirect at the moment it is called. Both calls come before the
    // first start, so left belongs to the first page and leftAgain to the last. The navigation
    // stays pending, as a page that is being left gets no result.
    const nextLeft = () =>
      new Promise<string>((resolve) =>
        redirect.mockReturnValueOnce({
          navigate({ url }) {
            resolve(url);
            return new Promise<never>(() => undefined);
          },
          close: () => undefined,
        }),
      );
    const left = nextLeft();
    const leftAgain = nextLeft();
    start({ platform: 'web' });
    const address = leadFrom(await left);
    jest.spyOn(browsers, 'startAddress').mockResolvedValue(address);
    // Stands for the newly loaded page: it has only the storage in common with the session before
    // it, and finds the state of the login there.
    const session = start({ platform: 'web' });
    await session.started;
    expect(session.isLoggedIn).toBe(true);
    // The same page, loaded once more by somebody who has signed out.
    await session.clearSessionLogin();
    // The start address still holds the old code and state, but that state has been used. The
    // session must ask for a new login instead of failing on it or signing the member in again.
    start({ platform: 'web' });
    await expect(leftAgain).resolves.toContain('response_type=code');
  });
});
