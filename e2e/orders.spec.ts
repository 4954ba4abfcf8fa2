import type { Page } from '@playwright/test';
import { ann, device, expect, type Sandbox, signedIn, test } from './journey';
import { readCode } from './readCode';

const [pickup, delivery] = ['10019000', '10018999'];

const status = (page: Page, index: number) =>
  page.getByTestId(`my_orders_screen_item_${index}_status`);

/** A phone hears of pushes once a request of its member has named it. */
async function openOrders(page: Page, sandbox: Sandbox) {
  await signedIn(page);
  const isHeard = async () =>
    (await sandbox.requests()).some(({ headers }) => headers.token && headers['device-token']);
  await expect.poll(isHeard).toBe(true);
  await device(page, 'open', 'myOrdersScreen');
  await expect(status(page, 0)).toHaveText('Ready');
}

test('the list of orders says how far each is as soon as the merchant does', async ({
  page,
  sandbox,
}) => {
  await openOrders(page, sandbox);
  await sandbox.member(ann, { order: { orderNumber: delivery, status: 'COMPLETE' } });
  await expect(status(page, 1)).toHaveText('Completed');
  await sandbox.member(ann, { order: { orderNumber: pickup, status: 'PREPARING' } });
  await expect(status(page, 0)).toHaveText('Preparing');
  expect(await sandbox.requests('getOrdersList')).toHaveLength(1);
});

test('an order that was handed over isn’t on its way again when an older answer comes', async ({
  page,
  sandbox,
}) => {
  await openOrders(page, sandbox);
  const result = { orderNumber: delivery, orderStatus: 'SHIPPING' };
  const late = await sandbox.hold({ operation: 'getOrderDetail', answer: { result } });
  await sandbox.member(ann, { order: { orderNumber: delivery, status: 'SHIPPING' } });
  await late.asked();
  await sandbox.member(ann, { order: { orderNumber: delivery, status: 'COMPLETE' } });
  await expect(status(page, 1)).toHaveText('Completed');
  await late.comes();
  await expect(status(page, 1)).toHaveText('Completed');

  const older = { orderNumber: pickup, orderStatus: 'NEW' };
  const first = await sandbox.hold({ operation: 'getOrderDetail', answer: { result: older } });
  await sandbox.member(ann, { order: { orderNumber: pickup, status: 'NEW' } });
  await first.asked();
  await sandbox.member(ann, { order: { orderNumber: pickup, status: 'PREPARING' } });
  await expect(status(page, 0)).toHaveText('Preparing');
  await first.comes();
  await expect(status(page, 0)).toHaveText('Preparing');
});

test('an order that becomes ready shows its code, and a pressed message that of its own order', async ({
  page,
  sandbox,
}) => {
  await openOrders(page, sandbox);
  await sandbox.member(ann, { order: { orderNumber: pickup, status: 'PREPARING' } });
  await status(page, 0).click();
  await expect(page.getByText('Preparing order')).toBeVisible();
  expect(await readCode(page)).toBeUndefined();

  await sandbox.member(ann, { order: { orderNumber: pickup, status: 'READY' } });
  await expect(page.getByText('Ready for pickup')).toBeVisible();
  await expect.poll(() => readCode(page)).toBe(`ORDER${pickup}`);

  await sandbox.member(ann, { order: { orderNumber: delivery, status: 'SHIPPING' } });
  await expect
    .poll(() => page.evaluate(() => sessionStorage['simulated-device']))
    .toContain(delivery);
  await device(page, 'pressNotification');
  await expect.poll(() => readCode(page)).toBe(`ORDER${delivery}`);
  await page.goBack();
  await expect(status(page, 0)).toHaveText('Ready');
});
