import { at, expect, signedIn, test } from './journey';

test('the member reads what came, and chooses what may come', async ({ page, sandbox }) => {
  await signedIn(page);
  await at(page, 'home_icon_notification').click();
  await page.getByText('Money received').click();
  await at(page, 'NotificationListScreen_filter_and_search_search_input').fill('harbour');
  await expect(page.getByText('Money received')).toBeHidden();
  await expect(page.getByText('You paid at Harbour Coffee.')).toBeVisible();
  await at(page, 'NotificationListScreen_read_all').click();
  await expect(page.getByLabel('unread')).toHaveCount(0);

  await at(page, 'NotificationListScreen_settings').click();
  const offers = at(page, 'NotificationSettingsScreen_messageCategoryItem_toggle').nth(2);
  await sandbox.change({ operation: 'setPushNotificationSetting', answer: { statusCode: 'no' } });
  await offers.click();
  await at(page, 'popup_confirm_button').click();
  await offers.click();
  const wanted = async () =>
    (await sandbox.requests('setPushNotificationSetting')).map(
      ({ variables }) => (variables as { input: { offer: number } }).input.offer,
    );
  // The refused one was taken back, so the second press wants the same.
  await expect.poll(wanted).toEqual([0, 0]);
});
