import type { Page } from '@playwright/test';
import {
  ann,
  asGuest,
  atRest,
  device,
  enter,
  expect,
  offline,
  online,
  outliveSession,
  pressOk,
  signIn,
  signInButton,
  signOut,
  simulate,
  staysNew,
  stopClock,
  tab,
  test,
} from './journey';

const biometricButton = (page: Page) =>
  page.getByTestId('auth-sign-in-screen-btn-sign-in-with-biometric_button');

const sensor = { available: true, biometryType: 'FaceID' };

/** Leaves Ann signed out, with biometric sign-in switched on. */
async function withBiometrics(page: Page) {
  await simulate(page, { biometrics: { sensor, prompt: 'success' } });
  await page.goto('/');
  await signIn(page);
  await page.getByTestId('biometrics-drawer_enable_button_button').click();
  await expect(page.getByTestId('biometrics-drawer')).toBeHidden();
  await expect
    .poll(() => page.evaluate(() => Object.keys(sessionStorage).join()))
    .toContain('.SSO');
  await signOut(page);
  await expect(signInButton(page)).toBeVisible();
}

test('a wrong password is told, the right one signs in with each request sent once', async ({
  page,
  sandbox,
}) => {
  // With time, what was answered would be asked for anew.
  await staysNew(page);
  await page.goto('/');
  await enter(page, ann, 'wrong');
  await signInButton(page).click();
  await expect(page.getByText('Invalid email or password.')).toBeVisible();

  await enter(page);
  await signInButton(page).dblclick();
  await expect(tab(page, 'home')).toBeVisible();
  await atRest(page);
  expect(await sandbox.requests('loginV2')).toHaveLength(2);
  // The home tab asks for its layout anew, now as the member.
  const sent = (await sandbox.requests())
    .filter(({ operation }) => operation !== 'getConfigurableHomeScreen')
    .map(({ operation, variables }) => JSON.stringify([operation, variables]));
  expect(sent.filter((request, index) => sent.indexOf(request) < index)).toEqual([]);
  await page.clock.setSystemTime(Date.now());
  await expect(page.getByText('Invalid email or password.')).toBeHidden();
});

test('who has keys needs nothing else to sign in', async ({ page }) => {
  await page.goto('/');
  await signInButton(page).waitFor();
  for (const keys of [ann, 'Passw0rd!']) {
    await page.keyboard.press('Tab');
    await page.keyboard.type(keys);
  }
  await page.keyboard.press('Enter');
  await expect(tab(page, 'home')).toBeVisible();
});

test('without a connection or an answer the form stays usable, and nobody is half signed in', async ({
  page,
  sandbox,
}) => {
  await page.goto('/');
  await enter(page);
  await simulate(page, { network: offline });
  await signInButton(page).click();
  await expect(page.getByText('Internet connection lost')).toBeVisible();
  await simulate(page, { network: online });
  await pressOk(page);
  expect(await sandbox.requests('loginV2')).toHaveLength(0);

  for (const operation of ['loginV2', 'getUserProfileDetail']) {
    await sandbox.change({ operation, status: 502 });
    await signInButton(page).click();
    await expect(signInButton(page)).toBeEnabled();
    await expect(page.getByText('Your internet connection is unstable.')).toHaveCount(1);
  }
  await signInButton(page).click();
  await expect(tab(page, 'home')).toBeVisible();
  expect(await sandbox.requests('loginV2')).toHaveLength(3);
});

test('a guest who signs in lands where they wanted to go', async ({ page }) => {
  await asGuest(page);
  await tab(page, 'more').click();
  await page.getByTestId('more-screen_sign_in_button').click();
  await expect(signInButton(page)).toBeVisible();
  await page.keyboard.press('Escape');
  await page.getByTestId('more-screen_profileDetail').click();
  await signIn(page);
  await expect(page.getByTestId('profile_firstName')).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(tab(page, 'home')).toBeVisible();
});

test('biometric sign-in needs no password, time after time', async ({ page, sandbox }) => {
  await withBiometrics(page);
  for (let times = 0; times < 2; times += 1) {
    await biometricButton(page).click();
    await expect(tab(page, 'home')).toBeVisible();
    await signOut(page);
  }
  expect(await sandbox.requests('loginV2')).toHaveLength(1);
});

test('a pressed message has the member signed in by a look, and leads on', async ({ page }) => {
  await withBiometrics(page);
  await device(page, 'push', { data: { pushType: '67' } });
  await device(page, 'pressNotification');
  await expect(page.getByPlaceholder('Search notifications')).toBeVisible();
});

test('whatever is wrong with biometric sign-in leads back to the password', async ({
  page,
  context,
}) => {
  await withBiometrics(page);
  const popup = page.getByText('To use biometric sign-in, sign in first');
  const close = () => page.getByTestId('popup_confirm_button').click();

  await simulate(page, { biometrics: { sensor, prompt: 'cancel' } });
  await biometricButton(page).click();
  await expect(signInButton(page)).toBeEnabled();
  await expect(popup).toBeHidden();

  await simulate(page, { biometrics: { sensor, prompt: 'success' } });
  await context.route('**/oauth2/token', (route) => route.fulfill({ status: 400, body: '{}' }));
  await biometricButton(page).click();
  await expect(popup).toBeVisible();
  await close();

  const locked = { available: false, error: 'Too many tries' };
  await simulate(page, { biometrics: { sensor: locked, prompt: 'success' } });
  await biometricButton(page).click();
  await expect(page.getByText('Turn on Biometrics')).toBeVisible();
  await page.getByTestId('popup_cancel_button').click();

  await page.getByRole('textbox', { name: 'Password' }).fill('Passw0rd!');
  await signInButton(page).click();
  await expect(tab(page, 'home')).toBeVisible();
});

test('what was wrong with biometric sign-in is forgotten with the next one', async ({
  page,
  sandbox,
}) => {
  await withBiometrics(page);
  const answer = { statusCode: '1111016', message: 'The stored sign-in is over.' };
  await sandbox.change({ operation: 'loginSessionViaWSO2Token', answer });
  await page.getByRole('textbox', { name: 'Password' }).fill('Passw0rd!');
  await biometricButton(page).click();
  await expect(page.getByText(answer.message)).toBeVisible();
  // It would leave by itself after a few seconds.
  await stopClock(page);
  await signInButton(page).click();
  await expect(async () => {
    await page.clock.runFor(5);
    expect(await tab(page, 'home').isVisible()).toBe(true);
  }).toPass({ intervals: [50] });
  await page.clock.runFor(1_000);
  await expect(page.getByText(answer.message)).toBeHidden();
});

test('a session that ran out ends on return, and the member finds the way back', async ({
  page,
  sandbox,
}) => {
  await withBiometrics(page);
  await biometricButton(page).click();
  await tab(page, 'more').click();
  await page.getByTestId('more-screen_security').click();
  await expect(page.getByTestId('change-password')).toBeVisible();
  await simulate(page, { appState: 'background' });
  await outliveSession(page);
  await simulate(page, { appState: 'active' });
  await expect
    .poll(async () => (await sandbox.requests('loginSessionViaWSO2Token')).length)
    .toBe(2);
  await expect(page.getByTestId('change-password')).toBeVisible();
});
