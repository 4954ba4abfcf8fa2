import { codeOnScreen } from './readCode';
import {
  ann,
  at,
  atRest,
  device,
  doubleTap,
  expect,
  leaveResult,
  signedIn,
  staysNew,
  tab,
  test,
} from './journey';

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
  // Only a press that soon follows the first counts as the second, however slow the machine is.
  await staysNew(page);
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

test('a result stands until it could be read, and leads home, not back into the payment', async ({
  page,
  sandbox,
}) => {
  await signedIn(page);
  await device(page, 'open', 'loadInStore', { targetCard: { tokenValue: 'card-1001-0' } });
  const code = await codeOnScreen(page);
  await page.evaluate(() => {
    const leave = new MutationObserver(() => {
      if (!document.querySelector('[data-testid=payment_amount]')) return;
      leave.disconnect();
      document.body.dispatchEvent(new KeyboardEvent('keydown', { key: 'Escape', bubbles: true }));
    });
    leave.observe(document.body, { childList: true, subtree: true });
  });
  await sandbox.member(ann, { loadAtStore: { amount: 30, code } });
  await expect(at(page, 'payment_amount')).toBeVisible();
  await atRest(page);
  await expect(at(page, 'payment_amount')).toBeVisible();
  await leaveResult(page);
});
