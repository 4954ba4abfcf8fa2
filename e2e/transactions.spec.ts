import type { Locator, Page } from '@playwright/test';
import { device, enterPin, expect, signedIn, test } from './journey';

test.use({ home: ['services'] });

const rows = (page: Page) => page.getByTestId('transaction_item');

test('a payment that could not be confirmed is found on top of its card’s history', async ({
  page,
  sandbox,
}) => {
  const operation = 'conductPhoneTopupMinuteTransfer';
  const press = (text: string | RegExp) => page.getByText(text).last().click();
  async function topUp() {
    await press(/^Top Up$/);
    await press(/^Me$/);
    await press('BSD 20.00');
    await press(/^Next$/);
    await press('Sand Dollar Card');
    await press(/^Pay$/);
    await enterPin(page);
  }
  const isFound = () =>
    expect(rows(page).filter({ visible: true }).first()).toContainText('Top-up phone');

  await signedIn(page);
  await device(page, 'open', 'transactionHistoryScreen');
  await expect(rows(page).first()).toContainText('Purchase at Harbour Coffee');
  // In line with what stands below.
  const startOf = async (part: Locator) => (await part.boundingBox())?.x;
  const month = await startOf(page.getByText(/^[A-Z][a-z]+ \d{4}$/).first());
  await expect.poll(() => startOf(page.getByTestId('card_chip').first())).toBe(month);
  await page.keyboard.press('Escape');
  await sandbox.change({ operation, drop: 'after' });
  await topUp();
  await press('View Transactions');
  await isFound();

  // The same after a new start.
  await page.reload();
  const paid = await sandbox.hold({ operation });
  await topUp();
  await paid.asked();
  await page.reload();
  await press('View Transactions');
  await isFound();
  await paid.comes();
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
