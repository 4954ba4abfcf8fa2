import type { Page } from '@playwright/test';
import { testOfLoss } from './breakingLine';
import {
  ann,
  at,
  atRest,
  device,
  doubleTap,
  enter,
  enterPin,
  expect,
  expectTrueResult,
  payWhileOffline,
  type Sandbox,
  signedIn,
  signInButton,
  signOut,
  simulate,
  stopClock,
  test,
} from './journey';

const payButton = (page: Page) => at(page, 'transfer_confirmation_button_payment_confirm_button');
const total = (page: Page) => at(page, 'transfer_confirmation_total');
const result = (page: Page) => at(page, 'payment_amount');

const cashCard = { tokenValue: 'card-1001-0', accountType: 'VP' };
const sandDollars = { tokenValue: 'card-1001-1', accountType: 'SD' };
const sends = 'sendMoneyToFriendWithToken';

async function pick(page: Page, name: string) {
  await at(page, 'transfer_recipient_button').click();
  await page.getByRole('searchbox').fill(` ${name.slice(0, 4)} `);
  await page.keyboard.press('Enter');
  await page.getByRole('button', { name }).click();
}

/** Leads a member to the figures of a transfer of 40.00 to Hector. */
async function confirm(page: Page) {
  await signedIn(page);
  await device(page, 'open', 'transferFormScreen', { sourceCard: cashCard });
  await pick(page, 'Hector Ferguson');
  await at(page, 'enter_amount_transfer_money_input_text_input_amount').fill('40');
  await at(page, 'enter_amount_transfer_next_button').click();
  await expect(total(page)).toHaveText('BSD 40.50');
}

const sent = async (sandbox: Sandbox) => (await sandbox.ledger()).map(({ to, left }) => [to, left]);

test('a member sends money to the person who was picked, once', async ({ page, sandbox }) => {
  await confirm(page);
  await doubleTap(payButton(page));
  await enterPin(page, '12344');
  await expect(result(page)).toHaveText('BSD 40.00');
  await expect(at(page, 'payment_status_receiver_phone_number')).toHaveText('Hector Ferguson');
  expect(await expectTrueResult(page, sandbox)).toMatchObject({ to: 'card-1002-0' });
});

testOfLoss(
  'a payment whose answer is lost with the connection is not sent again by the browser',
  async ({ page, sandbox, line }) => {
    await confirm(page);
    await payButton(page).click();
    // From then on the connection has served a payment.
    await enterPin(page, '9999');
    await expect(page.getByText('PIN is invalid.')).toBeVisible();
    line.loseNext(sends);
    await enterPin(page);
    await expect(page.getByText(/not confirmed/i).first()).toBeVisible();
    expect(await sent(sandbox)).toEqual([['card-1002-0', 4050]]);
  },
);

test('a Sand Dollar card scans from the search, and pays the address of the code', async ({
  page,
  sandbox,
}) => {
  await simulate(page, { camera: {} });
  await signedIn(page);
  await device(page, 'open', 'transferFormScreen', { sourceCard: sandDollars });
  await at(page, 'enter_amount_transfer_money_input_text_input_amount').fill('15');
  await at(page, 'transfer_recipient_button').click();
  await page.getByRole('button', { name: 'Scan a QR code' }).click();
  await device(page, 'holdCode', 'islandtaxi01');
  await expect(at(page, 'transfer_address')).toHaveValue('ISLANDTAXI01');
  await at(page, 'enter_amount_transfer_next_button').click();
  await expect(total(page)).toHaveText('BSD 15.25');
  await payButton(page).click();
  await enterPin(page);
  await expect(result(page)).toHaveText('BSD 15.00');
  await expect(page.locator('img[src*="sd-external-avatar"]:visible')).toBeVisible();
  const { from, to } = await expectTrueResult(page, sandbox);
  expect([from, to]).toEqual([sandDollars.tokenValue, 'ISLANDTAXI01']);
});

test('a transfer whose answer is lost is unconfirmed, not failed', async ({ page, sandbox }) => {
  await confirm(page);
  await sandbox.change({ operation: sends, drop: 'after' });
  await payButton(page).click();
  await enterPin(page);
  await expect(page.getByText('We could not confirm this payment.')).toBeVisible();
  expect(await sent(sandbox)).toEqual([['card-1002-0', 4050]]);
});

test('without a connection nothing is sent, and the transfer goes on when it is back', async ({
  page,
  sandbox,
}) => {
  await confirm(page);
  await payWhileOffline(page, sandbox, payButton(page));
  await page.keyboard.type('1234');
  await expect(result(page)).toHaveText('BSD 40.00');
  await expectTrueResult(page, sandbox);
});

test('the fee is that of the card that is marked, however late another one comes', async ({
  page,
  sandbox,
}) => {
  await confirm(page);
  const fee = await sandbox.hold({ operation: 'getBillPayLegacyFee' });
  await page.getByText('Sand Dollar Card').click();
  await expect(payButton(page)).toBeDisabled();
  await page.getByText('Cash Card').click();
  await expect(total(page)).toHaveText('BSD 40.50');
  await fee.comes();
  await expect(total(page)).toHaveText('BSD 40.50');
});

test('another member finds nothing of a transfer that the session’s end has stopped', async ({
  page,
  sandbox,
}) => {
  await confirm(page);
  const fee = await sandbox.hold({ operation: 'getBillPayLegacyFee' });
  await payButton(page).click();
  await fee.asked();
  await fee.comes();
  await sandbox.member(ann, { endSessions: true });
  await enterPin(page);
  await enter(page, 'ben@example.com');
  await signInButton(page).click();
  await expect(at(page, 'bottom_tab_home')).toBeVisible();
  await expect(total(page)).toBeHidden();
  expect(await sent(sandbox)).toEqual([]);
});

test('what one member shows, another one scans and pays', async ({ page, sandbox }) => {
  await simulate(page, { camera: {} });
  await signedIn(page, 'ben@example.com');
  const cardInfo = { tokenValue: 'card-1003-1', accountType: 'SD' };
  await device(page, 'open', 'receiveScreen', { cardInfo });
  await at(page, 'receive_amount_text_input_amount').fill('12.50');
  const address = await at(page, 'receive_address').textContent();
  expect(address).toBe('ben.knowles@sanddollar.example?amount=12.5');

  await device(page, 'open', 'HomeTab');
  await signOut(page);
  await signedIn(page);
  await device(page, 'open', 'scanQRCode', {
    sourceCard: sandDollars,
    onlyTransferToExternal: true,
  });
  await device(page, 'holdCode', `zudo:qr/${address}`);
  await at(page, 'enter_amount_transfer_next_button').click();
  await payButton(page).click();
  await enterPin(page);
  await expect(result(page)).toHaveText('BSD 12.50');
  expect(await expectTrueResult(page, sandbox)).toMatchObject({ to: cardInfo.tokenValue });
});

test.describe('on a small phone', () => {
  test.use({ viewport: { width: 360, height: 640 } });

  test('no keyboard comes up over the code that somebody is to scan', async ({ page }) => {
    await simulate(page, { keyboardHeight: 260 });
    await signedIn(page);
    await stopClock(page);
    await device(page, 'open', 'receiveScreen', { cardInfo: sandDollars });
    const amount = at(page, 'receive_amount_text_input_amount');
    await amount.waitFor();
    // A field that takes the focus by itself waits until its screen has come.
    await page.clock.runFor(2_000);
    await atRest(page);
    await expect(amount).not.toBeFocused();
  });
});
