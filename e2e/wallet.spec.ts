import { ann, doubleTap, expect, signedIn, tab, test } from './journey';

test('the cards of the last time stand at once, until the server has its say', async ({
  page,
  sandbox,
}) => {
  await signedIn(page);
  await tab(page, 'wallet').click();
  const balance = page.getByTestId('wallet_cards_list_item_0_card_balance');
  await expect(balance).toHaveText('BSD 2,450.75');

  await sandbox.member(ann, { balance: 999 });
  const cards = await sandbox.hold({ operation: 'getWalletCards', times: 'every' });
  await page.reload();
  await tab(page, 'wallet').click();
  await expect(balance).toHaveText('BSD 2,450.75');
  await cards.comes();
  await expect(balance).toHaveText('BSD 9.99');
});

test('a card that is removed on its page is gone from the wallet, whatever is pressed twice', async ({
  page,
  sandbox,
}) => {
  await signedIn(page);
  await tab(page, 'wallet').click();
  await page.getByTestId('wallet_cards_list_item_2').click();
  const removal = await sandbox.hold({ operation: 'deleteCard23' });
  await doubleTap(page.getByTestId('cash_card_detail_remove_button'));
  await doubleTap(page.getByTestId('popup_confirm_button'));
  await removal.comes();
  await expect(page.getByTestId('wallet_cards_list_item_1')).toBeVisible();
  await expect(page.getByTestId('wallet_cards_list_item_2')).toHaveCount(0);
  expect(await sandbox.requests('deleteCard23')).toHaveLength(1);
});
