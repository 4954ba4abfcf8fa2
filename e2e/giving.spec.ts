import {
  at,
  device,
  enterPin,
  expect,
  expectTrueResult,
  payWhileOffline,
  signedIn,
  test,
} from './journey';

test('a member gives to a project once, with the card that is marked', async ({
  page,
  sandbox,
}) => {
  await signedIn(page);
  await device(page, 'open', 'quorraScreen');
  await page.getByText('Clean Reefs').click();
  await at(page, 'project_details_fund').click();
  await at(page, 'fund_immediately_screen_amount_input_text_input_amount').pressSequentially(
    '1250',
  );
  await at(page, 'fund_immediately_screen_fundBtn_button').click();
  const payButton = at(page, 'payment_confirmation_button_payment_confirm_button');
  await payWhileOffline(page, sandbox, payButton);
  await enterPin(page, '1111');
  await expect(page.getByText('PIN is invalid.')).toBeVisible();
  await enterPin(page);
  await expect(page.getByText('You funded')).toBeVisible();
  expect(await expectTrueResult(page, sandbox)).toMatchObject({
    from: 'card-1001-0',
    to: 'Reef Keepers',
    left: 1_250,
  });
});
