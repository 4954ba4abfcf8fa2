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
  offline,
  payWhileOffline,
  type Sandbox,
  signedIn,
  signIn,
  signOut,
  simulate,
  tab,
  test,
} from './journey';
import { readCode } from './readCode';

test.use({ home: ['services', 'featured-contents'] });

const payButton = (page: Page) => at(page, 'payment_confirmation_button_payment_confirm_button');
const total = (page: Page) => at(page, 'payment_confirmation_total_value');
const result = (page: Page) => at(page, 'payment_amount');

const ofAnyAmount = { idGiftPlim: 20011, nameGiftCard: 'Harbour Coffee Gift Card' };
const reduced = { idGiftPlim: 20010, nameGiftCard: 'Harbour Coffee Gift Card' };

async function chooseBen(page: Page) {
  await at(page, 'gift_card_recipient_button').click();
  await page.getByRole('searchbox').fill('ben');
  await page.keyboard.press('Enter');
  await page.getByRole('button', { name: 'Ben Knowles' }).click();
}

/** Leads Ann to the figures of a gift card for Ben. */
async function confirm(page: Page, giftCard: object = reduced) {
  await signedIn(page);
  await device(page, 'open', 'giftCardInfoScreen', { giftCard });
  await chooseBen(page);
  await page.getByText('Buy Now', { exact: true }).click();
}

async function openHeld(page: Page, index: number) {
  await tab(page, 'wallet').click();
  await page.getByRole('tab', { name: 'Gift Cards' }).click();
  await at(page, `wallet_gift_card_${index}`).click();
  await expect(page.getByText('Gift Card Details')).toBeVisible();
}

const bought = async (sandbox: Sandbox) => (await sandbox.ledger()).map(({ left }) => left);

test('a member buys a gift card for a friend, who finds it in the wallet', async ({
  page,
  sandbox,
}) => {
  await signedIn(page);
  await device(page, 'open', 'giftCardInfoScreen', { giftCard: ofAnyAmount });
  await page.getByText('Buy Now', { exact: true }).click();
  await expect(page.getByText('Please select Recipient.')).toBeVisible();
  await at(page, 'gift_card_amount_text_input_amount').fill('9.99');
  await expect(page.getByText('The amount must be between 10.00 and 500.00')).toBeVisible();
  await at(page, 'gift_card_amount_text_input_amount').fill('40.00');
  await chooseBen(page);
  await page.getByText('Buy Now', { exact: true }).click();
  await expect(total(page)).toHaveText('BSD 40.00');
  await doubleTap(payButton(page));
  await enterPin(page, '0000');
  await expect(page.getByText('PIN is invalid.')).toBeVisible();
  await enterPin(page, '12344');
  await expect(result(page)).toHaveText('BSD 40.00');
  expect(await expectTrueResult(page, sandbox)).toMatchObject({ to: 'Harbour Coffee' });

  await leaveResult(page);
  await signOut(page);
  await signedIn(page, 'ben@example.com');
  await openHeld(page, 0);
  await expect(page.getByText('BSD 40.00').last()).toBeVisible();
});

test('a gift card pays at a till, and its history tells of it', async ({ page, sandbox }) => {
  await signedIn(page);
  await openHeld(page, 0);
  expect(page.url()).not.toMatch(/GC-|4711/);
  let code: string | undefined;
  await expect.poll(async () => (code = await readCode(page))).toBeTruthy();
  await at(page, 'gift_card_eye').click();
  await expect(at(page, 'gift_card_code_text')).toHaveText(code!);
  await sandbox.member(ann, { redeemAtTill: { code: code!, amount: 12.5 } });
  await expect(result(page)).toHaveText('BSD 12.50');

  await leaveResult(page);
  await tab(page, 'wallet').click();
  await page.getByRole('tab', { name: 'Gift Cards' }).click();
  await expect(at(page, 'wallet_gift_card_0_balance')).toHaveText('BSD 12.50');
  await at(page, 'wallet_redemption_history').click();
  await expect(at(page, 'RedemptionHistoryScreen_redemptionItem').first()).toContainText(
    '-BSD 12.50',
  );
});

test('a till reads the code of every gift card off a small, coarse screen', async ({
  browser,
  baseURL,
}) => {
  const page = await browser.newPage({ baseURL, viewport: { width: 375, height: 667 } });
  await signedIn(page);
  for (const [index, code] of [
    'GC-100100-4711',
    'GC-100101-4711',
    'GC-100102-4711',
    '4711001001038',
    'GC-100104-4711',
  ].entries()) {
    await openHeld(page, index);
    await expect.poll(() => readCode(page), { message: code }).toBe(code);
    await page.goBack();
  }
});

test('a gift card that costs more by now is paid at the price that is shown', async ({
  page,
  sandbox,
}) => {
  await confirm(page);
  await expect(total(page)).toHaveText('BSD 22.50');
  await sandbox.change({
    operation: 'buyGiftCardByMoney',
    answer: { statusCode: 'price_changed', message: 'The price has changed.' },
  });
  await sandbox.change({
    operation: 'getGiftCardById',
    answer: {
      result: { idGiftItem: 20010, fkUser: 2001, minValue: 25, maxValue: 25, discount: 0 },
    },
    times: 'every',
  });
  await payButton(page).click();
  await enterPin(page);
  await expect(page.getByText('Payment Failed')).toBeVisible();
  await page.getByText('OK', { exact: true }).click();
  await expect(total(page)).toHaveText('BSD 25.00');
});

test('nothing is bought without a connection, and once when it is back', async ({
  page,
  sandbox,
}) => {
  await confirm(page);
  await expect(total(page)).toHaveText('BSD 22.50');
  await payWhileOffline(page, sandbox, payButton(page));
  const paid = await sandbox.hold({ operation: 'buyGiftCardByMoney' });
  await page.keyboard.type('1234');
  await paid.asked();
  await page.goBack();
  await paid.comes();
  await expect(result(page)).toHaveText('BSD 22.50');
  expect(await bought(sandbox)).toEqual([2250]);
});

test('a held gift card shows its code without a connection, and to nobody who comes by its address', async ({
  page,
}) => {
  await signedIn(page);
  await device(page, 'open', 'giftCardDetailScreen');
  await expect(page.getByRole('tab', { name: 'Gift Cards' })).toBeVisible();
  await tab(page, 'wallet').click();
  await page.getByRole('tab', { name: 'Gift Cards' }).click();
  await expect(at(page, 'wallet_gift_card_0')).toBeVisible();
  await simulate(page, { network: offline });
  await at(page, 'wallet_gift_card_0').click();
  await expect.poll(() => readCode(page)).toBe('GC-100100-4711');
});

test('a guest who picks one of a merchant’s gift cards finds them again after signing in', async ({
  page,
}) => {
  await asGuest(page);
  await page.getByText('Gift Cards', { exact: true }).first().click();
  const anyAmount = page.getByText('BSD 10.00 - BSD 500.00');
  await anyAmount.click();
  await signIn(page);
  await anyAmount.click();
  await expect(page.getByText('Min amount is 10.00 and Max amount is 500.00')).toBeVisible();
});
