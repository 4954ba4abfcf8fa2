// What the first screen costs, beside a bare application of one screen:
//   node bench/start/measure.mjs
import { tsImport } from 'tsx/esm/api';
import { buildBareSite, buildSite, openBrowser } from '../openPage.mjs';
import { median, row } from '../row.cjs';

const rounds = 15;

/* global document, MutationObserver, performance, requestAnimationFrame */
/** Runs in the page: notes when an element stands, and when the frame came that shows it. */
function watch(testID) {
  const observer = new MutationObserver(() => {
    if (!document.querySelector(`[data-testid="${testID}"]`)) return;
    observer.disconnect();
    const standsAt = performance.now();
    requestAnimationFrame(() => {
      const time = performance.now();
      const scripts = performance
        .getEntriesByType('resource')
        .filter(({ name, startTime }) => name.endsWith('.js') && startTime < standsAt);
      const bytes = scripts.reduce((sum, { encodedBodySize }) => sum + encodedBodySize, 0);
      globalThis.opened = { time, kilobytes: bytes / 1024 };
    });
  });
  observer.observe(document, { childList: true, subtree: true });
}

async function open(browser, { address }, testID) {
  const context = await browser.newContext({ viewport: { width: 428, height: 926 } });
  const page = await context.newPage();
  await page.addInitScript(watch, testID);
  await page.goto(address);
  const opened = await page.waitForFunction('globalThis.opened');
  const figures = await opened.jsonValue();
  await context.close();
  return figures;
}

const { startSandbox } = await tsImport('../../sandbox/server.ts', import.meta.url);
const site = await buildSite();
const bareSite = await buildBareSite('bench/start/bare.tsx', site);
const browser = await openBrowser();

async function measure(delayMs) {
  const ours = await startSandbox({ site, delayMs });
  const bare = await startSandbox({ site: bareSite, delayMs });
  const openings = { bare: [], ours: [] };
  // By turns, so that whatever else the machine does slows both. The first ones warm it up.
  for (let round = -2; round < rounds; round += 1) {
    const both = [
      await open(browser, bare, 'usable'),
      await open(browser, ours, 'auth-sign-in-screen_button_sign_in'),
    ];
    if (round < 0) continue;
    openings.bare.push(both[0]);
    openings.ours.push(both[1]);
  }
  await Promise.all([ours.stop(), bare.stop()]);
  return (what, figure, unit) => {
    const [plain, whole] = [openings.bare, openings.ours].map((all) =>
      all.map((one) => one[figure]),
    );
    console.log(row(what, median(plain), median(whole), unit));
  };
}

try {
  const near = await measure(0);
  near('Opening the page to the first usable screen', 'time', 'ms');
  near('Script sent before it, compressed', 'kilobytes', 'KB');
  const far = await measure(100);
  far('The same with the server 100 ms away', 'time', 'ms');
} finally {
  await browser.close();
}
