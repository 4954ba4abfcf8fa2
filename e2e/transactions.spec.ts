import type { Page } from '@playwright/test';
import { device, enterPin, expect, signedIn, simulate, test } from './journey';

const rows = (page: Page) => page.getByTestId('transaction_item');

test('a payment that could not be confirmed is found on top of the history', async ({
  page,
  sandbox,
}) => {
  await simulate(page, { camera: {} });
  await signedIn(page);
  await device(page, 'open', 'transactionHistoryScreen');
  await expect(rows(page).first()).toContainText('Purchase at Harbour Coffee');
  await page.keyboard.press('Escape');

  await device(page, 'open', 'scanQRCode');
  await device(page, 'holdCode', 'PALMGROCERS000001');
  await page.getByTestId('enter_amount_screen').click();
  await page.keyboard.type('12');
  await page.getByText('Next', { exact: true }).click();
  await page.getByText('Pay', { exact: true }).click();
  await sandbox.change({ operation: 'payWithMerchantQrCode', drop: 'after' });
  await enterPin(page);
  await page.getByText('View Transactions').click();
  await expect(rows(page).first()).toContainText('Purchase at Palm Grocers');
});

test('a long history keeps its place while one of it is read, and draws few of its rows', async ({
  page,
  sandbox,
}) => {
  await signedIn(page, 'hector@example.com');
  await device(page, 'open', 'transactionHistoryScreen');
  await expect(rows(page).first()).toBeVisible();
  await page.mouse.move(200, 500);
  await expect(async () => {
    await page.mouse.wheel(0, 1500);
    expect((await sandbox.requests('getUserTransactions2')).length).toBeGreaterThan(8);
  }).toPass({ intervals: [50] });
  expect(await rows(page).count()).toBeLessThan(40);

  const read = rows(page).filter({ visible: true }).nth(10);
  // A mouse only goes to what holds still, and rows may be taken for others until then.
  await expect(() => read.hover()).toPass();
  const text = await read.textContent();
  const before = await read.boundingBox();
  await read.click();
  await expect(page.getByTestId('transaction_transactionId')).toBeVisible();
  await page.keyboard.press('Escape');
  const again = rows(page).filter({ hasText: text! });
  await expect.poll(async () => (await again.boundingBox())?.y).toBe(before?.y);
});
