import { runSandbox } from '../../../tests/sandbox';
import { entries } from '../../../tests/entries';
import tenantSettings from '../../../tests/tenantSettings';
import { AmazonConfig, FacebookConfig, GoogleConfig, OidcClient } from '.';
import { loginWebView } from './requests/RedirectNavigator';

runSandbox();

const address = new URL(tenantSettings.OIDC_AUTHORITY).origin;
const redirect_uri = 'https://app';

/** What the login page was asked, each time that Ann has signed in on it. */
let asked: URLSearchParams;
beforeEach(() => {
  loginWebView.openAuth = async (page) => {
    asked = new URL(page).searchParams;
    const go = async (to: string, options?: RequestInit) => {
      const { headers } = await fetch(to, { ...options, redirect: 'manual' });
      return new URL(headers.get('location') ?? '', to).href;
    };
    const given = new URLSearchParams({ username: 'ann@example.com', password: 'Passw0rd!' });
    const led = await go(await go(page), { method: 'POST', body: given.toString() });
    // Some services leave this behind the address.
    return page.includes('dialog') ? `${led}#_=_` : led;
  };
});

it.each([
  ['Amazon', AmazonConfig, { profile: { user_id: 'amzn1.1001', email: 'ann@example.com' } }],
  ['Facebook', FacebookConfig, { access_token: expect.stringMatching('EAA') }],
  ['Google', GoogleConfig, { profile: { sub: 'ONDALO/ann@example.com', name: 'Ann Rolle' } }],
])('somebody signs in with an account at %s', async (_name, Preset, expected) => {
  const hosts = { api: address, web: address, graph: address };
  const own = { client_id: 'shop', redirect_uri, storage: entries() };
  const authority = Preset === GoogleConfig ? { authority: address } : {};
  const client = new OidcClient(new Preset({ ...hosts, ...authority, ...own }));
  const token = await client.authorize();
  expect(token).toMatchObject(expected);
  expect(await client.getToken()).toEqual(token);
  expect(asked.has('nonce')).toBe(Preset === GoogleConfig);
});

it('an application makes itself known, and its members sign in, stay and leave', async () => {
  const settings = { response_type: 'code', redirect_uri, storage: entries() };
  const client = new OidcClient({ authority: address, ...settings });
  await expect(client.register({ redirect_uris: [] })).rejects.toThrow('at least one redirect uri');
  await client.register({ redirect_uris: [redirect_uri] });
  const { client_id } = client.config;
  await client.register({ redirect_uris: [redirect_uri] });
  expect(client.config.client_id).toBe(client_id);

  const first = await client.authorize();
  const second = await client.refresh();
  expect(second).toMatchObject({ profile: first.profile, expired: false });
  await expect(client.refresh(first.refresh_token)).rejects.toThrow('invalid_grant');
  // Another run of the application finds the settings, and the tokens that are good.
  await client.storePersistent();
  const next = await OidcClient.restoreFromPersistent({ storage: settings.storage });
  expect(await next.getToken()).toEqual(second);
  expect(await next.refresh(second.refresh_token)).toMatchObject({ profile: first.profile });

  const { id_token = '' } = (await next.getToken()) ?? {};
  await next.endSession(id_token);
  expect(await next.getToken()).toBeUndefined();
  jest.useFakeTimers({ now: Date.now() + 86_500_000 });
  expect(client.isClientExpired()).toBe(true);
  jest.useRealTimers();
});
