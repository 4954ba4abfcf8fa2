import type { Page } from '@playwright/test';
import {
  atRest,
  device,
  expect,
  offline,
  online,
  signedIn,
  simulate,
  stopClock,
  test,
} from './journey';

const back = (page: Page) => page.getByTestId('scan_qrcode_close_button');
const typing = (page: Page) => page.getByTestId('scan_qrcode_enter_code_manual_button');
const invalid = (page: Page) => page.getByText('Invalid code.');

async function openScanner(page: Page, deviceIs: object = { camera: {} }) {
  await simulate(page, deviceIs);
  await signedIn(page);
  await device(page, 'open', 'scanQRCode');
  await expect(typing(page)).toBeVisible();
}

/** Has the camera look for as long as this, where the clock has been stopped. */
async function look(page: Page, milliseconds: number) {
  for (let passed = 0; passed < milliseconds; passed += 100) {
    await page.clock.runFor(100);
    await atRest(page);
  }
}

/** The amount is what comes next. */
const leadsOn = (page: Page) => expect(back(page)).toBeHidden();

test('a merchant’s code and a till’s are read off the picture, one at a time', async ({
  page,
  sandbox,
}) => {
  await openScanner(page);
  const merchant = await sandbox.hold({ operation: 'getPaymentCode' });
  await device(page, 'holdCode', 'HARBOURCOFFEE0001');
  await merchant.asked();
  await device(page, 'holdCode', 'IP001');
  await merchant.comes();
  await leadsOn(page);
  expect(await sandbox.requests('getTerminalByQrCode')).toHaveLength(0);

  // Back at the camera, the code that is now in front of it counts.
  await page.keyboard.press('Escape');
  await expect.poll(() => sandbox.requests('getTerminalByQrCode')).toHaveLength(1);
  await leadsOn(page);
  expect(await sandbox.requests('getPaymentCode')).toHaveLength(1);
});

test('who comes back with a code in sight can leave, or stays and is led on again', async ({
  page,
}) => {
  await openScanner(page);
  await device(page, 'holdCode', 'HARBOURCOFFEE0001');
  await leadsOn(page);
  await device(page, 'holdCode', 'IP001');
  await stopClock(page);
  await page.keyboard.press('Escape');
  await expect(back(page)).toBeVisible();
  await look(page, 2_000);
  await expect(back(page)).toBeVisible();
  await page.clock.resume();
  await leadsOn(page);
  await page.keyboard.press('Escape');
  await back(page).click();
  await expect(page.getByTestId('bottom_tab_home')).toBeVisible();
});

test('an invalid code is told of once while it stays in sight, and those beside it count', async ({
  page,
}) => {
  await openScanner(page);
  await stopClock(page);
  await device(page, 'holdCode', 'https://example.com/menu');
  await expect(async () => {
    await look(page, 100);
    expect(await invalid(page).isVisible()).toBe(true);
  }).toPass({ intervals: [50] });
  await page.getByText('OK', { exact: true }).click();
  await look(page, 2_500);
  await expect(invalid(page)).toBeHidden();
  await page.clock.resume();
  // As on a board of several services.
  await device(
    page,
    'holdCode',
    'https://example.com/menu',
    'https://example.com/tips',
    'HARBOURCOFFEE0001',
  );
  await page.getByText('OK', { exact: true }).click();
  await leadsOn(page);
});

test('who leaves during a look-up is led nowhere', async ({ page, sandbox }) => {
  await openScanner(page);
  const merchant = await sandbox.hold({ operation: 'getPaymentCode' });
  await device(page, 'holdCode', 'HARBOURCOFFEE0001');
  await merchant.asked();
  await back(page).click();
  await merchant.comes();
  await expect(page.getByTestId('bottom_tab_home')).toBeVisible();
});

test('without a connection the code waits for it', async ({ page }) => {
  await openScanner(page);
  await device(page, 'simulate', { network: offline });
  await device(page, 'holdCode', 'HARBOURCOFFEE0001');
  await expect(page.getByText('Internet connection lost')).toBeVisible();
  await device(page, 'simulate', { network: online });
  await leadsOn(page);
});

for (const [name, deviceIs, says] of [
  ['a camera', { camera: 'none' }, 'No camera is available.'],
  ['permission', { camera: {}, permissions: { camera: 'blocked' } }, 'Please grant permission'],
] as const)
  test(`without ${name} a code is typed`, async ({ page }) => {
    await openScanner(page, deviceIs);
    await expect(page.getByText(says)).toBeVisible();
    await typing(page).click();
    const field = page.getByPlaceholder('Type code here to pay');
    await field.fill('NOBODYSCODE000001');
    await field.press('Enter');
    await expect(invalid(page)).toBeVisible();
    await field.fill('HC001');
    await expect(invalid(page)).toBeHidden();
    await field.press('Enter');
    await leadsOn(page);
    await expect(field).toBeHidden();
    await expect(page.getByTestId('enter_amount_screen_text_input_amount')).toBeFocused();
    await page.keyboard.press('Escape');
    await back(page).click();
    await expect(page.getByTestId('bottom_tab_home')).toBeVisible();
  });

test('the camera is asked for once, and comes back from the settings', async ({ page }) => {
  await openScanner(page, {
    camera: {},
    permissions: { camera: 'denied' },
    permissionAnswers: { camera: 'denied' },
  });
  const refused = page.getByText('Please grant permission');
  await expect(refused).toBeVisible();
  await device(page, 'simulate', { permissionAnswers: { camera: 'granted' } });
  await back(page).click();
  await device(page, 'open', 'scanQRCode');
  await expect(refused).toBeVisible();

  await device(page, 'setAppState', 'background');
  await device(page, 'simulate', { permissions: { camera: 'granted' } });
  await device(page, 'setAppState', 'active');
  await expect(refused).toBeHidden();
  await device(page, 'holdCode', 'HARBOURCOFFEE0001');
  await leadsOn(page);
});
