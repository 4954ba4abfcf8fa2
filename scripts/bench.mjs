// What a member waits for, beside the least that it could take.
import { install } from './install.mjs';

await install();

const { findChromium } = await import('./chromium.mjs');
const { npx, run } = await import('./run.mjs');
const { head } = (await import('../bench/row.cjs')).default;

const shown = { isShown: true, env: { CHROMIUM: await findChromium() } };
const page = (name) => run(process.execPath, [`bench/${name}/measure.mjs`], shown);
const measurements = [
  () => page('start'),
  () => npx(['jest', '--config', 'bench/road/jest.config.js'], shown),
  () => page('kit'),
  () => page('lists'),
  () => page('products'),
  () => page('home'),
  () => page('wallet'),
  () => page('payment'),
  () => page('chat'),
];

console.log(head);
let failed = 0;
for (const measure of measurements) failed += (await measure()).code ? 1 : 0;
console.log(`
Bare is the same thing done with the libraries alone: one plain screen under our providers, a plain fetch,
a screen written by hand, a list without ours around it. Times are medians, taken by turns in one run: the
ratio holds on any machine, the milliseconds don't.`);
process.exit(failed ? 1 : 0);
