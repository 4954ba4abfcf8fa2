import type { Page } from '@playwright/test';
import { testOfLoss } from './breakingLine';
import {
  ann,
  asGuest,
  at,
  atRest,
  device,
  expect,
  popup,
  pressOk,
  type Sandbox,
  tab,
  test,
} from './journey';

const email = 'nora@example.com';
const phone = '+12425550188';

async function askToJoin(page: Page, address = email) {
  await at(page, 'auth-sign-in-screen_sign-up').click();
  await at(page, 'text_input_username').fill(address);
  await at(page, 'registration_phone_phone_input').fill('2425550188');
  await at(page, 'btn-next').click();
}

/** From the sign-in screen to the last step. */
async function join(page: Page, sandbox: Sandbox) {
  await page.goto('/');
  await askToJoin(page);
  const places = at(page, 'confirm-otp_input').last();
  await places.fill(await codeFor(page, sandbox, email));
  await page.getByText('+1 2425550188').waitFor();
  await places.fill(await codeFor(page, sandbox, phone));
  await at(page, 'set_your_password_text_input_password').fill('Sunny-day1');
  await at(page, 'btn-set-password').click();
  await choosePin(page);
}

async function choosePin(page: Page, pin = '4321') {
  await at(page, 'set-pin-screen-keyboard-numeric_1').waitFor();
  await page.keyboard.type(pin);
  await at(page, 'confirm-pin-screen-keyboard-numeric_1').waitFor();
  await page.keyboard.type('1111');
  await page.getByText('The verify wallet PIN does not match.').waitFor();
  await page.keyboard.type(pin);
  await at(page, 'btn-finish').waitFor();
}

async function codeFor(page: Page, sandbox: Sandbox, address: string) {
  await expect.poll(() => sandbox.codeFor(address)).not.toBe('');
  return sandbox.codeFor(address);
}

async function readPopup(page: Page) {
  await popup(page).waitFor();
  await pressOk(page);
  await expect(popup(page)).toBeHidden();
}

async function finish(page: Page) {
  await at(page, 'complete-basic-info-input-first-name').fill('Nora');
  await at(page, 'complete-basic-info-input-last-name').fill('Smith');
  await at(page, 'complete-basic-info-gender-gender-item-FEMALE-label').click();
  await at(page, 'complete-basic-info-dob').click();
  await page.getByRole('button', { name: 'Done' }).click();
  await page.getByText('Select your island').click();
  await at(page, 'complete-basic-info-islands-drawer').getByText('Exuma').click();
  await at(page, 'btn-finish').click();
}

test('somebody new joins and is signed in at the end', async ({ page, sandbox }) => {
  await join(page, sandbox);
  await at(page, 'btn-finish').click();
  await expect(page.getByText('First Name is required.')).toBeVisible();
  await finish(page);
  await expect(tab(page, 'home')).toBeAttached();
  const [request] = await sandbox.requests('registerUser');
  expect(request?.variables).toMatchObject({
    input: {
      email,
      phoneNumber: phone,
      walletPin: '4321',
      island: 'Exuma',
      birthDay: '2000-01-01',
    },
  });
});

test('a lost answer to the last step leaves a member, who is signed in by the next try', async ({
  page,
  sandbox,
}) => {
  await join(page, sandbox);
  await sandbox.change({ operation: 'registerUser', drop: 'after' });
  await finish(page);
  await readPopup(page);
  // Also by way of the steps before.
  await page.keyboard.press('Escape');
  await at(page, 'set-pin-screen-keyboard-numeric_1').waitFor();
  await page.keyboard.press('Escape');
  await at(page, 'set_your_password_text_input_password').fill('Other-day2');
  await at(page, 'btn-set-password').click();
  await choosePin(page, '8765');
  await sandbox.change({ operation: 'loginV2', drop: 'after' });
  await finish(page);
  await readPopup(page);
  const found = await sandbox.hold({ operation: 'loginV2' });
  await at(page, 'btn-finish').click();
  await found.asked();
  await page.keyboard.press('Escape');
  await atRest(page);
  await expect(at(page, 'btn-finish')).toBeVisible();
  await found.comes();
  await expect(
    page.getByText('with the password and the wallet PIN that you chose first'),
  ).toBeVisible();
  await expect(tab(page, 'home')).toBeAttached();
  expect(await sandbox.requests('registerUser')).toHaveLength(1);
});

testOfLoss(
  'a last step whose answer is lost with the connection is not sent again by the browser',
  async ({ page, sandbox, line }) => {
    await join(page, sandbox);
    line.loseNext('registerUser');
    await finish(page);
    // The second time, the server would call the proofs of the address and the phone used.
    await readPopup(page);
    await at(page, 'btn-finish').click();
    await expect(tab(page, 'home')).toBeAttached();
    expect(await sandbox.requests('registerUser')).toHaveLength(1);
  },
);

test('somebody who goes back from a slow answer has a code sent to another address', async ({
  page,
  sandbox,
}) => {
  await page.goto('/');
  const first = await sandbox.hold({ operation: 'deliverOtp' });
  await askToJoin(page, 'norra@example.com');
  await first.asked();
  await page.keyboard.press('Escape');
  await askToJoin(page);
  const told = at(page, 'confirm-otp_sub_title');
  await expect(told).toContainText(email);
  await first.comes();
  await expect(told).toContainText(email);
});

test('whoever has gone on with the right code hears nothing more of another one', async ({
  page,
  sandbox,
}) => {
  await sandbox.change({ operation: 'deliverOtp', answer: { result: { remainingTime: 0 } } });
  await sandbox.change({ operation: 'verifyOtp', answer: { result: { nonce: 'right' } } });
  const answer = { statusCode: 'too_many', message: 'Too many codes for one day.' };
  const other = await sandbox.hold({ operation: 'reDeliverOtp', answer });
  await page.goto('/');
  await askToJoin(page);
  const resend = at(page, 'verification_code_resend_button');
  await resend.click();
  await other.asked();
  // Who is impatient keeps the keyboard, too.
  await resend.click();
  await expect(at(page, 'confirm-otp_input')).toBeFocused();
  await page.keyboard.type('123456');
  await page.getByText('+1 2425550188').waitFor();
  await other.comes();
  await expect(popup(page)).toBeHidden();
  expect(await sandbox.requests('reDeliverOtp')).toHaveLength(1);
});

test('somebody joins by e-mail alone, and finds the proved address again on the way', async ({
  page,
  sandbox,
}) => {
  await asGuest(page);
  await device(page, 'openAsGuest', 'welcomeBackScreen', { username: ann });
  await at(page, 'button_login_with_another_account').click();
  await at(page, 'text_input_username').fill(email);
  await at(page, 'button_next_get_started').click();
  await page.getByText('Register', { exact: true }).click();
  await at(page, 'enter-otp_input').fill('0000');
  await expect(page.getByText('OTP is invalid.')).toBeVisible();
  await at(page, 'enter-otp_input').fill(await codeFor(page, sandbox, email));

  await at(page, 'set_your_password_text_input_password').waitFor();
  await page.getByRole('button', { name: 'Back' }).last().click();
  await at(page, 'button_next_get_started').click();
  await at(page, 'set_your_password_text_input_password').fill('Sunny-day1');
  await at(page, 'btn-set-password').click();
  await at(page, 'confirm_password_input').fill('Sunny-day1');
  await at(page, 'btn-confirm-password').click();
  await choosePin(page);
  await finish(page);
  // A guest has had the tabs all along.
  await expect(at(page, 'btn-finish')).toHaveCount(0);
  expect(await sandbox.requests('sendOtpToEmail')).toHaveLength(1);
  const [request] = await sandbox.requests('registerUser');
  expect(request?.variables).toMatchObject({ input: { email, walletPin: '4321' } });
});

test('a right code that is confirmed late proves no other address', async ({ page, sandbox }) => {
  async function prove(address: string) {
    await at(page, 'text_input_username').fill(address);
    await at(page, 'button_next_get_started').click();
    await page.getByText('Register', { exact: true }).click();
    await at(page, 'enter-otp_input').waitFor();
  }
  await asGuest(page);
  await device(page, 'openAsGuest', 'welcomeBackScreen', { username: ann });
  await at(page, 'button_login_with_another_account').click();
  await prove(email);
  const confirmed = await sandbox.hold({ operation: 'verifyEmailByOtp' });
  await at(page, 'enter-otp_input').fill(await codeFor(page, sandbox, email));
  await confirmed.asked();
  await page.getByRole('button', { name: 'Back' }).last().click();
  await prove('somebody.else@example.com');
  await confirmed.comes();
  await expect(at(page, 'set_your_password_text_input_password')).toBeHidden();
  await expect(at(page, 'enter-otp_input')).toBeVisible();
});
