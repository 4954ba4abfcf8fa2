import {
  ann,
  device,
  expect,
  signedIn,
  signIn,
  signInButton,
  simulate,
  tab,
  test,
} from './journey';

test('two tabs never mix two members, and one without a session ends nobody’s', async ({
  page: first,
  context,
}) => {
  const name = (page: typeof first) => page.getByTestId('more-screen_name');
  const reload = async (page: typeof first) => {
    await page.reload();
    await tab(page, 'more').click();
  };
  await signedIn(first, ann);
  const second = await context.newPage();
  await second.goto('/');
  await expect(signInButton(second)).toBeVisible();
  await reload(first);
  await expect(name(first)).toHaveText('Ann Rolle');

  await device(second, 'signIn', 'ben@example.com');
  await expect(tab(second, 'home')).toBeVisible();
  await reload(first);
  await expect(name(first)).toHaveText('Ann Rolle');
  await reload(second);
  await expect(name(second)).toHaveText('Ben Knowles');
});

test('a member whose clock is days ahead signs in, and stays', async ({ page }) => {
  await page.clock.install({ time: Date.now() + 30 * 86_400_000 });
  await page.goto('/');
  await signIn(page);
  await expect(tab(page, 'home')).toBeVisible();
  await simulate(page, { appState: 'background' });
  await simulate(page, { appState: 'active' });
  await tab(page, 'more').click();
  await expect(page.getByTestId('more-screen_name')).toHaveText('Ann Rolle');
  await page.reload();
  await expect(tab(page, 'home')).toBeVisible();
});
