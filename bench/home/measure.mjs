// What a member waits for between the answer of the sign-in and the home tab with figures in it, and how it
// scrolls, beside the same content drawn plainly from ready data:
//   node bench/home/measure.mjs
import { tsImport } from 'tsx/esm/api';
import { buildBareSite, buildSite, openBrowser, pressAndWait } from '../openPage.mjs';
import { median, row } from '../row.cjs';

const rounds = 9;
/** How far away a server is that isn't next door, in milliseconds. */
const away = 100;
const viewport = { width: 428, height: 926 };

/* global document, MutationObserver, performance, requestAnimationFrame */
/** Runs in the page: notes how long after the sign-in's answer the frame came that shows figures. */
function watch() {
  const ask = globalThis.fetch;
  let answeredAt = 0;
  globalThis.fetch = async (...given) => {
    const response = await ask(...given);
    if (String(given[1]?.body).includes('loginV2')) answeredAt = performance.now();
    return response;
  };
  const observer = new MutationObserver(() => {
    if (!document.querySelector('[data-testid="home_points"]')) return;
    observer.disconnect();
    requestAnimationFrame(() => (globalThis.waited = performance.now() - answeredAt));
  });
  observer.observe(document, { childList: true, subtree: true });
}

async function signIn(browser, address) {
  const page = await (await browser.newContext({ viewport })).newPage();
  await page.addInitScript(watch);
  await page.goto(address);
  await page.getByRole('textbox', { name: 'Email' }).fill('hector@example.com');
  await page.getByRole('textbox', { name: 'Password' }).fill('Passw0rd!');
  // What a member sees next is fetched while they type.
  await page.waitForLoadState('networkidle');
  await page.getByTestId('auth-sign-in-screen_button_sign_in_button').click();
  const waited = await page.waitForFunction('globalThis.waited');
  return { page, waited: await waited.jsonValue() };
}

/** Frames of two seconds in which the page is scrolled without a pause. */
async function scroll(page) {
  await page.mouse.move(214, 500);
  const frames = page.evaluate(
    () =>
      new Promise((resolve) => {
        const from = performance.now();
        let count = 0;
        const next = () => {
          count += 1;
          if (performance.now() - from < 2_000) requestAnimationFrame(next);
          else resolve(count);
        };
        requestAnimationFrame(next);
      }),
  );
  for (let step = 0; step < 60; step += 1) {
    await page.mouse.wheel(0, step < 30 ? 90 : -90);
    await page.waitForTimeout(25);
  }
  return frames;
}

const tilesOf = (list, picture, ...lines) =>
  (list ?? []).map((one) => ({ picture: one[picture], lines: lines.map((line) => one[line]) }));

/** What the home tab shows of the answers that it got. */
const sectionsOf = (answers) => [
  {
    title: 'Near',
    width: 64,
    tiles: tilesOf(answers.getPeopleAndBusiness, 'imageMedium', 'plimName'),
  },
  {
    title: 'Services',
    width: 56,
    tiles: tilesOf(answers.getBillPayCategories, 'urlPhoto', 'name'),
  },
  {
    title: 'Contents',
    width: 120,
    tiles: tilesOf(answers.getLinqoZoneAtHomeUser?.[0]?.listLinqoCatgory, 'imageUrl', 'name'),
  },
  { title: 'Merchants', width: 273, tiles: tilesOf(answers.getStoreNearBy, 'kzImg', 'plimName') },
  {
    title: 'Products',
    width: 113,
    tiles: tilesOf(answers.loadShoppingTabs?.content, 'urlImage', 'title', 'discountPrice'),
  },
];

const { startSandbox } = await tsImport('../../sandbox/server.ts', import.meta.url);
const site = await buildSite();
const ours = await startSandbox({ site });
const far = await startSandbox({ site, delayMs: away });
const bare = await startSandbox({ site: await buildBareSite('bench/home/bare.tsx', site) });
const browser = await openBrowser();
try {
  const answers = {};
  const first = await browser.newPage({ viewport });
  first.on('response', async (response) => {
    if (!response.url().endsWith('/graphql')) return;
    const { data } = await response.json().catch(() => ({}));
    for (const [name, envelope] of Object.entries(data ?? {})) answers[name] = envelope?.result;
  });
  await first.goto(ours.address);
  await first.getByRole('textbox', { name: 'Email' }).fill('hector@example.com');
  await first.getByRole('textbox', { name: 'Password' }).fill('Passw0rd!');
  await first.getByTestId('auth-sign-in-screen_button_sign_in_button').click();
  await first.getByTestId('home_points').waitFor();
  await first.waitForLoadState('networkidle');

  const plain = await browser.newPage({ viewport });
  await plain.addInitScript((known) => Object.assign(globalThis, known), {
    sections: sectionsOf(answers),
  });
  const times = { bare: [], ours: [], far: [] };
  const frames = { bare: [], ours: [] };
  // By turns, so that whatever else the machine does slows both. The first one warms it up.
  for (let round = -1; round < rounds; round += 1) {
    await plain.goto(bare.address);
    await plain.getByTestId('open').waitFor();
    const least = await pressAndWait(plain, 'open', 'home');
    const { page, waited } = await signIn(browser, ours.address);
    await page.waitForLoadState('networkidle');
    const scrolled = { bare: await scroll(plain), ours: await scroll(page) };
    await page.context().close();
    const fromAfar = await signIn(browser, far.address);
    await fromAfar.page.context().close();
    if (round < 0) continue;
    times.bare.push(least);
    times.ours.push(waited);
    times.far.push(fromAfar.waited);
    frames.bare.push(scrolled.bare);
    frames.ours.push(scrolled.ours);
  }
  const least = median(times.bare);
  console.log(row('Sign-in answered to home with figures', least, median(times.ours), 'ms'));
  // No figure can be there before a question and its answer have travelled.
  const farLeast = least + away;
  console.log(row('The same with the server 100 ms away', farLeast, median(times.far), 'ms'));
  console.log(row('Frames of 2 s of scrolling home', median(frames.bare), median(frames.ours)));
} finally {
  await browser.close();
  await Promise.all([ours, far, bare].map((server) => server.stop()));
}
