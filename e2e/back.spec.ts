import { at, device, doubleTap, expect, signedIn, tab, test } from './journey';

test("the browser's way back is the phone's back button", async ({ page }) => {
  await signedIn(page);
  await tab(page, 'more').click();
  await page.getByTestId('more-screen_security').click();
  await expect(tab(page, 'more')).toBeHidden();
  await page.goBack();
  await expect(tab(page, 'more')).toHaveAttribute('aria-selected', 'true');

  // From here the way leads home, and out of the application with a second press.
  await page.goBack();
  await expect(tab(page, 'home')).toHaveAttribute('aria-selected', 'true');
  await page.goBack();
  await expect(page.getByText(/press back again/i)).toBeVisible();
  await page.goBack();
  await expect(page).toHaveURL('about:blank');
});

test('a double tap on Back leaves one screen', async ({ page }) => {
  await signedIn(page);
  await device(page, 'open', 'storeDetailScreen', { fkUser: 2001 });
  await page.getByText('Message', { exact: true }).click();
  await at(page, 'chat_composer').waitFor();
  await doubleTap(at(page, 'ChatConversationMessagesListScreen.Container_back_icon'));
  await expect(page.getByText('Pay at Store', { exact: true })).toBeVisible();
});
