import type { Page } from '@playwright/test';
import {
  ann,
  device,
  expect,
  offline,
  online,
  popup,
  pressOk,
  type Sandbox,
  signedIn,
  simulate,
  test,
} from './journey';

const coffee = (page: Page) => page.getByTestId('cart_0');
/** A part of a line in the first store's cart. */
const part = (page: Page, index: number, name: string) =>
  coffee(page).getByTestId(`cart_list_product_item_${index}_${name}`);
const quantity = (page: Page, index: number) => part(page, index, 'quantity_quantity_number');
const plus = (page: Page, index: number) => part(page, index, 'quantity_plus_icon');
const total = (page: Page) => page.getByTestId('cart_0_price');
const checkOut = (page: Page) => page.getByTestId('cart_0_checkout_button').click();
/** On the confirmation. */
const ordered = (page: Page) =>
  page.getByTestId('order_confirmation_product_information_product_item_0_quantity');

const sent = async (sandbox: Sandbox) =>
  (await sandbox.requests('updateCartItem')).map(
    ({ variables }) => (variables as { input: { quantity: number } }).input.quantity,
  );

async function openCart(page: Page) {
  await signedIn(page);
  await device(page, 'open', 'shoppingCartScreen');
  await expect(total(page)).toHaveText('BSD 55.60');
}

test('a member settles on how many, takes a line out, and finds the cart again after Back', async ({
  page,
  sandbox,
}) => {
  await openCart(page);
  const update = await sandbox.hold({ operation: 'updateCartItem' });
  for (let press = 0; press < 5; press += 1) await plus(page, 0).click();
  await expect(total(page)).toHaveText('BSD 153.60');
  await update.asked();
  await part(page, 1, 'icon_trash').click();
  await update.comes();
  await checkOut(page);
  await expect(ordered(page)).toHaveText('x6');
  expect((await sent(sandbox)).at(-1)).toBe(6);
  await page.goBack();
  await expect(total(page)).toHaveText('BSD 117.60');
  await expect(quantity(page, 0)).toHaveValue('6');
});

test('what changed elsewhere and what ran out is told and shown before anybody pays', async ({
  page,
  sandbox,
}) => {
  await openCart(page);
  await sandbox.member(ann, { cart: { title: 'Straw Hat', quantity: 3 } });
  await sandbox.member(ann, { cart: { title: 'Rum Cake', stock: 0 } });
  await checkOut(page);
  await expect(popup(page)).toContainText('Your cart has been changed.');
  await pressOk(page);
  await expect(quantity(page, 0)).toHaveValue('3');
  await expect(part(page, 1, 'error')).toHaveText('The product is out of stock');
  await checkOut(page);
  await expect(popup(page)).toContainText('exceeds the available stock');
  await pressOk(page);
  await part(page, 1, 'icon_trash').click();
  await expect(part(page, 1, 'title')).toBeHidden();
  await checkOut(page);
  await expect(ordered(page)).toHaveText('x3');
});

test('without a connection a choice waits, and is kept once the connection is back', async ({
  page,
  sandbox,
}) => {
  await openCart(page);
  await simulate(page, { network: offline });
  await plus(page, 0).click();
  await expect(popup(page)).toContainText('connection');
  expect(await sent(sandbox)).toEqual([]);
  await simulate(page, { network: online });
  await expect.poll(() => sent(sandbox)).toEqual([2]);
  await expect(total(page)).toHaveText('BSD 75.20');
});
