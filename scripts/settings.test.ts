import { checkSettings, readSettings, tenants } from './settings.cjs';

it.each(tenants())('finds nothing wrong with the settings of %s', (tenant) => {
  expect(readSettings({ TENANT: tenant }).X_TENANT).toBeTruthy();
});

it('takes single values from the environment, secrets for example', () => {
  expect(readSettings({ SETTING_API_KEY: 'k1' })).toMatchObject({
    X_TENANT: 'ondalo',
    API_KEY: 'k1',
  });
});

it.each([
  ['an unknown key', { GRAPHQL_ADDRESS: 'https://api.example' }, /GRAPHQL_ADDRESS/],
  ['a value of the wrong form', { GRAPHQL_URL: 'api.example/graphql' }, /GRAPHQL_URL/],
  ['a value that is no text', { APP_PLATFORM_IOS: 2 }, /APP_PLATFORM_IOS/],
  [
    'the component catalogue in production',
    { ENV: 'Production', COMPONENT_CATALOGUE_ENABLED: 'false' },
    /COMPONENT_CATALOGUE_ENABLED/,
  ],
])('stops the build at %s, and names it', (_case, settings, name) => {
  expect(() => checkSettings(settings, 'a test')).toThrow(name);
});

it.each([
  ['without a server', { SETTING_GRAPHQL_URL: '' }, /GRAPHQL_URL: missing/],
  ['without a brand', { SETTING_X_TENANT: 'acme' }, /acme: no colours/],
])('builds no tenant %s', (_case, env, problem) => {
  expect(() => readSettings(env)).toThrow(problem);
});

it('lets nobody steer the device in production', () => {
  expect(() => readSettings({ DEVICE_HANDLE: '1' })).toThrow(/DEVICE_HANDLE/);
  expect(readSettings({ DEVICE_HANDLE: '1', SETTING_ENV: 'development' }).ENV).toBe('development');
});

it('never repeats a refused value, which may be a secret', () => {
  expect(() => checkSettings({ OIDC_SECRET: 'hush' }, 'a test')).toThrow(/^(?!.*hush)/s);
});

it('knows only the tenants that have a file', () => {
  expect(() => readSettings({ TENANT: '../package' })).toThrow(/none of/);
});
