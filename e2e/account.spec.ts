import type { Page } from '@playwright/test';
import { decompressFromUTF16 } from 'lz-string';
import {
  at,
  device,
  doubleTap,
  enter,
  expect,
  offline,
  online,
  popup,
  pressOk,
  type Sandbox,
  signedIn,
  signInButton,
  signOut,
  simulate,
  tab,
  test,
} from './journey';
import { testOfLoss } from './breakingLine';

const face = { sensor: { available: true, biometryType: 'FaceID' }, prompt: 'success' };
const newPassword = 'Sunny-day1';

async function openFromMore(page: Page, key: string) {
  await tab(page, 'more').click();
  await at(page, `more-screen_${key}`).click();
}

async function typeCode(page: Page, sandbox: Sandbox, kind: 'Email' | 'Phone', address: string) {
  await expect.poll(() => sandbox.codeFor(address)).not.toBe('');
  await at(page, `Verify${kind}OTPScreen_input`)
    .last()
    .fill(await sandbox.codeFor(address));
}

/** From the security screen, and back to it. */
async function changePin(page: Page, from: string, to: string) {
  await at(page, 'update-wallet-pin').click();
  for (const [step, pin] of [
    ['current', from],
    ['set', to],
    ['confirm', to],
  ] as const) {
    await at(page, `security_${step}_pin_keypad_1`).waitFor();
    await page.keyboard.type(pin);
  }
}

async function changePassword(page: Page) {
  await at(page, 'change-password').click();
  await page.getByPlaceholder('Enter current password').fill('Passw0rd!');
  await page.getByPlaceholder('Enter new password').fill(newPassword);
  await at(page, 'changePasswordButton').first().click();
}

/** All that the browser has stored. The application packs its own record. */
async function kept(page: Page) {
  const [own, ...others] = await page.evaluate(
    async () =>
      [
        { ...localStorage, ...sessionStorage } as Record<string, string>,
        [document.cookie, await caches.keys(), await indexedDB.databases()],
      ] as const,
  );
  const record = JSON.parse(JSON.parse(own['app:root'] ?? '')) as object;
  const slices = Object.values(record).map((slice) => decompressFromUTF16(String(slice)));
  return JSON.stringify([own, others, slices]);
}
const anyTraceOfAnn = /ann@|Rolle|1001|SSO/i;

const lastUpdate = async (sandbox: Sandbox) =>
  (await sandbox.requests('updateUserProfile')).at(-1)?.variables as { input: object };

test('a member changes everything, and signs in again with what is new', async ({
  page,
  sandbox,
}) => {
  await simulate(page, { biometrics: face });
  await signedIn(page, 'ben@example.com');
  await openFromMore(page, 'security');
  await changePin(page, '1234', '4321');
  await changePassword(page);
  await expect(page.getByText('The password has been changed successfully')).toBeVisible();
  await page.goBack();

  await openFromMore(page, 'profileDetail');
  const email = 'benny@example.com';
  await at(page, 'profile_firstName').last().fill('Benny');
  await at(page, 'profile_email').last().fill(email);
  await at(page, 'profile_phone_phone_input').last().fill('2425559999');
  await doubleTap(at(page, 'profile_update').first());
  await typeCode(page, sandbox, 'Email', email);
  await typeCode(page, sandbox, 'Phone', '+12425559999');
  await expect(at(page, 'more-screen_name')).toHaveText('Benny Knowles');
  expect(await sandbox.requests('updateUserProfile')).toHaveLength(1);

  await openFromMore(page, 'security');
  await at(page, 'biometrics_toggle').click();
  await expect(at(page, 'biometrics_toggle')).toBeChecked();
  await page.goBack();
  await signOut(page);
  await signInButton(page).waitFor();
  await page.getByText('Sign In with Biometrics').click();
  await tab(page, 'more').waitFor();
  await signOut(page);
  await enter(page, email, newPassword);
  await signInButton(page).click();
  await tab(page, 'more').waitFor();
});

test('nobody proves a contact twice, whatever becomes of the save', async ({ page, sandbox }) => {
  await signedIn(page, 'ben@example.com');
  await openFromMore(page, 'profileDetail');
  const email = 'benny@example.com';
  await at(page, 'profile_firstName').last().fill('Benny');
  await at(page, 'profile_email').last().fill(email);
  await at(page, 'profile_phone_phone_input').last().fill('2425559998');
  await at(page, 'profile_update').first().click();
  await typeCode(page, sandbox, 'Email', email);
  await at(page, 'VerifyPhoneOTPScreen_input').last().waitFor();
  await page.goBack();

  const phone = '+12425559999';
  await at(page, 'profile_phone_phone_input').last().fill(phone.slice(2));
  await sandbox.change({ operation: 'updateUserProfile', answer: { statusCode: 'busy' } });
  await at(page, 'profile_update').first().click();
  await typeCode(page, sandbox, 'Phone', phone);
  await pressOk(page);
  // Its answer is lost, and the server has it.
  await sandbox.change({ operation: 'updateUserProfile', drop: 'after' });
  await at(page, 'profile_update').first().click();
  await expect(at(page, 'more-screen_name')).toHaveText('Benny Knowles');
  expect(await sandbox.requests('verifyOTPResetPassword')).toHaveLength(2);
});

test('a captcha goes with the member who was asked to solve it', async ({ page, sandbox }) => {
  await signedIn(page, 'ben@example.com');
  await openFromMore(page, 'profileDetail');
  await at(page, 'profile_email').last().fill('benny@example.com');
  await sandbox.change({ operation: 'captchaADVANCED', answer: { error: 'low score' } });
  await sandbox.change({ operation: 'captchaSIMPLE', answer: { task: true } });
  await at(page, 'profile_update').first().click();
  await page.frameLocator('iframe').getByRole('button', { name: 'I am a person' }).waitFor();
  await device(page, 'push', { data: { pushType: '35' } });
  await pressOk(page);
  await enter(page);
  await signInButton(page).click();
  await tab(page, 'home').waitFor();
});

test('an answer that comes when the member has gone back opens nothing, and loses nothing', async ({
  page,
  sandbox,
}) => {
  await signedIn(page, 'ben@example.com');
  await openFromMore(page, 'profileDetail');
  const email = 'benny@example.com';
  const phone = '+12425559999';
  await at(page, 'profile_email').last().fill(email);
  await at(page, 'profile_phone_phone_input').last().fill(phone.slice(2));
  await at(page, 'profile_update').first().click();
  await at(page, 'VerifyEmailOTPScreen_input').last().waitFor();
  const sent = await sandbox.hold({ operation: 'verifyEmailResetPassword' });
  await typeCode(page, sandbox, 'Email', email);
  await sent.asked();
  await page.goBack();
  await sent.comes();
  await expect(at(page, 'profile_email').last()).toHaveValue(email);
  await at(page, 'profile_update').first().click();
  await typeCode(page, sandbox, 'Phone', phone);
  await at(page, 'more-screen_name').waitFor();
  expect(await lastUpdate(sandbox)).toMatchObject({ input: { email, phone } });

  await openFromMore(page, 'security');
  await at(page, 'update-wallet-pin').click();
  await at(page, 'security_current_pin_keypad_1').waitFor();
  const check = await sandbox.hold({ operation: 'validateWalletPin28' });
  await page.keyboard.type('1234');
  await check.asked();
  await page.goBack();
  await check.comes();
  // A change that is under way is waited for.
  const change = await sandbox.hold({ operation: 'updatePinByUserId' });
  await changePin(page, '1234', '4321');
  await change.asked();
  await page.goBack();
  await expect(at(page, 'security_confirm_pin')).toBeVisible();
  await change.comes();
  await expect(at(page, 'change-password')).toBeVisible();
});

test('a profile that is pulled down while it is saved keeps what is new', async ({
  page,
  sandbox,
}) => {
  await signedIn(page, 'ben@example.com');
  await openFromMore(page, 'profileDetail');
  await at(page, 'profile_firstName').last().fill('Benny');
  const save = await sandbox.hold({ operation: 'updateUserProfile' });
  await at(page, 'profile_update').first().click();
  await save.asked();
  await page.mouse.move(100, 120);
  await page.mouse.down();
  await page.mouse.move(100, 420, { steps: 10 });
  await page.mouse.up();
  await save.comes();
  await expect(at(page, 'more-screen_name')).toHaveText('Benny Knowles');
});

test('what nobody has told is shown as such, and not sent', async ({ page, sandbox }) => {
  await sandbox.change({
    operation: 'getUserById',
    answer: {
      result: {
        fname: 'Ben',
        lname: 'Knowles',
        email: 'ben@example.com',
        phonenumber: '+12425551003',
        callingCodes: '+1',
        alpha2Code: 'BS',
        countryCode: 'BS',
        island: 'New Providence',
      },
    },
    times: 'every',
  });
  await signedIn(page, 'ben@example.com');
  await openFromMore(page, 'profileDetail');
  await at(page, 'profile_update').first().click();
  await expect(
    page.getByText('The date of birth must be greater than 18 years old.'),
  ).toBeVisible();
  await at(page, 'profile_birthday_press').click();
  await page.getByRole('button', { name: 'Done' }).click();

  // An island of one country is none of another's.
  await page.getByText('Bahamas').click();
  await page.getByText('United States').click();
  await at(page, 'profile_update').first().click();
  await expect(page.getByText('Please select State.')).toBeVisible();
  await page.getByText('Bahamas').or(page.getByText('United States')).first().click();
  await page.getByText('Jamaica').click();
  await at(page, 'profile_update').first().click();
  await expect(at(page, 'more-screen_name')).toBeVisible();
  const { input } = await lastUpdate(sandbox);
  expect(input).toMatchObject({ birthDay: '2000-01-01', country: 'JM', island: '' });
  expect(input).not.toHaveProperty('gender');
});

test('a PIN is changed by who knows the old one, once, and never without a connection', async ({
  page,
  sandbox,
}) => {
  await signedIn(page);
  await openFromMore(page, 'security');
  await at(page, 'update-wallet-pin').click();
  await at(page, 'security_current_pin_keypad_1').waitFor();
  await page.keyboard.type('9999');
  await expect(page.getByText('PIN is invalid.')).toBeVisible();
  await simulate(page, { network: offline });
  await page.keyboard.type('1234');
  await expect(page.getByText('Your internet connection is unstable.')).toBeVisible();
  await simulate(page, { network: online });
  await page.keyboard.type('1234');
  await at(page, 'security_set_pin_keypad_1').waitFor();
  await page.keyboard.type('4321');
  await at(page, 'security_confirm_pin_keypad_1').waitFor();

  await page.keyboard.type('4322');
  await expect(page.getByText('The verify wallet PIN does not match.')).toBeVisible();
  const change = await sandbox.hold({ operation: 'updatePinByUserId' });
  await page.keyboard.press('Backspace');
  await page.keyboard.type('1');
  await change.asked();
  await expect(page.getByText('The verify wallet PIN does not match.')).toBeHidden();
  await page.keyboard.press('Backspace');
  await page.keyboard.type('1');
  await change.comes();
  await expect(at(page, 'change-password')).toBeVisible();
  expect(await sandbox.requests('updatePinByUserId')).toHaveLength(1);
});

testOfLoss(
  'a new PIN whose answer is lost with the connection is not sent again by the browser',
  async ({ page, sandbox, line }) => {
    await signedIn(page);
    await openFromMore(page, 'security');
    line.loseNext('updatePinByUserId');
    await changePin(page, '1234', '4321');
    // The second time, the server would call the old PIN wrong.
    await expect(popup(page)).toContainText('your new PIN could be confirmed');
    expect(await sandbox.requests('updatePinByUserId')).toHaveLength(1);
  },
);

test('a change whose answer is lost says that the new PIN or password may hold already', async ({
  page,
  sandbox,
}) => {
  await signedIn(page);
  await openFromMore(page, 'security');
  await sandbox.change({ operation: 'updatePinByUserId', drop: 'after' });
  await changePin(page, '1234', '4321');
  await expect(popup(page)).toContainText('your new PIN could be confirmed');
  await pressOk(page);
  await expect(popup(page)).toBeHidden();
  await page.keyboard.type('4321');
  await at(page, 'security_set_pin_keypad_1').waitFor();
  await page.keyboard.press('Escape');
  await page.keyboard.press('Escape');

  // Who loses the connection can go on before the answer is there.
  const change = await sandbox.hold({ operation: 'updatePinByUserId', drop: 'after' });
  await changePin(page, '4321', '1234');
  await change.asked();
  await simulate(page, { network: offline });
  await page.keyboard.press('Escape');
  await expect(at(page, 'security_confirm_pin')).toBeHidden();
  await change.comes();
  await expect(popup(page)).toContainText('We could not confirm your new PIN');
  await pressOk(page);
  await simulate(page, { network: online });
  await expect(popup(page)).toBeHidden();
  await page.keyboard.press('Escape');
  await page.keyboard.press('Escape');

  await sandbox.change({ operation: 'changePassword', drop: 'after' });
  await changePassword(page);
  await expect(popup(page)).toContainText('your new password could be confirmed');
});

test('after a deletion another member finds a phone that knows nobody', async ({
  page,
  sandbox,
}) => {
  await simulate(page, { biometrics: face });
  await signedIn(page);
  await openFromMore(page, 'security');
  await expect.poll(() => kept(page)).toContain('Rolle');
  await at(page, 'biometrics_toggle').click();
  // Whatever else is asked while the account goes is told that there is no such member.
  const answer = { status: 400, statusCode: '1010020' };
  const unread = await sandbox.hold({ operation: 'getNumberUnreadMessage', answer });
  const deletion = await sandbox.hold({ operation: 'deregisterUser' });
  await at(page, 'deactivate-or-delete-account').click();
  await pressOk(page);
  await deletion.asked();
  await device(page, 'push', { data: { pushType: 57 } });
  await unread.comes();
  await deletion.comes();
  await signInButton(page).waitFor();
  await expect(popup(page)).toBeHidden();
  await expect(page.getByRole('textbox', { name: 'Email' })).toHaveValue('');
  expect(await sandbox.requests('deregisterUser')).toHaveLength(1);
  await expect.poll(() => kept(page)).not.toMatch(anyTraceOfAnn);

  await page.reload();
  await signInButton(page).waitFor();
  await enter(page);
  await signInButton(page).click();
  await expect(page.getByText('Invalid email or password.')).toBeVisible();
  await enter(page, 'ben@example.com');
  await signInButton(page).click();
  // The phone asks anew whether to sign in by face.
  await at(page, 'biometrics-drawer_skip_button_button').click();
  await tab(page, 'more').click();
  await expect(at(page, 'more-screen_name')).toHaveText('Ben Knowles');
});

test('what another tab remembers of a deleted member goes as well', async ({ page, context }) => {
  await signedIn(page);
  const other = await context.newPage();
  await other.goto('/');
  const email = other.getByRole('textbox', { name: 'Email' });
  await expect(email).toHaveValue('ann@example.com');
  await page.bringToFront();
  await openFromMore(page, 'security');
  await at(page, 'deactivate-or-delete-account').click();
  await pressOk(page);
  await expect.poll(() => kept(other)).not.toMatch(anyTraceOfAnn);
  await other.reload();
  await expect(email).toHaveValue('');
});

test('a deletion whose answer is lost leaves nothing behind either, once the session is over', async ({
  page,
  sandbox,
}) => {
  await signedIn(page);
  await openFromMore(page, 'security');
  await sandbox.change({ operation: 'deregisterUser', drop: 'after' });
  await at(page, 'deactivate-or-delete-account').click();
  await pressOk(page);
  await expect(popup(page)).toContainText('An error has occurred');
  await pressOk(page);
  await device(page, 'push', { data: { pushType: 57 } });
  await signInButton(page).waitFor();
  await expect(page.getByRole('textbox', { name: 'Email' })).toHaveValue('');
  await expect.poll(() => kept(page)).not.toMatch(anyTraceOfAnn);
});

test('help answers, and opens nothing but pages', async ({ page }) => {
  await signedIn(page);
  for (const [key, text] of [
    ['contactInformation', 'help@example.com'],
    ['about', 'Released Date'],
    ['faqs', 'How do I add money to my wallet?'],
    ['howToVideo', 'Send money to a friend'],
  ] as const) {
    await openFromMore(page, key);
    await expect(page.getByText(text)).toBeVisible();
    await page.goBack();
  }
  await device(page, 'open', 'WebViewScreen', { url: 'javascript:alert(1)' });
  await expect(page.getByText('there is an issue loading the page')).toBeVisible();
});
