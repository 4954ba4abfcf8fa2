import type { Page } from '@playwright/test';
import { codeOnScreen } from './readCode';
import { ann, atRest, expect, expectTrueResult, signedIn, simulate, tab, test } from './journey';

const nassau = { latitude: 25.06, longitude: -77.35 };

test.use({ viewport: { width: 360, height: 640 } });

const at = (page: Page, id: string) => page.getByTestId(id).last();
const press = (page: Page, name: RegExp) => page.getByRole('button', { name }).last().tap();

async function inList(page: Page, list: string, name: string) {
  const item = at(page, list).getByText(name, { exact: true });
  // A header that goes as its list is scrolled takes the list along.
  await item.scrollIntoViewIfNeeded();
  await atRest(page);
  await item.tap();
}

async function chooseShirt(page: Page, color: string, size: string, inCart: string) {
  await at(page, 'featured_product_detail_add_to_cart').tap();
  for (const value of [color, size]) await page.getByText(value, { exact: true }).last().tap();
  await at(page, 'featured_product_detail_select_drawer_buynow').tap();
  await expect(at(page, 'product_detail_cart_number_badge_text')).toHaveText(inCart);
}

/** Opens the cart's checkout of one merchant. */
async function checkOut(page: Page, merchant: string) {
  const cart = page.getByTestId(/^cart_\d+$/).filter({ hasText: merchant });
  await cart.getByRole('button', { name: /checkout/i }).tap();
  await expect(page.getByTestId('shipping_info_id')).toContainText('Ann Rolle');
}

async function pay(page: Page) {
  await at(page, 'order_confirmation_button_payment_confirm_button').tap();
  await expect(at(page, 'pin_drawer')).toBeVisible();
  for (const digit of '1234') await page.getByTestId('pin_drawer').getByText(digit).tap();
  await expect(at(page, 'payment_amount')).toBeVisible();
}

/** Leaves a payment's result, which stands until it could be read, by its button. */
const leaveByTouch = (page: Page) =>
  expect(async () => {
    const home = page.getByTestId('header_home_button');
    if (await home.isVisible()) await home.tap({ timeout: 1_000 });
    await expect(at(page, 'payment_amount')).toBeHidden({ timeout: 1_000 });
  }).toPass();

test('a member buys at two shops by touch alone, and shows the codes of both at the counter', async ({
  page,
  sandbox,
}) => {
  await simulate(page, { permissions: { location: 'granted' }, position: nassau });
  await signedIn(page);
  await tab(page, 'shopping').tap();
  await inList(page, 'nearby_merchants', 'Bay Jewellers');
  await inList(page, 'store_categories', 'Products');
  await inList(page, 'featured_products_list_by_merchant_flat_list', 'Linen Shirt');
  await chooseShirt(page, 'White', 'M', '5');
  await chooseShirt(page, 'Blue', 'L', '6');
  // A second press that follows at once counts as a double tap.
  const products = at(page, 'shopping_tab_products');
  while (!(await products.isVisible())) {
    await press(page, /(^|_)back/i);
    await atRest(page);
  }

  await products.tap();
  await inList(page, '_flat_list', 'Rum Cake');
  await at(page, 'featured_product_detail_add_to_cart').tap();
  await page.getByText('For eight', { exact: true }).last().tap();
  await at(page, 'featured_product_detail_select_option_drawer_buynow').tap();
  await expect(at(page, 'product_detail_cart_number_badge_text')).toHaveText('7');

  await at(page, 'product_detail_cart').tap();
  await checkOut(page, 'Bay Jewellers');
  await pay(page);
  await expectTrueResult(page, sandbox);
  await leaveByTouch(page);

  await tab(page, 'shopping').tap();
  // The header has gone with the list that was scrolled.
  await page.mouse.move(180, 400);
  await page.mouse.wheel(0, -2000);
  await at(page, 'wallet_add_cards').tap();
  await checkOut(page, 'Harbour Coffee');
  await page.getByText('Credit/Debit Card *5600').tap();
  await at(page, 'order_confirmation_order_summary_coupon_select_button').tap();
  await at(page, '{coupon_item_0}').tap();
  await at(page, 'coupon_confirm_redeem_button').tap();
  await pay(page);
  expect((await sandbox.ledger()).map(({ from, to }) => [from, to])).toEqual([
    ['card-1001-0', 'Bay Jewellers'],
    ['card-1001-2', 'Harbour Coffee'],
  ]);
  await leaveByTouch(page);

  await tab(page, 'more').tap();
  await page.getByText('My Orders', { exact: true }).tap();
  let before: string | undefined;
  for (const [index, merchant] of ['Harbour Coffee', 'Bay Jewellers'].entries()) {
    const order = at(page, `my_orders_screen_item_${index}`);
    await expect(order).toContainText(merchant);
    await expect(order).toContainText('New');
    await order.tap();
    const orderNumber = (await at(page, 'orders-detail-screen_number').textContent())!;
    await sandbox.member(ann, { order: { status: 'READY', orderNumber } });
    await expect(page.getByText('Ready for pickup')).toBeVisible();
    const code = await codeOnScreen(page, before);
    expect(code).toBe(`ORDER${orderNumber}`);
    before = code;
    await press(page, /(^|_)back/i);
    await expect(order).toContainText('Ready');
  }
});
