import { cpSync, mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { checkSettings, readSettings, tenants } from './settings.cjs';
import { findGaps, folderOf } from './tenantFolder.cjs';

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

it('takes the ids that each system allows', () => {
  const ids = { IOS_BUNDLE_ID: 'com.1st-bank.wallet', ANDROID_APP_ID: 'com.first_bank.wallet' };
  expect(checkSettings(ids, 'a test')).toEqual(ids);
  expect(() => checkSettings({ ANDROID_APP_ID: ids.IOS_BUNDLE_ID }, 'a test')).toThrow(/ANDROID/);
});

it.each(['ENV', 'GRAPHQL_URL', 'OIDC_CLIENT_ID', 'ANDROID_APP_ID', 'IOS_BUNDLE_ID'])(
  'builds no tenant without %s',
  (key) => {
    expect(() => readSettings({ [`SETTING_${key}`]: '' })).toThrow(`${key}: missing`);
  },
);

it('names what the folder of a tenant lacks', () => {
  const folder = mkdtempSync(join(tmpdir(), 'tenant-'));
  cpSync(folderOf('qwv'), folder, { recursive: true });
  expect(findGaps(folder)).toEqual([]);
  rmSync(join(folder, 'logo@2x.png'));
  writeFileSync(join(folder, 'colors.json'), '{ "primary": "#123456", "secondary": "blue" }');
  expect(findGaps(folder)).toEqual([
    expect.stringMatching(/logo@2x\.png: missing/),
    expect.stringMatching(/colors\.json: "secondary"/),
  ]);
  rmSync(folder, { recursive: true });
  expect(findGaps(folder)).toEqual([expect.stringMatching(/missing/)]);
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
