// What opening a wallet of 60 cards costs, beside a bare list of the same faces:
//   node bench/wallet/measure.mjs
import { tsImport } from 'tsx/esm/api';
import { buildBareSite, buildSite, openBrowser, pressAndWait } from '../openPage.mjs';
import { median, row } from '../row.cjs';

const rounds = 15;

const { startSandbox } = await tsImport('../../sandbox/server.ts', import.meta.url);
const site = await buildSite();
const ours = await startSandbox({ site });
const bare = await startSandbox({ site: await buildBareSite('bench/wallet/bare.tsx', site) });
const browser = await openBrowser();
try {
  const viewport = { width: 428, height: 926 };
  const app = await browser.newPage({ viewport });
  await app.goto(ours.address);
  await app.getByRole('textbox', { name: 'Email' }).fill('hector@example.com');
  await app.getByRole('textbox', { name: 'Password' }).fill('Passw0rd!');
  await app.getByTestId('auth-sign-in-screen_button_sign_in_button').click();
  const answer = app.waitForResponse((response) =>
    response.request().postData()?.includes('getWalletCards'),
  );
  await app.getByTestId('bottom_tab_wallet').click();
  const { data } = await (await answer).json();
  await app.getByTestId('wallet_cards_list_item_0').waitFor();

  const plain = await browser.newPage({ viewport });
  const cards = data.getWalletCards.accounts.map(({ tokens }) => tokens);
  await plain.addInitScript((known) => Object.assign(globalThis, { cards: known }), cards);

  const times = { bare: [], ours: [] };
  // By turns, so that whatever else the machine does slows both. The first ones warm it up.
  for (let round = -2; round < rounds; round += 1) {
    await plain.goto(bare.address);
    await plain.getByTestId('open').waitFor();
    const least = await pressAndWait(plain, 'open', 'face');
    await app.goto(ours.address);
    await app.getByTestId('bottom_tab_wallet').waitFor();
    // The home screen has its own things to do first.
    await app.waitForLoadState('networkidle');
    const whole = await pressAndWait(app, 'bottom_tab_wallet', 'wallet_cards_list_item_0');
    if (round < 0) continue;
    times.bare.push(least);
    times.ours.push(whole);
  }
  console.log(row('Opening a wallet of 60 cards', median(times.bare), median(times.ours), 'ms', 1));
} finally {
  await browser.close();
  await Promise.all([ours.stop(), bare.stop()]);
}
