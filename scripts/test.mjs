// All checks: form, rooms, types, units and screens, and the journeys in a real browser. With the path of
// tests, those alone; AS_BUILT has journeys use the site of the last run.
import { existsSync } from 'node:fs';
import { install } from './install.mjs';

await install();

const { findChromium } = await import('./chromium.mjs');
const { npx, root, withSandbox } = await import('./run.mjs');

const chromium = await findChromium();
const counts = [];
let hasFailed = false;

async function step(name, args, { count, env } = {}) {
  const startedAt = Date.now();
  const { code, output } = await npx(args, { env });
  const seconds = ((Date.now() - startedAt) / 1000).toFixed(0);
  console.log(`${code ? '✗' : '✓'} ${name} (${seconds} s)`);
  if (code) {
    hasFailed = true;
    console.log(output);
  }
  if (count) counts.push(count(output));
}

const number = (text, pattern) => Number(pattern.exec(text)?.[1] ?? 0);
const jestCount = (output) => {
  const line = /^Tests:.*$/m.exec(output)?.[0] ?? '';
  return `units: ${number(line, /(\d+) passed/)} passed, ${number(line, /(\d+) failed/)} failed`;
};
/** A journey that passes the second time, when it is traced, has failed all the same. */
const playwrightCount = (output) => {
  const failed = number(output, /(\d+) failed/) + number(output, /(\d+) flaky/);
  return `journeys: ${number(output, /(\d+) passed/)} passed, ${failed} failed`;
};

/** Builds what the journeys open, served with the sandbox from one address. */
const buildSite = (name, folder, settings = {}) =>
  step(name, ['expo', 'export', '-p', 'web', '--output-dir', folder], {
    env: { ...withSandbox(), ...settings },
  });

const buildSites = () => [
  buildSite('the application for the journeys', 'dist/journeys'),
  buildSite('the catalogue for the journeys', 'dist/catalogue', {
    SETTING_COMPONENT_CATALOGUE_ENABLED: '1',
  }),
];
// Whoever runs a few tests by hand is there to wait for them.
const impatient = ['--timeout=60000', '--retries=0'];
const runUnits = (paths) =>
  step('units and screens', ['jest', ...paths], {
    count: jestCount,
    env: paths.length ? { PATIENCE: '15000' } : {},
  });
const runJourneys = (paths) =>
  step('journeys', ['playwright', 'test', ...(paths.length ? impatient : []), ...paths], {
    count: playwrightCount,
    env: { CHROMIUM: chromium },
  });

const paths = process.argv.slice(2);
if (!paths.length) {
  await Promise.all([
    step('formatting', ['prettier', '--check', '.']),
    step('lint', ['eslint', '.']),
    step('rooms', ['depcruise', 'src', 'sandbox']),
    step('types, browser', ['tsc', '--noEmit']),
    step('types, phones', ['tsc', '--noEmit', '-p', 'tsconfig.phone.json']),
    ...buildSites(),
  ]);
  await runUnits(paths);
  await runJourneys(paths);
} else if (paths[0].startsWith('e2e')) {
  const isBuilt = existsSync(`${root}dist/journeys`) && existsSync(`${root}dist/catalogue`);
  if (!process.env.AS_BUILT || !isBuilt) await Promise.all(buildSites());
  await runJourneys(paths);
} else await runUnits(paths);

console.log(`\n${counts.join('\n')}`);
// A long output is still on its way where a pipe reads it.
process.exitCode = hasFailed ? 1 : 0;
