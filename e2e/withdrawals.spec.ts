import { ann, at, device, enterPin, expect, expectTrueResult, signedIn, test } from './journey';
import { codeOnScreen } from './readCode';

test('a cashier pays out for a living code alone', async ({ page, sandbox }) => {
  await page.clock.install();
  await signedIn(page);
  await device(page, 'open', 'withdrawAmountInput');
  await at(page, 'enter_amount_input_text_input_amount').pressSequentially('100');
  await at(page, 'enter_amount_button_withdraw_button').click();
  await enterPin(page);
  const first = await codeOnScreen(page);
  await page.clock.fastForward(121_000);
  await expect(page.getByText('Expired', { exact: true })).toBeVisible();
  await page.getByText('Get a new code').click();
  await enterPin(page);
  const code = await codeOnScreen(page, first);
  await sandbox.member(ann, { payOutCash: { code } });
  await expect(page.getByText('You withdraw')).toBeVisible();
  expect(await expectTrueResult(page, sandbox)).toMatchObject({ left: 10_100, fee: 100 });
});

test('money goes to a bank account, with the PIN checked first', async ({ page, sandbox }) => {
  await signedIn(page, 'hector@example.com');
  const card = { tokenValue: 'card-1002-0', accountType: 'VP', balance: 1_850.3 };
  await device(page, 'open', 'withdrawCardListScreen', { initTargetCardLoadAtStore: card });
  await at(page, 'payment_method_card_list_item_0').click();
  await at(page, 'withdraw_to_bank_account_screen_input_text_input_amount').pressSequentially(
    '5000',
  );
  await expect(at(page, 'withdraw_to_bank_account_screen_grand_total')).toHaveText('BSD 51.50');
  await at(page, 'withdraw_to_bank_account_screen_button_withdraw_button').click();
  await enterPin(page);
  await expect(page.getByText('Create Successful Request')).toBeVisible();
  expect(await expectTrueResult(page, sandbox)).toMatchObject({ to: 'Harbour Bank', left: 5_150 });
});
