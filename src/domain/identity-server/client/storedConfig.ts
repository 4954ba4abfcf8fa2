import { Config, type Settings } from './Config';
import { failure } from './Log';
import type { StateStore } from './StateStore';

const configKey = 'CONFIG';

const names = [
  'platform',
  'authority',
  'metadataUrl',
  'metadata',
  'signingKeys',
  'client_id',
  'client_secret',
  'response_type',
  'scope',
  'redirect_uri',
  'post_logout_redirect_uri',
  'browser_type',
  'prompt',
  'display',
  'max_age',
  'ui_locales',
  'acr_values',
  'resource',
  'filterProtocolClaims',
  'loadUserInfo',
  'staleStateAge',
  'clockSkew',
  'extraQueryParams',
] as const satisfies (keyof Config)[];

/** Keeps the settings. Each stands there with a line before its name. */
export function storeClientConfiguration(store: StateStore, config: Config) {
  const record = Object.fromEntries(names.map((name) => [`_${name}`, config[name]]));
  return store.set(configKey, JSON.stringify(record));
}

/** Makes a configuration of the stored settings. What they can't hold, or what differs, is given. */
export async function restoreClientConfiguration(store: StateStore, given: Settings) {
  const text = await store.get(configKey);
  if (!text)
    throw failure('restoreClientConfiguration at least we need a stored config for the Client.');
  const record = JSON.parse(text) as Record<string, unknown>;
  const stored = Object.fromEntries(names.map((name) => [name, record[`_${name}`]]));
  return new Config({ ...stored, ...given });
}
