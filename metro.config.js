const { readFileSync } = require('node:fs');
const { getDefaultConfig } = require('expo/metro-config');
const { followDoors } = require('./scripts/doors.cjs');
const { checkPhoneBuild, environment } = require('./scripts/nativeProjects.cjs');
const { readDocuments, readSettings, writeModule } = require('./scripts/settings.cjs');
const { keepStoryTable } = require('./scripts/stories.cjs');
const { folderOf, readDrawings } = require('./scripts/tenantFolder.cjs');

// An iPhone's answer that comes at once may never reach who waits for it in Expo's own "fetch", which would take
// the place of React Native's: a payment that was made would read as not confirmed.
process.env.EXPO_PUBLIC_USE_RN_FETCH = '1';

const config = getDefaultConfig(__dirname);
const { resolveRequest } = config.resolver;
// The decoder of the browser's camera.
config.resolver.assetExts.push('wasm');
// What the bundler keeps of earlier builds was made by this, too.
config.cacheVersion = `${readFileSync(require.resolve('./scripts/doors.cjs'), 'utf8')} with React Native's fetch`;

const tenantFolder = folderOf(environment().TENANT || 'ondalo');
const settings = readSettings(environment());
// Only a build for looking at components holds the catalogue and its stories.
const hasCatalogue = !!settings.COMPONENT_CATALOGUE_ENABLED;
// Only a development build lets tests and people steer the device.
const isSteerable = process.env.DEVICE_HANDLE === '1';
const written = {
  'tenant-settings': writeModule('settings', settings),
  'tenant-documents': writeModule('documents', readDocuments(environment())),
  'tenant-drawings': writeModule('drawings', readDrawings(tenantFolder)),
  'build-options': writeModule('options', { isSteerable }),
  ...(hasCatalogue && { 'story-table': keepStoryTable() }),
};

const importModule = `${__dirname}/src/platform/shared-scripts/importModule.web.ts`;

config.resolver.resolveRequest = followDoors((context, name, platform) => {
  if (name === 'tenant-settings' && platform !== 'web') checkPhoneBuild(!context.dev);
  if (written[name]) return { type: 'sourceFile', filePath: written[name] };
  if (name === '@/catalogue' && !hasCatalogue) return { type: 'empty' };
  if (name === './developmentHandle' && !isSteerable) return { type: 'empty' };
  if (
    name === config.transformer.asyncRequireModulePath &&
    platform === 'web' &&
    context.originModulePath !== importModule
  )
    return { type: 'sourceFile', filePath: importModule };
  const file = name.replace(/^tenant-folder(?=\/)/, tenantFolder);
  return (resolveRequest ?? context.resolveRequest)(context, file, platform);
});

// The sandbox draws the pictures of the catalogue's stories.
config.server.enhanceMiddleware = (serve) => (request, response, next) =>
  hasCatalogue && request.url.startsWith('/pictures/')
    ? response.writeHead(302, { location: `${new URL(request.url, settings.GRAPHQL_URL)}` }).end()
    : serve(request, response, next);

module.exports = config;
