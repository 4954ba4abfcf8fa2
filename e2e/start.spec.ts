import {
  ann,
  expect,
  offline,
  online,
  outliveSession,
  signedIn,
  signInButton,
  simulate,
  tab,
  test,
} from './journey';

test('a guest meets the sign-in screen', async ({ page, sandbox }) => {
  await page.goto('/');
  await expect(signInButton(page)).toBeVisible();
  await expect.poll(async () => (await sandbox.requests('getTenantConfig')).length).toBe(1);
});

test('a page whose program did not arrive opens anew', async ({ page }) => {
  await page.route('**/entry-*.js', (route) => route.abort(), { times: 1 });
  await page.goto('/');
  await expect(signInButton(page)).toBeVisible();
});

test('a member finds the session again, and no secret lies in the open', async ({ page }) => {
  await signedIn(page);
  const token = await page.evaluate(() =>
    sessionStorage.getItem('secret:example.ondalo.wallet.session'),
  );
  const { token: sessionToken } = JSON.parse(JSON.parse(token ?? '{}').secret);
  await page.reload();
  await expect(tab(page, 'home')).toBeVisible();
  const saved = await page.evaluate(() => JSON.stringify(localStorage));
  expect(saved).not.toContain(sessionToken);
});

test('a session that is over ends before the first frame', async ({ page, sandbox }) => {
  await signedIn(page);
  const asked = async () => (await sandbox.requests('getUserProfileDetail')).length;
  await expect.poll(asked).toBe(1);
  await outliveSession(page);
  await page.reload();
  await expect(signInButton(page)).toBeVisible();
  expect(await asked()).toBe(1);
});

test('without a connection a member still gets in, and hears the news once it is back', async ({
  page,
  sandbox,
}) => {
  await signedIn(page);
  await simulate(page, { network: offline });
  await page.reload();
  await expect(tab(page, 'home')).toBeVisible();

  const result = { featuresConfig: btoa('SHOW_COMMISSION_BONUS') };
  await sandbox.change({ operation: 'getTenantConfig', answer: { result } });
  await sandbox.member(ann, { unreadRewards: 3 });
  await simulate(page, { network: online });
  await expect(tab(page, 'wallet')).toContainText('3');
});

test('a server that never answers holds nobody up', async ({ page, sandbox }) => {
  for (const operation of ['getConfigurableHomeScreen', 'getTenantConfig'])
    await sandbox.hold({ operation });
  await page.goto('/');
  await expect(signInButton(page)).toBeVisible();
});

test('what came late is applied when it comes', async ({ page, sandbox }) => {
  await signedIn(page);
  const result = { featuresConfig: btoa('SHOW_COMMISSION_BONUS') };
  const config = await sandbox.hold({ operation: 'getTenantConfig', answer: { result } });
  await sandbox.member(ann, { unreadRewards: 3 });
  await page.reload();
  const wallet = tab(page, 'wallet');
  await expect(wallet).toHaveText('Wallet');
  await config.comes();
  await expect(wallet).toContainText('3');
});

test('a damaged record or a broken answer leaves a working application', async ({
  page,
  sandbox,
}) => {
  await signedIn(page);
  await page.addInitScript(() => {
    for (const storage of [localStorage, sessionStorage]) {
      const record = storage.getItem('app:root') ?? '';
      storage.setItem('app:root', record.slice(0, record.length / 2));
    }
  });
  await sandbox.change({ operation: 'getConfigurableHomeScreen', text: '<html>' });
  await sandbox.change({ operation: 'getTenantConfig', answer: { result: 'nonsense' } });
  await page.reload();
  await expect(signInButton(page)).toBeVisible();
});
