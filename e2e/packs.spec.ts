import type { Page } from '@playwright/test';
import {
  ann,
  asGuest,
  at,
  device,
  doubleTap,
  enterPin,
  expect,
  expectTrueResult,
  leaveResult,
  payWhileOffline,
  popup,
  pressOk,
  signedIn,
  signIn,
  tab,
  test,
} from './journey';

test.use({ home: ['services'] });

const id = 'order_confirmation_by_linqo_zub';
const payButton = (page: Page) => at(page, `${id}_button_payment_confirm_button`);
const total = (page: Page) => at(page, `${id}_total_value`);
const getButton = (page: Page) => at(page, 'linqo_zub_detail_get_button');

async function redeem(page: Page, points: string) {
  await at(page, `${id}_order_summary_point_redemption_select_button`).click();
  await at(page, 'point_redemption_drawer_point_input').fill(points);
  await at(page, 'point_redemption_drawer_confirm_redeem_button').click();
}

/** Leads to the figures of a pack that costs BSD 60.00. */
async function confirm(page: Page) {
  await signedIn(page);
  await device(page, 'open', 'linqoZubDetailScreen', { linqoSubZubId: 3010 });
  await getButton(page).click();
  await expect(total(page)).toHaveText('BSD 60.00');
}

test('a member finds a pack, buys it with points and a card, and has what is in it', async ({
  page,
  sandbox,
}) => {
  await signedIn(page);
  await at(page, 'moreIcon').click();
  await page.getByText('Linqo Zub').click();
  await page.getByText('Junkanoo Weekend in Nassau').click();
  await page.getByText('A Day for Two').click();
  await expect(at(page, 'linqo_zub_detail_get_packages')).toHaveText(
    '1 gift card, 2 coupons, 2 tickets',
  );
  await getButton(page).click();
  await redeem(page, '1500');
  await expect(total(page)).toHaveText('BSD 45.00');
  await doubleTap(payButton(page));
  await enterPin(page, '0000');
  await expect(page.getByText('PIN is invalid.')).toBeVisible();
  await enterPin(page, '12344');
  await expect(at(page, 'payment_amount')).toHaveText('BSD 45.00');
  expect(await expectTrueResult(page, sandbox)).toMatchObject({ from: 'card-1001-0', left: 4500 });
  const paid = await sandbox.ledger();
  expect(paid.map(({ from, left }) => [from, left])).toEqual([
    ['card-1001-0', 4500],
    ['points', 1500],
  ]);

  await leaveResult(page);
  await tab(page, 'wallet').click();
  await page.getByRole('tab', { name: 'Gift Cards' }).click();
  await expect(at(page, 'wallet_gift_card_0')).toContainText('Conch Kitchen');
  await expect(at(page, 'wallet_gift_card_0_balance')).toHaveText('BSD 30.00');
  await page.getByRole('tab', { name: 'Tickets' }).click();
  // There was one before.
  await expect(page.getByText('Junkanoo Night')).toHaveCount(3);
});

test('a pack that costs more by now is paid at the price that is shown', async ({
  page,
  sandbox,
}) => {
  await confirm(page);
  await sandbox.member(ann, { packPrice: { id: 3010, price: 75 } });
  await payButton(page).click();
  await enterPin(page);
  await page.getByText('The price has changed. Please check it again.').waitFor();
  expect(await sandbox.ledger()).toEqual([]);
  await page.getByText('OK', { exact: true }).click();
  await expect(total(page)).toHaveText('BSD 75.00');
  await payButton(page).click();
  await enterPin(page);
  await expect(at(page, 'payment_amount')).toHaveText('BSD 75.00');
  await expectTrueResult(page, sandbox);
});

test('a pack is bought by nobody without a connection, and once when it is back', async ({
  page,
  sandbox,
}) => {
  await confirm(page);
  await payWhileOffline(page, sandbox, payButton(page));
  expect(await sandbox.requests('linqoSubZubCheckout')).toEqual([]);
  const paid = await sandbox.hold({ operation: 'linqoSubZubCheckout' });
  await page.keyboard.type('1234');
  await paid.asked();
  await page.goBack();
  await paid.comes();
  await expect(at(page, 'payment_amount')).toHaveText('BSD 60.00');
  await expectTrueResult(page, sandbox);
});

test('a free pack is taken once, by a member, and not when it has got a price', async ({
  page,
  sandbox,
}) => {
  await asGuest(page);
  await device(page, 'openLink', 'ondalo://app?type=admin/linqo-sub-zub&linqoZubId=301');
  await page.getByText('A First Taste').click();
  await getButton(page).click();
  await signIn(page);
  await expect(getButton(page)).toHaveText('Get for Free');
  await doubleTap(getButton(page));
  await expect(getButton(page)).toHaveText('Added to Wallet');
  await expect(getButton(page)).toBeDisabled();

  await page.goBack();
  await device(page, 'open', 'linqoZubDetailScreen', { linqoSubZubId: 3011 });
  await getButton(page).click();
  const refusal = page.getByText('You only can get free zub one time');
  await refusal.waitFor();
  await page.getByText('OK', { exact: true }).click();
  await refusal.waitFor({ state: 'hidden' });

  await page.goBack();
  await device(page, 'open', 'linqoZubDetailScreen', { linqoSubZubId: 3021 });
  await expect(getButton(page)).toHaveText('Get for Free');
  await sandbox.member(ann, { packPrice: { id: 3021, price: 5 } });
  await getButton(page).click();
  await page.getByText('The price has changed. Please check it again.').waitFor();
  await page.getByText('OK', { exact: true }).click();
  await expect(at(page, 'linqo_zub_detail_total_price')).toHaveText('BSD 5.00');
  await expect(getButton(page)).toHaveText('Buy Now');
  expect(await sandbox.requests('linqoSubZubCheckout')).toHaveLength(2);
  expect(await sandbox.ledger()).toEqual([]);
});

test('a free pack whose answer is lost is looked for in the wallet', async ({ page, sandbox }) => {
  await signedIn(page);
  await device(page, 'open', 'linqoZubDetailScreen', { linqoSubZubId: 3011 });
  await sandbox.change({ operation: 'linqoSubZubCheckout', drop: 'after' });
  await getButton(page).click();
  await expect(popup(page)).toContainText('We could not confirm this pack');
  await pressOk(page);
  await expect(page.getByRole('tab', { name: 'Coupons' })).toBeVisible();
});
