import {
  ann,
  device,
  enter,
  expect,
  offline,
  signedIn,
  signInButton,
  signOut,
  simulate,
  tab,
  test,
} from './journey';

test('signing out leaves nothing that the next member could see', async ({ page, sandbox }) => {
  await signedIn(page);
  await tab(page, 'more').click();
  const name = page.getByTestId('more-screen_name');
  await expect(name).toHaveText('Ann Rolle');
  // The chat tells its own number when it has been loaded.
  await expect(async () => {
    await device(page, 'setBadges', { messages: 7 });
    expect(await page.getByTestId('more-screen_messages').textContent()).toContain('7');
  }).toPass();
  await page.getByTestId('more-screen_security').click();
  await page.keyboard.press('Escape');

  await signOut(page);
  await expect(signInButton(page)).toBeVisible();
  await expect(page.getByText('Are you sure you want to sign out?')).toBeHidden();
  expect(await sandbox.requests('logout')).toHaveLength(1);
  const kept = await page.evaluate(() => Object.keys(sessionStorage).join());
  expect(kept).not.toContain('.session');

  await sandbox.hold({ operation: 'getAvatarById', times: 'every' });
  await enter(page, 'ben@example.com');
  await signInButton(page).click();
  await expect(tab(page, 'home')).toHaveAttribute('aria-selected', 'true');
  await tab(page, 'more').click();
  await expect(name).toHaveText('Ben Knowles');
  await expect(page.getByTestId('more-screen_messages')).toHaveText('Messages');
  await expect(page.locator('img[src^="data:image/png"]')).toHaveCount(0);
});

test('a server that is out of reach, refuses or keeps silent holds nobody', async ({
  page,
  sandbox,
}) => {
  const ways = [
    () => sandbox.change({ operation: 'logout', answer: { status: 500, statusCode: 'broken' } }),
    () => sandbox.hold({ operation: 'logout' }),
    () => simulate(page, { network: offline }),
  ];
  await signedIn(page);
  for (const prepare of ways) {
    await prepare();
    await signOut(page);
    await expect(signInButton(page)).toBeVisible();
    await device(page, 'signIn', ann);
  }
  expect(await sandbox.requests('logout')).toHaveLength(2);
});

test('where guests are welcome, who signs out stays on the tab', async ({ page }) => {
  await signedIn(page);
  await device(page, 'requireSignIn', false);
  await signOut(page);
  await expect(page.getByTestId('more-screen_name')).toHaveText('Welcome to Ondalo!');
  await expect(page.getByTestId('more-screen_sign_out')).toBeHidden();
  await expect(tab(page, 'more')).toHaveAttribute('aria-selected', 'true');
});

test('who signs out in one tab is signed out in all', async ({ page, context }) => {
  await signedIn(page);
  const other = await context.newPage();
  await signedIn(other);
  await signOut(page);
  await expect(signInButton(other)).toBeVisible();
});

test('a browser that may keep no site data lets a member sign out', async ({ page }) => {
  await page.addInitScript(() => {
    const get = () => {
      throw new DOMException('Access is denied', 'SecurityError');
    };
    for (const store of ['localStorage', 'sessionStorage'])
      Object.defineProperty(window, store, { get });
  });
  await signedIn(page);
  await signOut(page);
  await expect(signInButton(page)).toBeVisible();
});
