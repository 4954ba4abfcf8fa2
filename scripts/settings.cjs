// A tenant's settings: its file under tenants/, with single values given or replaced by the build's
// environment (SETTING_API_KEY=... gives API_KEY), which is how secrets get in.
const fs = require('node:fs');
const path = require('node:path');
const { findGaps, folderOf } = require('./tenantFolder.cjs');

const root = path.join(__dirname, '..');
const forms = {
  text: /^[^]*$/,
  word: /^\w+$/,
  digits: /^\d+$/,
  version: /^\d+(\.\d+)*$/,
  appId: /^[A-Za-z]\w*(\.[A-Za-z]\w*)+$/,
  bundleId: /^[A-Za-z0-9-]+(\.[A-Za-z0-9-]+)+$/,
  adsAppId: /^ca-app-pub-\d+~\d+$/,
  adUnit: /^\/\d+\/[^\s]+$/,
  address: /^(https?:\/\/[^\s]+|\/[^\s]*)$/,
  link: /^[a-z][a-z0-9+.-]*:\/\/[^\s]*$/,
  domain: /^[a-z0-9-]+(\.[a-z0-9-]+)+$/,
  languages: /^[A-Za-z-]+(,[A-Za-z-]+)*$/,
  country: /^[A-Z]{2}$/,
  currency: /^[A-Z]{3}$/,
  email: /^[^\s@]+@[^\s@]+\.[^\s@]+$/,
  phones: /^[^:,]+:[^:,]+(,[^:,]+:[^:,]+)*$/,
};
const settingKeys = JSON.parse(
  fs.readFileSync(path.join(root, 'src/core/config/settingKeys.json'), 'utf8'),
);

/** Without them an application has no server, no sign-in, no place in a store, or no words for a screen reader. */
const needed = [
  'ENV',
  'X_TENANT',
  'GRAPHQL_URL',
  'OIDC_AUTHORITY',
  'OIDC_CLIENT_ID',
  'ANDROID_APP_ID',
  'IOS_BUNDLE_ID',
  'ANDROID_APP_VERSION_NAME',
  'IOS_SHORT_VERSION_STRING',
];

/** What a tenant's members agree to, by the name of its file. */
const documents = { termsAndConditions: 'terms', privacyPolicy: 'privacy' };

/** What a tenant can't do without beside the form of its settings. */
function checkTenant(settings, tenant) {
  const problems = needed.filter((key) => !settings[key]).map((key) => `${key}: missing`);
  problems.push(...findGaps(folderOf(tenant)));
  for (const file of Object.values(documents).map((name) => `tenants/${tenant}.${name}.html`))
    if (!fs.existsSync(path.join(root, file))) problems.push(`${file}: missing`);
  if (problems.length) throw new Error(`Settings of ${tenant}:\n  ${problems.join('\n  ')}`);
  return settings;
}

const isProduction = ({ ENV = '' }) => /^production$/i.test(ENV);

function checkSettings(settings, source) {
  const problems = [];
  for (const [key, value] of Object.entries(settings)) {
    const form = settingKeys[key];
    if (!form) problems.push(`${key}: the program knows no such key`);
    else if (typeof value !== 'string' || (value !== '' && !forms[form].test(value)))
      problems.push(`${key}: not a value of the form "${form}"`);
  }
  if (isProduction(settings) && settings.COMPONENT_CATALOGUE_ENABLED)
    problems.push('COMPONENT_CATALOGUE_ENABLED: not in a production build');
  if (problems.length) throw new Error(`Settings of ${source}:\n  ${problems.join('\n  ')}`);
  return settings;
}

function tenants() {
  return fs
    .readdirSync(path.join(root, 'tenants'))
    .filter((name) => name.endsWith('.json'))
    .map((name) => name.slice(0, -'.json'.length));
}

/** @param {Record<string, string | undefined>} env */
function readSettings(env = process.env) {
  const tenant = env.TENANT || 'ondalo';
  if (!tenants().includes(tenant))
    throw new Error(`TENANT: "${tenant}" is none of ${tenants().join(', ')}`);
  const file = path.join(root, 'tenants', `${tenant}.json`);
  const settings = JSON.parse(fs.readFileSync(file, 'utf8'));
  for (const [name, value] of Object.entries(env))
    if (name.startsWith('SETTING_')) settings[name.slice('SETTING_'.length)] = value;
  // Whoever steers the device passes every biometric check.
  if (env.DEVICE_HANDLE && isProduction(settings))
    throw new Error('DEVICE_HANDLE: not in a production build');
  return checkTenant(checkSettings(settings, tenant), tenant);
}

/** @param {Record<string, string | undefined>} env */
function readDocuments(env = process.env) {
  const tenant = path.join(root, 'tenants', env.TENANT || 'ondalo');
  return Object.fromEntries(
    Object.entries(documents).map(([key, name]) => [
      key,
      fs.readFileSync(`${tenant}.${name}.html`, 'utf8'),
    ]),
  );
}

// The bundler takes what differs between builds from files of their own, named after their content, so
// that a changed value is never served from its cache.
function writeModule(name, value) {
  const text = JSON.stringify(value, null, 2);
  const hash = require('node:crypto').createHash('sha1').update(text).digest('hex').slice(0, 12);
  const folder = path.join(root, 'build', name);
  const file = path.join(folder, `${hash}.json`);
  fs.mkdirSync(folder, { recursive: true });
  if (!fs.existsSync(file)) fs.writeFileSync(file, text);
  return file;
}

module.exports = { checkSettings, readDocuments, readSettings, tenants, writeModule };
