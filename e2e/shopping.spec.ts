import { asGuest, device, expect, signedIn, simulate, tab, test } from './journey';

const nearest = /^[\d.]+ miles$/;

test('a guest finds a shop and a product without telling a position', async ({ page }) => {
  await simulate(page, { permissions: { location: 'blocked' } });
  await asGuest(page);
  await tab(page, 'shopping').click();
  await expect(page.getByText('Please grant permission')).toBeVisible();

  await page.getByText('Select your location').click();
  await page.getByPlaceholder('Search Location').fill('freeport');
  await page.getByText('Port Lucaya').click();
  await expect(page.getByText(nearest).first()).toBeVisible();
  await expect(page.getByText('Port Lucaya, Freeport, Bahamas')).toBeVisible();
  await page.getByRole('button', { name: 'Filter by Category' }).click();
  await page.getByText('Restaurant', { exact: true }).last().click();
  await expect(page.getByText(nearest)).toHaveCount(1);
  await page.getByText('Conch Kitchen').last().click();
  await expect(tab(page, 'shopping')).toBeHidden();
  await page.goBack();
  await expect(page.getByText(nearest)).toHaveCount(1);

  await page.getByTestId('shopping_tab_products').click();
  await page.getByTestId('_search').fill('hat');
  await page.keyboard.press('Enter');
  await expect(page.getByTestId('_1_title')).toBeHidden();
  await page.getByTestId('_0_title').click();
  await expect(tab(page, 'shopping')).toBeHidden();
  await page.goBack();
  await expect(page.getByTestId('_0_title')).toHaveText('Straw Hat');
});

test('a member sees what is near, and comes back to the tab that was left', async ({ page }) => {
  await simulate(page, {
    permissions: { location: 'granted' },
    position: { latitude: 25.34, longitude: -77.79 },
  });
  await signedIn(page);
  await tab(page, 'shopping').click();
  await expect(page.getByText(nearest).first()).toHaveText('0.00 miles');

  const giftCards = page.getByTestId('shopping_tab_giftCards');
  const openGiftCards = () =>
    device(page, 'open', 'shoppingScreen', { isNeedNavigate: true, initialTab: 'giftCards' });
  for (const visit of [1, 2]) {
    await tab(page, 'home').click();
    await openGiftCards();
    await expect(giftCards, `visit ${visit}`).toHaveAttribute('aria-selected', 'true');
    await expect(page.getByText('Harbour Coffee Gift Card').first()).toBeVisible();
    await page.getByTestId('shopping_tab_nearby').click();
    await tab(page, 'home').click();
    await tab(page, 'shopping').click();
    await expect(giftCards).toHaveAttribute('aria-selected', 'false');
  }
});

test('the header that has gone with its list comes back for a keyboard', async ({ page }) => {
  await signedIn(page);
  await tab(page, 'shopping').click();
  await page.getByTestId('shopping_tab_products').click();
  await page.getByTestId('_0_title').hover();
  await page.mouse.wheel(0, 600);
  await expect(page.getByTestId('_0_title')).not.toBeInViewport();
  // The list may still be on its way.
  await expect(async () => {
    await page.getByTestId('_search').focus();
    await page.keyboard.press('Shift+Tab');
    await page.getByTestId('shopping_tab_nearby').click({ timeout: 5_000 });
  }).toPass();
  await expect(page.getByTestId('nearby_search/input')).toBeVisible();
});

test('a keyboard brings each product into sight below a header that holds still', async ({
  page,
}) => {
  await signedIn(page);
  await tab(page, 'shopping').click();
  await page.getByTestId('shopping_tab_products').click();
  const product = (name: string) => page.getByRole('button').filter({ hasText: name });
  const third = product('Beach Towel');
  await product('Island Coffee Beans').focus();
  await page.keyboard.press('Tab');
  await expect(third).toBeFocused();
  await expect(third).toBeInViewport({ ratio: 1 });
  const moved = page.getByTestId('shopping_screen').evaluate((screen) => screen.scrollTop);
  expect(await moved).toBe(0);
});
