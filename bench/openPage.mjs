import { cpSync, mkdirSync, readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { chromium } from '@playwright/test';
import { findChromium } from '../scripts/chromium.mjs';
import { npx, offline, root } from '../scripts/run.mjs';

const folder = join(root, 'build', 'bench');

const html = `<!doctype html>
  <style>html, body, #root { height: 100%; margin: 0 } #root { display: flex }</style>
  <div id="root"></div><script src="/page.js"></script>`;

/** Builds a page as a member would get it, into one file. */
export async function buildScript(entry) {
  const script = join(folder, `${entry.replaceAll('/', '-')}.js`);
  mkdirSync(folder, { recursive: true });
  const args = ['--platform', 'web', '--dev', 'false', '--minify', 'true', '--entry-file', entry];
  const { code, output } = await npx(['expo', 'export:embed', ...args, '--bundle-output', script], {
    env: offline,
  });
  if (code) throw new Error(output);
  return script;
}

/** Builds the application as a member would get it, for a sandbox to serve. */
export async function buildSite() {
  const site = join(folder, 'ours');
  const { code, output } = await npx(['expo', 'export', '-p', 'web', '--output-dir', site], {
    env: { ...offline, SETTING_GRAPHQL_URL: '/graphql', SETTING_OIDC_AUTHORITY: '/oauth2/token' },
  });
  if (code) throw new Error(output);
  return site;
}

/** A site of one script of ours, in the same page as the application's. */
export async function buildBareSite(entry, ours) {
  const site = join(folder, entry.replaceAll('/', '-'));
  const page = readFileSync(join(ours, 'index.html'), 'utf8');
  const tag = '<script src="/_expo/bare.js" defer></script>';
  mkdirSync(join(site, '_expo'), { recursive: true });
  cpSync(await buildScript(entry), join(site, '_expo', 'bare.js'));
  writeFileSync(join(site, 'index.html'), page.replace(/(<script src="[^>]*><\/script>)+/, tag));
  return site;
}

export const openBrowser = async () => chromium.launch({ executablePath: await findChromium() });

/** Opens a page of measurements in a browser. */
export async function openPage(entry) {
  const script = await buildScript(entry);
  const browser = await openBrowser();
  const page = await browser.newPage({ viewport: { width: 428, height: 926 } });
  await page.route('**/*', (route) =>
    new URL(route.request().url()).pathname === '/page.js'
      ? route.fulfill({ path: script })
      : route.fulfill({ contentType: 'text/html', body: html }),
  );
  return page;
}

/* global document, MutationObserver, performance, requestAnimationFrame */
async function press([pressed, wanted]) {
  const find = (testID) => document.querySelector(`[data-testid="${testID}"]`);
  const from = performance.now();
  find(pressed).click();
  await new Promise((resolve) => {
    const look = () => find(wanted) && resolve();
    new MutationObserver(look).observe(document, { childList: true, subtree: true });
    look();
  });
  // Taken in the frame itself: whatever comes after it may wait behind other work.
  return new Promise((resolve) => {
    requestAnimationFrame(() => resolve(performance.now() - from));
  });
}

/** Presses a thing on a page, and gives the milliseconds until the frame that shows another one. */
export const pressAndWait = (page, pressed, wanted) => page.evaluate(press, [pressed, wanted]);
