import {
  asGuest,
  device,
  expect,
  popup,
  signedIn,
  signIn,
  simulate,
  stopClock,
  tab,
  test,
} from './journey';

test.use({ home: ['payment-shortcut'] });

test('the bar holds the configured tabs, home first and More last', async ({ page }) => {
  await signedIn(page);
  await expect(page.getByRole('tab')).toHaveText([
    'Home',
    'Shopping',
    'Wallet',
    'Messages',
    'More',
  ]);
  await tab(page, 'wallet').click();
  await expect(tab(page, 'wallet')).toHaveAttribute('aria-selected', 'true');
});

test('a keyboard finds nothing of a tab that another one covers', async ({ page }) => {
  await signedIn(page);
  const balance = page.getByTestId('home_balance');
  await balance.focus();
  await expect(balance).toBeFocused();
  await tab(page, 'wallet').click();
  await balance.focus();
  await expect(balance).not.toBeFocused();
  await tab(page, 'home').click();
  await balance.focus();
  await expect(balance).toBeFocused();
});

test('counts show on their tabs', async ({ page }) => {
  await signedIn(page);
  // The chat tells its own number when it has been loaded.
  await expect(async () => {
    await device(page, 'setBadges', { messages: 120 });
    expect(await tab(page, 'messages').textContent()).toContain('99+');
  }).toPass();
  await device(page, 'setBadges', { messages: 0 });
  await expect(tab(page, 'messages')).toHaveText('Messages');
});

test('where nobody must sign in, a guest does so on the way', async ({ page }) => {
  await asGuest(page);
  await tab(page, 'shopping').click();
  await expect(tab(page, 'shopping')).toHaveAttribute('aria-selected', 'true');
  await tab(page, 'wallet').click();
  await signIn(page);
  await expect(tab(page, 'wallet')).toHaveAttribute('aria-selected', 'true');
});

test('a content link opens its screen in the place of a question, a malformed one nothing', async ({
  page,
}) => {
  await signedIn(page);
  await device(page, 'openLink', 'ondalo://app?type=admin/storeDetail&fkUser=%E0%A4%A');
  await expect(tab(page, 'home')).toBeVisible();
  await tab(page, 'more').click();
  await page.getByTestId('more-screen_sign_out_button').click();
  await expect(popup(page)).toBeVisible();
  await device(page, 'openLink', 'ondalo://app?type=admin/storeDetail&fkUser=2002');
  await expect(page.getByTestId('store_name')).toHaveText('Island Pharmacy');
  await expect(popup(page)).toBeHidden();
  await page.keyboard.press('Escape');
  await expect(tab(page, 'home')).toBeVisible();
});

test.describe('in a wide window', () => {
  test.use({ viewport: { width: 1024, height: 700 }, hasTouch: false });

  test('the application is a phone: keys reach it, it fits, and it grows with the zoom', async ({
    page,
  }) => {
    await page.goto('/');
    const phone = page.locator('#phone');
    const signUp = phone.contentFrame().getByText('Sign Up');
    await signUp.waitFor();
    await expect(phone).toBeFocused();
    await page.mouse.click(5, 5);
    await expect(phone).toBeFocused();
    await expect(phone).toBeInViewport({ ratio: 0.99 });
    await page.setViewportSize({ width: 380, height: 1000 });
    await expect(phone).toBeInViewport({ ratio: 0.99 });

    await page.setViewportSize({ width: 960, height: 600 });
    await expect.poll(async () => (await phone.boundingBox())?.height).toBeCloseTo(600);
    // What a browser tells that is zoomed in by half.
    await page.evaluate(() => {
      Object.assign(window, { outerWidth: 1440, outerHeight: 900 });
      dispatchEvent(new Event('resize'));
    });
    await expect.poll(async () => (await phone.boundingBox())?.height).toBeCloseTo(900);
    await expect(signUp).not.toBeInViewport();
    await page.keyboard.press('Shift+Tab');
    await expect(signUp).toBeInViewport();
  });
});

test('a folding phone that is closed has the program start anew, once the member loses nothing by it', async ({
  page,
}) => {
  await signedIn(page);
  await tab(page, 'messages').click();
  await page.getByTestId('searchBar_input').fill('Ben');
  await page.evaluate(() => void (document.title = 'before'));
  await simulate(page, { pixels: 904 });
  await page.setViewportSize({ width: 344, height: 882 });

  const staysHere = async () => {
    await stopClock(page);
    await page.clock.runFor(5_000);
    await page.clock.resume();
    await expect(page).toHaveTitle('before');
  };
  await staysHere();
  await device(page, 'open', 'aboutScreen');
  await staysHere();
  await page.goBack();
  await tab(page, 'home').click();
  await expect(page).not.toHaveTitle('before');
  await expect(tab(page, 'home')).toHaveAttribute('aria-selected', 'true');
});
