import type { Page } from '@playwright/test';
import {
  ann,
  atRest,
  device,
  enterPin,
  expect,
  expectTrueResult,
  leaveResult,
  signedIn,
  test,
} from './journey';
import { codeOnScreen } from './readCode';

async function showCode(page: Page) {
  await signedIn(page);
  await device(page, 'handOver', 'paymentQRCode', { pin: '1234' });
  await device(page, 'open', 'paymentQRCode');
  return codeOnScreen(page);
}

test('a cashier scans the code off the screen, and the member sees that it is paid', async ({
  page,
  sandbox,
}) => {
  const code = await showCode(page);
  await expect(page.getByText(/^Expired in 01:\d\d$/)).toBeVisible();
  await page.getByTestId('payment_qr_code_button').click();
  await page.getByTestId('payment_qr_code_close_icon').waitFor();
  const paidAt = Date.now();
  await sandbox.member(ann, { payAtTill: { amount: 12.5, code } });

  await expect(page.getByText('Successful Payment')).toBeVisible();
  expect(await expectTrueResult(page, sandbox)).toMatchObject({ to: 'Harbour Coffee', left: 1250 });
  await expect(page.getByTestId('payment_status_address_store')).toHaveText('Harbour Coffee');
  await expect(page.getByTestId('payment_qr_code_close_icon')).toBeHidden();
  const isFresh = async () =>
    (await sandbox.requests('getWalletCards')).some(({ at }) => at > paidAt);
  await expect.poll(isFresh).toBe(true);
  await leaveResult(page);
});

test('who looks elsewhere while a cashier scans the code comes back to what was paid, and to nothing older', async ({
  page,
  sandbox,
}) => {
  const code = await showCode(page);
  const data = { pushType: '29', moneySpent: '3.00', senderName: 'Island Pharmacy' };
  await device(page, 'simulate', { notification: { data, at: Date.now() - 60_000 } });
  await device(page, 'setAppState', 'background');
  await device(page, 'setAppState', 'active');
  await atRest(page);
  await expect(page.getByText(/^Expired in/)).toBeVisible();

  await device(page, 'setAppState', 'background');
  await sandbox.member(ann, { payAtTill: { amount: 12.5, code } });
  const isTold = () => page.evaluate(() => sessionStorage['simulated-device']);
  await expect.poll(isTold).toContain('Harbour Coffee');
  await device(page, 'setAppState', 'active');
  await expect(page.getByText('Successful Payment')).toBeVisible();
  await expectTrueResult(page, sandbox);
});

test('a code that has died, or another card, asks for the PIN; a wrong one changes nothing', async ({
  page,
  sandbox,
}) => {
  await page.clock.install();
  const first = await showCode(page);
  await page.clock.fastForward(121_000);
  await page.getByText('Expired', { exact: true }).click();
  await enterPin(page, '0000');
  await expect(page.getByText('PIN is invalid.')).toBeVisible();
  await enterPin(page, '1234');
  const second = await codeOnScreen(page, first);

  const card = (index: number) => page.getByTestId(`payment_card_item_${index}`);
  await card(2).click();
  await page.getByTestId('pin_drawer').waitFor();
  await expect(card(0)).toHaveAttribute('aria-checked', 'true');
  await enterPin(page, '1234');
  await expect(card(2)).toHaveAttribute('aria-checked', 'true');
  const code = await codeOnScreen(page, second);
  await sandbox.member(ann, { payAtTill: { amount: 100, code } });
  expect(await expectTrueResult(page, sandbox)).toMatchObject({ from: 'card-1001-2', fee: 330 });
});
