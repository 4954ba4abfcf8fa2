import type { Page } from '@playwright/test';
import {
  ann,
  asGuest,
  at,
  atRest,
  device,
  expect,
  popup,
  pressOk,
  signOut,
  simulate,
  tab,
  test,
} from './journey';

const login = (page: Page) => page.frameLocator('iframe[title="Sign in"]');
const button = (page: Page, name: string) => login(page).getByRole('button', { name });
const openLogin = (page: Page) => device(page, 'openAsGuest', 'loginWithSSOScreen');

async function enterAs(page: Page, email: string, password = 'Passw0rd!') {
  await login(page).getByLabel('Email').fill(email);
  await login(page).getByLabel('Password').fill(password);
  await button(page, 'Sign in').click();
}

async function expectMember(page: Page, name: string) {
  await tab(page, 'more').click();
  await expect(at(page, 'more-screen_name')).toHaveText(name);
}
const guest = 'Welcome to Ondalo!';

/** Whatever is opened before it is done goes with the member. */
async function leave(page: Page) {
  await signOut(page);
  await expect(at(page, 'more-screen_name')).toHaveText(guest);
  // For as long as it fades, a popup keeps the keys.
  await expect(popup(page)).toBeHidden();
}

const biometrics = {
  sensor: { available: true, biometryType: 'FaceID' },
  prompt: 'success',
};

test('a member signs in by the login page, comes back after the session ended, and signs out everywhere', async ({
  page,
  context,
  sandbox,
}) => {
  await asGuest(page);
  await openLogin(page);
  // The application has nothing of the kind, and says what it was asked for.
  await button(page, 'Terms').click();
  await expect(page.getByText('TERMS')).toBeVisible();
  await pressOk(page);
  await enterAs(page, ann, 'wrong');
  await expect(login(page).getByRole('alert')).toHaveText('That is not right. Please try again.');
  await enterAs(page, ann);
  await expectMember(page, 'Ann Rolle');

  // The identity server doesn't hear of this end, and would let anybody in as her.
  await context.route('**/oidc/logout', (route) => route.fulfill({ body: '{}' }));
  await sandbox.member(ann, { endSessions: true });
  await tab(page, 'home').click();
  await expectMember(page, guest);
  await openLogin(page);
  await enterAs(page, ann);
  await expectMember(page, 'Ann Rolle');

  // Nor of this one, until the next login page is opened.
  await context.unroute('**/oidc/logout');
  await context.route('**/oidc/logout', (route) => route.fulfill({ status: 503 }), { times: 1 });
  const endedWith = (code: number) =>
    page.waitForResponse((answer) => /oidc.logout/.test(answer.url()) && answer.status() === code);
  await Promise.all([endedWith(503), leave(page)]);
  await Promise.all([endedWith(200), openLogin(page)]);
  await expect(login(page).getByLabel('Password')).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(at(page, 'more-screen_name')).toHaveText(guest);
});

test('a sign-in that broke off lets nobody else in', async ({ page, context }) => {
  await asGuest(page);
  await context.route('**/oauth2/token', (route) => route.abort(), { times: 1 });
  await openLogin(page);
  await enterAs(page, ann);
  await expect(popup(page)).toBeVisible();
  await pressOk(page);
  await openLogin(page);
  await expect(login(page).getByLabel('Password')).toBeVisible();
});

test('a login that goes on elsewhere comes back by a link', async ({ page, context }) => {
  await asGuest(page);
  await openLogin(page);
  const elsewhere = await context.newPage();
  const frame = page.locator('iframe[title="Sign in"]');
  await elsewhere.goto((await frame.getAttribute('src')) ?? '');
  await elsewhere.getByLabel('Email').fill(ann);
  await elsewhere.getByLabel('Password').fill('Passw0rd!');
  await elsewhere.getByRole('button', { name: 'Sign in' }).click();
  await elsewhere.waitForURL('**/signed-in.html?*');

  // Anybody can send a link.
  const link = elsewhere.url();
  await device(page, 'openLink', link.replace(/state=./, 'state=-'));
  await atRest(page);
  await expect(frame).toBeVisible();
  await device(page, 'openLink', link);
  await expectMember(page, 'Ann Rolle');
});

test('who is new becomes a member, and finds nothing of the one before', async ({ page }) => {
  const stored = () => page.evaluate(() => Object.keys(sessionStorage).join());
  let ended = 0;
  page.on('request', (request) => (ended += Number(/oidc.logout/.test(request.url()))));
  await simulate(page, { biometrics });
  await asGuest(page);
  await openLogin(page);
  await enterAs(page, ann);
  await at(page, 'biometrics-drawer_enable_button_button').click();
  await expect(at(page, 'biometrics-drawer')).toBeHidden();
  await expectMember(page, 'Ann Rolle');
  await leave(page);

  await openLogin(page);
  // The page asks twice, and her key is good for one sign-in.
  await button(page, 'Use face or finger').dblclick();
  await expectMember(page, 'Ann Rolle');
  await leave(page);
  await device(page, 'openAsGuest', 'loginWithSSOScreen', { isSignInBiometric: true });
  await expectMember(page, 'Ann Rolle');
  await leave(page);
  expect(await stored()).toContain('.SSO');
  // What a face or a finger opens isn't ended there: the server could take the key back with it.
  expect(ended).toBe(1);

  await openLogin(page);
  await enterAs(page, 'nora@example.com');
  await expectMember(page, 'Nora Moss');
  await expect.poll(stored).not.toContain('.SSO');
  await leave(page);
  await openLogin(page);
  await button(page, 'Use face or finger').click();
  await expect(popup(page)).toContainText('To use biometric sign-in, sign in first');
  await pressOk(page);
  await expect(popup(page)).toBeHidden();
  // By now she is a member like every other.
  await enterAs(page, 'nora@example.com');
  await at(page, 'biometrics-drawer_enable_button_button').waitFor();
});

test('the login page leads to what it names, and to nothing else', async ({ page, sandbox }) => {
  await asGuest(page);
  await openLogin(page);
  // Of another origin, it asks for a new account as soon as it is there.
  await login(page).getByRole('link', { name: 'Help' }).click();
  await expect(login(page).getByText('Nobody can help you here.')).toBeVisible();
  await atRest(page);
  await expect(at(page, 'web_sign_in')).toBeVisible();
  await expect(popup(page)).toBeHidden();
  await at(page, 'header_back_icon').click();

  await openLogin(page);
  await button(page, 'Create an account').click();
  await expect(at(page, 'registration_phone_phone_input')).toBeVisible();
  await page.keyboard.press('Escape');
  await openLogin(page);
  await button(page, 'Forgot password').click();
  await expect(page.getByText('Enter your email')).toBeVisible();
  await page.keyboard.press('Escape');

  // Who closes it half-way stays a guest, and is asked for the password again.
  const session = await sandbox.hold({ operation: 'loginSessionViaWSO2Token' });
  await openLogin(page);
  await enterAs(page, ann);
  await session.asked();
  await page.keyboard.press('Escape');
  await openLogin(page);
  await expect(login(page).getByLabel('Password')).toBeVisible();
  await page.keyboard.press('Escape');
  await session.comes();
  await expectMember(page, guest);

  await sandbox.change({ operation: 'loginSessionViaWSO2Token', answer: { statusCode: 'broken' } });
  await openLogin(page);
  await enterAs(page, ann);
  await expect(popup(page)).toContainText('An error has occurred during the process.');
  await pressOk(page);
  await expect(tab(page, 'home')).toBeVisible();
  await openLogin(page);
  await expect(login(page).getByLabel('Password')).toBeVisible();
});
