// How many tiles of 2,000 products are drawn in the shopping tab, and in the bare list:
//   node bench/products/measure.mjs
import { tsImport } from 'tsx/esm/api';
import { buildBareSite, buildSite, openBrowser } from '../openPage.mjs';
import { row } from '../row.cjs';

const products = Array.from({ length: 2_000 }, (_, index) => ({
  idProducts: index + 1,
  title: `Product ${index + 1}`,
  orig_price: 12.5,
  discountPrice: 10,
  discount: 20,
  locale: { currency: 'BSD' },
}));

/** The most tiles there are at any time on the way down. */
async function count(page) {
  const tiles = page.getByTestId(/^_\d+_title$/);
  await tiles.first().waitFor();
  await page.mouse.move(214, 500);
  let most = 0;
  for (let step = 0; step < 50; step += 1) {
    await page.mouse.wheel(0, 900);
    await page.waitForTimeout(20);
    most = Math.max(most, await tiles.count());
  }
  return most;
}

const { startSandbox } = await tsImport('../../sandbox/server.ts', import.meta.url);
const site = await buildSite();
const ours = await startSandbox({ site });
const bare = await startSandbox({ site: await buildBareSite('bench/products/bare.tsx', site) });
const browser = await openBrowser();
try {
  const page = await browser.newPage({ viewport: { width: 428, height: 926 } });
  await page.goto(ours.address);
  await page.getByRole('textbox', { name: 'Email' }).fill('ann@example.com');
  await page.getByRole('textbox', { name: 'Password' }).fill('Passw0rd!');
  await page.getByTestId('auth-sign-in-screen_button_sign_in_button').click();
  await page.getByTestId('bottom_tab_shopping').click();
  await page.getByTestId('shopping_tab_nearby').waitFor();
  await page.waitForLoadState('networkidle');
  const answer = { result: { content: products } };
  const change = JSON.stringify({ operation: 'loadShoppingTabs', answer });
  await fetch(`${ours.address}/control`, { method: 'POST', body: change });
  await page.getByTestId('shopping_tab_products').click();
  const inTab = await count(page);
  const { height } = await page.getByTestId('_flat_list').boundingBox();

  const plain = await browser.newPage({ viewport: { width: 428, height: 926 } });
  await plain.addInitScript((known) => Object.assign(globalThis, known), { products, height });
  await plain.goto(bare.address);
  console.log(row('Tiles drawn of 2,000 products, scrolling', await count(plain), inTab));
} finally {
  await browser.close();
  await Promise.all([ours.stop(), bare.stop()]);
}
