import { device, enterPin, expect, signedIn, simulate, tab, test } from './journey';

test('what a payment has used up is gone from the wallet', async ({ page }) => {
  const at = (id: string) => page.getByTestId(id);
  const wallet = async (name: string) => {
    await tab(page, 'wallet').click();
    await page.getByRole('tab', { name }).click();
  };
  const coupon = page.getByText('5 dollars off at Harbour Coffee').first();
  const balance = at('wallet_gift_card_0_balance');

  await simulate(page, { camera: {} });
  await signedIn(page);
  await wallet('Gift Cards');
  await expect(balance).toHaveText('BSD 25.00');
  await wallet('Coupons');
  await expect(coupon).toBeVisible();

  await device(page, 'open', 'scanQRCode');
  await device(page, 'holdCode', 'HARBOURCOFFEE0001');
  await at('enter_amount_screen_text_input_amount').fill('20');
  await at('footer_next_button').click();
  await at('payment_confirm_coupon_select_button').click();
  await at('enter_coupon_text_input').fill('NOTHING');
  await page.keyboard.press('Enter');
  await expect(page.getByText('The coupon code is invalid.')).toBeVisible();
  await at('{coupon_item_1}').click();
  await at('coupon_confirm_redeem_button').click();
  await expect(at('payment_confirm_you_will_pay_total_value')).toHaveText('BSD 15.00');
  await at('payment_confirm_gift_card_select_button').click();
  await at('gift_card_item_0').click();
  await at('gift_card_confirm_button').click();
  await expect(at('payment_confirm_you_will_pay_total_value')).toHaveText('BSD 0.00');
  await at('payment_confirm_you_will_pay_button_payment_confirm_button').click();
  await enterPin(page);
  await expect(at('payment_amount')).toBeVisible();

  await device(page, 'open', 'WalletTab');
  await wallet('Coupons');
  await expect(page.getByText('15% off at Harbour Coffee').first()).toBeVisible();
  await expect(coupon).toBeHidden();
  await wallet('Gift Cards');
  await expect(balance).toHaveText('BSD 10.00');
});
