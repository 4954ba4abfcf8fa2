import type { Page } from '@playwright/test';
import {
  ann,
  asGuest,
  at,
  atRest,
  device,
  enter,
  expect,
  popup,
  pressOk,
  type Sandbox,
  signInButton,
  tab,
  test,
} from './journey';

const newPassword = 'Sunny-day1';

async function askForCode(page: Page, email = ann) {
  await page.goto('/');
  await at(page, 'auth-sign-in-screen_forgot_password').click();
  await at(page, 'text_input_username').fill(email);
  await at(page, 'verify-email-button').click();
}
async function codeFor(sandbox: Sandbox, address: string) {
  await expect.poll(() => sandbox.codeFor(address)).not.toBe('');
  return sandbox.codeFor(address);
}
const places = (page: Page) => at(page, 'verify-code_input');

test('sets a new password with the code that came by e-mail, and signs in with it', async ({
  page,
  sandbox,
}) => {
  await askForCode(page);
  await places(page).waitFor();
  await page.keyboard.type('000000');
  await expect(page.getByText('Invalid verification code.')).toBeVisible();
  await expect(places(page)).toHaveValue('');
  // As a phone's message writes it.
  const code = await sandbox.codeFor(ann);
  await places(page).fill(`${code.slice(0, 3)} ${code.slice(3)}`);

  await at(page, 'reset-password_text_input_password').fill(newPassword);
  await at(page, 'btn-reset-password').click();
  await signInButton(page).waitFor();
  await enter(page, ann, newPassword);
  await signInButton(page).click();
  await expect(tab(page, 'home')).toBeVisible();
});

test('asks for the other captcha where the first one fails, and sends nothing when that is closed', async ({
  page,
  sandbox,
}) => {
  await sandbox.change({ operation: 'captchaADVANCED', times: 2, answer: { error: 'low score' } });
  await sandbox.change({ operation: 'captchaSIMPLE', times: 2, answer: { task: true } });
  await askForCode(page);
  const task = page.frameLocator('iframe').getByRole('button', { name: 'I am a person' });
  /** What has just appeared takes no press yet. */
  const close = (press: () => Promise<void>) =>
    expect(async () => {
      if (await task.isVisible()) await press();
      await expect(task).toBeHidden({ timeout: 1_000 });
    }).toPass();
  await task.waitFor();
  await close(() => page.mouse.click(20, 800));
  expect(await sandbox.requests('verifyEmailResetPassword')).toEqual([]);

  await at(page, 'verify-email-button').click();
  await task.waitFor();
  await close(() => task.click({ timeout: 5_000 }));
  await expect(places(page)).toBeVisible();
  const [request] = await sandbox.requests('verifyEmailResetPassword');
  expect(request?.variables).toMatchObject({ input: { captchaType: 'SIMPLE', email: ann } });
});

async function chooseChannel(page: Page, channel: 0 | 1) {
  await at(page, 'otp-method').click();
  await at(page, `cash_card_more_button_action_sheet_item_${channel}`).click();
}

test('says that nobody has registered with an address, and leads on to a phone’s code', async ({
  page,
}) => {
  await asGuest(page);
  await device(page, 'openAsGuest', 'forgotPasswordScreen', { email: 'nobody@example.com' });
  await at(page, 'verify-email-button').click();
  await expect(page.getByText('Invalid email.')).toBeVisible();
  await expect(places(page)).toBeHidden();
  await page.goto('/');
  await at(page, 'auth-sign-in-screen_forgot_password').click();
  await chooseChannel(page, 1);
  await at(page, 'reset-password-phone_phone_input').fill('2425559999');
  await at(page, 'verify-email-button').click();
  await expect(places(page)).toBeVisible();
});

test('opens the entry for a code that is still valid, after a lost answer too', async ({
  page,
  sandbox,
}) => {
  await sandbox.change({ operation: 'verifyEmailResetPassword', drop: 'after' });
  await askForCode(page);
  await popup(page).waitFor();
  await pressOk(page);
  await at(page, 'verify-email-button').click();
  await places(page).fill(await sandbox.codeFor(ann));
  await expect(at(page, 'btn-reset-password')).toBeVisible();
});

test('sends a forgotten e-mail address to the phone that proves to be the member’s', async ({
  page,
  sandbox,
}) => {
  const phone = '+12425551001';
  await page.goto('/');
  await at(page, 'auth-sign-in-screen_forgot_email').click();
  await at(page, 'verify-phone_phone_input').fill('2425551001');
  await at(page, 'btn-next').click();
  await at(page, 'confirm-otp-forgot_input').waitFor();
  await page.keyboard.type(await sandbox.codeFor(phone));
  await expect(
    page.getByText('A text message with email information', { exact: false }),
  ).toBeVisible();
  await expect(signInButton(page)).toBeVisible();
});

test('sends the code to the phone that is shown, and a lost answer leaves a password to sign in with', async ({
  page,
  sandbox,
}) => {
  await page.goto('/');
  await at(page, 'auth-sign-in-screen_forgot_password').press('Enter');
  await chooseChannel(page, 1);
  await at(page, 'reset-password-phone_country_picker').click();
  await page.getByText('Jamaica').click();
  await chooseChannel(page, 0);
  await chooseChannel(page, 1);
  await expect(at(page, 'reset-password-phone_dial_code')).toHaveText('+1876');
  await at(page, 'reset-password-phone_country_picker').click();
  await page.getByText('Bahamas').click();
  await at(page, 'reset-password-phone_phone_input').fill('2425551001');
  await at(page, 'verify-email-button').click();
  await places(page).fill(await codeFor(sandbox, '+12425551001'));

  await at(page, 'reset-password_text_input_password').fill(newPassword);
  await sandbox.change({ operation: 'resetPassword', drop: 'after' });
  await at(page, 'btn-reset-password').click();
  await pressOk(page);
  await expect(popup(page)).toBeHidden();
  await at(page, 'btn-reset-password').click();
  await expect(
    page.getByText('Your new password may be set already.', { exact: false }),
  ).toBeVisible();
  await pressOk(page);
  await enter(page, ann, newPassword);
  await signInButton(page).click();
  await expect(tab(page, 'home')).toBeVisible();
});

test('leaves no step of a reset to go back to', async ({ page, sandbox }) => {
  await asGuest(page);
  await device(page, 'openAsGuest', 'forgotPasswordScreen', { email: ann });
  await at(page, 'verify-email-button').click();
  await places(page).fill(await codeFor(sandbox, ann));
  await at(page, 'reset-password_text_input_password').fill(newPassword);
  const set = await sandbox.hold({ operation: 'resetPassword' });
  await at(page, 'btn-reset-password').click();
  await set.asked();
  await page.keyboard.press('Escape');
  await atRest(page);
  await expect(at(page, 'btn-reset-password')).toBeVisible();
  await set.comes();
  await signInButton(page).waitFor();
  await page.keyboard.press('Escape');
  await expect(tab(page, 'home')).toBeVisible();
  await expect(at(page, 'btn-reset-password')).toHaveCount(0);
});
