import type { Page } from '@playwright/test';
import { showStory } from '../scripts/showStory.mjs';
import {
  atRest,
  catalogue,
  device,
  expect,
  offline,
  online,
  openCatalogue,
  simulate,
  test,
} from './journey';

test.use(catalogue);

const payment = 'payWithMerchantQrCode';
const check = 'validateWalletPin28';

/** Signs in, and opens the PIN drawer for a payment. */
async function startPaying(page: Page, story: 'Pay' | 'PayAfterCheck') {
  await openCatalogue(page);
  await device(page, 'signIn', 'ann@example.com');
  await showStory(page, `Payment/PinDrawer/${story}`);
  await page.getByText('Pay 5.00').click();
}
const key = (page: Page, name: string) => page.getByTestId(`pin_drawer_keyboard_numeric_${name}`);
async function enter(page: Page, pin: string) {
  for (const digit of pin) await key(page, digit).click();
}
const drawer = (page: Page) => page.getByTestId('pin_drawer');
const close = (page: Page) => page.getByTestId('pin_drawer_close_button').click();
const end = (page: Page) => page.getByTestId('end');

test('a wrong PIN keeps the drawer open, and the next one pays', async ({ page }) => {
  await startPaying(page, 'Pay');
  await enter(page, '0000');
  await expect(page.getByText('PIN is invalid.')).toBeVisible();
  await page.keyboard.type('1');
  await expect(page.getByText('PIN is invalid.')).toBeHidden();
  await page.keyboard.type('234');
  await expect(end(page)).toHaveText('paid 5');
  await expect(drawer(page)).toBeHidden();
});

test('a digit deleted and entered again during a payment sends nothing more', async ({
  page,
  sandbox,
}) => {
  await startPaying(page, 'Pay');
  const paid = await sandbox.hold({ operation: payment });
  await enter(page, '1234');
  for (const name of ['delete', '4']) await key(page, name).click({ force: true });
  await page.keyboard.press('Backspace');
  await page.keyboard.type('4');
  await page.mouse.click(200, 50);
  await atRest(page);
  await expect(drawer(page)).toBeVisible();
  await paid.comes();
  await expect(end(page)).toHaveText('paid 5');
  expect(await sandbox.requests(payment)).toHaveLength(1);
});

test('a drawer closed during the check of a PIN starts nothing', async ({ page, sandbox }) => {
  await startPaying(page, 'PayAfterCheck');
  const checked = await sandbox.hold({ operation: check });
  await enter(page, '1234');
  await checked.asked();
  await close(page);
  await expect(end(page)).toHaveText('closed');

  // Nor does the late answer reach the next opening.
  await page.getByText('Pay 5.00').click();
  await checked.comes();
  await expect(end(page)).toHaveText('entering');
  expect(await sandbox.requests(payment)).toEqual([]);
  await enter(page, '1234');
  await expect(end(page)).toHaveText('paid 5');
});

test('a drawer closed during a payment changes nothing about it', async ({ page, sandbox }) => {
  await startPaying(page, 'Pay');
  const paid = await sandbox.hold({ operation: payment });
  await enter(page, '1234');
  await page.keyboard.press('Escape');
  await expect(drawer(page)).toBeHidden();
  await page.getByText('Pay 5.00').click({ force: true });
  await expect(page.getByText('This is still under way.').first()).toBeVisible();
  await expect(drawer(page)).toBeHidden();
  await paid.comes();
  await expect(end(page)).toHaveText('paid 5');
  expect(await sandbox.requests(payment)).toHaveLength(1);
});

const unconfirmed = 'We could not confirm this payment.';
for (const [what, lost, isCarriedOut, told, kind] of [
  [
    'a question before a payment',
    'getWalletSubsectionId',
    false,
    'An error has occurred',
    'refused',
  ],
  ['a payment on its way', payment, false, unconfirmed, 'unknown'],
  ["a payment's answer", payment, true, unconfirmed, 'unknown'],
] as const)
  test(`${what} that is lost leaves the screen usable, and is told as what it is`, async ({
    page,
    sandbox,
  }) => {
    await startPaying(page, 'Pay');
    // Cut off by the sandbox, the browser would send the request again by itself.
    await page.route('**/graphql', async (route) => {
      if (!route.request().postData()?.includes(lost)) return route.continue();
      if (isCarriedOut) await route.fetch();
      await route.abort('connectionreset');
    });
    await enter(page, '1234');
    await expect(page.getByText(told)).toBeVisible();
    await expect(page.getByText(/failed/i)).toBeHidden();
    await page.getByText(kind === 'unknown' ? 'Close' : 'OK', { exact: true }).click();
    await expect(drawer(page)).toBeHidden();
    await expect(end(page)).toHaveText(kind);
    expect(await sandbox.requests(payment)).toHaveLength(isCarriedOut ? 1 : 0);

    await page.unroute('**/graphql');
    await page.getByText('Pay 5.00').click();
    await enter(page, '1234');
    await expect(end(page)).toHaveText('paid 5');
  });

test('without a connection the drawer waits with its PIN until there is one', async ({
  page,
  sandbox,
}) => {
  await startPaying(page, 'Pay');
  await simulate(page, { network: offline });
  await enter(page, '1234');
  await expect(page.getByText('Your internet connection is unstable.')).toBeVisible();
  await simulate(page, { network: online });
  await enter(page, '1234');
  await expect(end(page)).toHaveText('paid 5');
  expect(await sandbox.requests(payment)).toHaveLength(1);
});
