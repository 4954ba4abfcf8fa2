import type { Page } from '@playwright/test';
import { at, device, doubleTap, expect, offline, popup, signedIn, simulate, test } from './journey';

const limit = (page: Page, span: 'daily' | 'weekly' | 'spending') =>
  at(page, `nfc_device_detail_${span}Limit_text_input_amount`);
const wristband = (page: Page, owner: string) =>
  at(page, 'nfc_device_item').filter({ hasText: owner });
const isOn = (page: Page) => page.getByRole('switch', { name: 'Used for Payment Card' });

async function openWristband(page: Page) {
  await at(page, 'home_icon_nfc_device').click();
  await wristband(page, 'Ann Rolle').click();
  await expect(limit(page, 'daily')).toHaveValue('100.00');
}

/** What the last request for a change sent. */
const lastSent = async (sandbox: { requests(operation: string): Promise<unknown[]> }) => {
  const [request] = (await sandbox.requests('setDetailWristBand')).slice(-1);
  return (request as { variables: { input: { wristBandUpdateRequestDto: object } } }).variables
    .input.wristBandUpdateRequestDto;
};

test('of limits and the switch, the last thing set holds, however slow the answers are', async ({
  page,
  sandbox,
}) => {
  await signedIn(page);
  await openWristband(page);
  const first = await sandbox.hold({ operation: 'setDetailWristBand' });
  await limit(page, 'daily').fill('50.00');
  await limit(page, 'weekly').fill('200.00');
  await first.asked();
  expect(await lastSent(sandbox)).toEqual({
    daily_limit: 50,
    weekly_limit: null,
    spending_limit: 500,
    status: 'ACTIVE',
  });
  await doubleTap(isOn(page));
  await isOn(page).click();
  await expect(isOn(page)).not.toBeChecked();
  await first.comes();
  const all = { daily_limit: 50, weekly_limit: 200, spending_limit: 500, status: 'INACTIVE' };
  await expect.poll(() => lastSent(sandbox)).toEqual(all);

  // Whoever goes back has left the field, too.
  await limit(page, 'spending').focus();
  await at(page, 'nfc_device_detail_spendingLimit_text_input_icon').click();
  await device(page, 'open', 'nfcAllDeviceListScreen', { accountId: '' });
  await expect.poll(() => lastSent(sandbox)).toEqual({ ...all, spending_limit: null });
  await wristband(page, 'Ann Rolle').click();
  await expect(limit(page, 'daily')).toHaveValue('50.00');
  await expect(limit(page, 'weekly')).toHaveValue('200.00');
  await expect(limit(page, 'spending')).toHaveValue('');
  await expect(isOn(page)).not.toBeChecked();
});

test('a change whose answer is lost shows as what became of it', async ({ page, sandbox }) => {
  await signedIn(page);
  await openWristband(page);
  const failed = page.getByText('Change was unsuccessful');

  await sandbox.change({ operation: 'setDetailWristBand', drop: 'after' });
  await limit(page, 'daily').fill('50.00');
  await limit(page, 'daily').blur();
  await expect.poll(async () => (await sandbox.requests('getDetailWristBand')).length).toBe(3);
  await expect(limit(page, 'daily')).toHaveValue('50.00');
  await expect(failed).toBeHidden();

  await sandbox.change({ operation: 'setDetailWristBand', drop: 'before', times: 'every' });
  await limit(page, 'daily').fill('70.00');
  await limit(page, 'daily').blur();
  await expect(failed).toBeVisible();
  await expect(limit(page, 'daily')).toHaveValue('50.00');
});

test('a wristband is unlinked once, and goes from the list', async ({ page, sandbox }) => {
  await signedIn(page);
  await openWristband(page);
  const answer = await sandbox.hold({ operation: 'unlink' });
  await page.getByText('Unlink Device').click();
  await doubleTap(page.getByText('Yes'));
  await answer.comes();
  await expect(page.getByText('Device unlinked successfully!')).toBeVisible();
  await expect(wristband(page, 'Ben Rolle')).toBeVisible();
  await expect(wristband(page, 'Ann Rolle')).toBeHidden();
  expect(await sandbox.requests('unlink')).toHaveLength(1);
});

test('nothing can be set of a wristband that never came', async ({ page, sandbox }) => {
  await signedIn(page);
  await at(page, 'home_icon_nfc_device').click();
  await sandbox.change({ operation: 'getDetailWristBand', answer: { result: null } });
  await wristband(page, 'Ann Rolle').click();
  const again = page.getByText('Try Again', { exact: true });
  await expect(again).toBeVisible();
  await expect(isOn(page)).toBeHidden();
  await expect(page.getByText('Unlink Device')).toBeHidden();
  await again.click();
  await expect(isOn(page)).toBeChecked();

  // What is known stays without a connection, and what is set then waits for it.
  await simulate(page, { network: offline });
  await isOn(page).click();
  await expect(popup(page)).toBeVisible();
  await device(page, 'setConnected', true);
  await expect(popup(page)).toBeHidden();
  await at(page, 'nfc_device_detail_back_icon').click();
  await wristband(page, 'Ann Rolle').click();
  await expect(isOn(page)).not.toBeChecked();
});
