import type { Page } from '@playwright/test';
import {
  ann,
  asGuest,
  device,
  doubleTap,
  expect,
  popup,
  pressOk,
  signedIn,
  signIn,
  tab,
  test,
} from './journey';

const at = (page: Page, id: string) => page.getByTestId(`featured_product_detail_${id}`).last();
const addButton = (page: Page) => at(page, 'add_to_cart');
const addToCart = (page: Page) => addButton(page).click();
const buy = (page: Page, drawer = 'select_drawer') => at(page, `${drawer}_buynow`);
const pick = (page: Page, value: string) => page.getByText(value, { exact: true }).last().click();

async function openProducts(page: Page) {
  await tab(page, 'shopping').click();
  await page.getByTestId('shopping_tab_products_label').click();
}
async function findProduct(page: Page, title: string) {
  await page.getByPlaceholder('Search').last().fill(title);
  await page.keyboard.press('Enter');
  await page.getByText(title, { exact: true }).last().click();
  await expect(at(page, 'product_detail_information_product_name')).toHaveText(title);
}

async function choose(page: Page, ...values: string[]) {
  await addToCart(page);
  for (const value of values) await pick(page, value);
}

test('two variants, and a cake with all that goes with it, lie in the cart as they were chosen', async ({
  page,
  sandbox,
}) => {
  await signedIn(page);
  await openProducts(page);
  await findProduct(page, 'Linen Shirt');
  await choose(page, 'White', 'M');
  await at(page, 'select_drawer_quantity_plus_icon').click();
  await expect(at(page, 'select_drawer_product_information_price')).toHaveText('BSD 78.00');
  await doubleTap(buy(page));
  await expect(page.getByText('Added to cart')).toBeVisible();
  await choose(page, 'Blue', 'M');
  await buy(page).click();
  await expect(page.getByTestId('product_detail_cart_number_badge_text')).toHaveText('7');
  await page.goBack();

  await findProduct(page, 'Rum Cake');
  await choose(page, 'For eight', 'Candles');
  await buy(page, 'select_option_drawer').click();
  await expect(page.getByTestId('product_detail_cart_number_badge_text').last()).toHaveText('8');
  expect(await sandbox.requests('insertCartItem')).toHaveLength(3);

  await page.getByTestId('product_detail_cart').last().click();
  for (const said of ['White, M', 'Blue, M', 'For eight', 'Candles', 'BSD 31.50'])
    await expect(page.getByText(said, { exact: true })).toBeVisible();
  await page.goBack();
  await expect(at(page, 'product_detail_information_product_name')).toHaveText('Rum Cake');
});

test('a guest who wants to buy signs in, and finds the product again', async ({ page }) => {
  await asGuest(page);
  await openProducts(page);
  await findProduct(page, 'Linen Shirt');
  await addToCart(page);
  await signIn(page);
  await expect(at(page, 'product_detail_information_product_name')).toHaveText('Linen Shirt');
  await choose(page, 'Coral', 'S');
  await buy(page).click();
  await expect(page.getByText('Added to cart')).toBeVisible();
});

test('what others have bought meanwhile is told, and can’t be chosen again', async ({
  page,
  sandbox,
}) => {
  await signedIn(page);
  await openProducts(page);
  await findProduct(page, 'Linen Shirt');
  await choose(page, 'Blue', 'M');
  await sandbox.member(ann, {
    stock: { title: 'Linen Shirt', variant: 'Blue/M', left: 0 },
  });
  await buy(page).click();
  await expect(popup(page)).toContainText('The product is out of stock.');
  await pressOk(page);
  await choose(page, 'Blue', 'M');
  await expect(at(page, 'select_drawer_error')).toHaveText('The product is out of stock');
  await buy(page).click();
  await page.goBack();
  await expect(buy(page)).toBeHidden();
  await expect(addButton(page)).toBeVisible();
  expect(await sandbox.requests('insertCartItem')).toHaveLength(1);
});

test('a double tap on a product opens its page, and nothing on it', async ({ page }) => {
  await signedIn(page);
  await openProducts(page);
  await doubleTap(page.getByTestId('_0_image'));
  await expect(addButton(page)).toBeVisible();
  await expect(at(page, 'full_screen')).toBeHidden();
  await addButton(page).click();
  await expect(buy(page, 'select_option_drawer')).toBeVisible();
});

test('a mouse turns the pictures too, and a click opens the one in sight', async ({ page }) => {
  await signedIn(page);
  await device(page, 'open', 'productDetailScreen', { id: 9, fkUser: 2003, idPlimMerchant: 9003 });
  await expect(at(page, 'position')).toHaveText('1/8');
  await page.mouse.move(350, 200);
  await page.mouse.down();
  await page.mouse.move(150, 205, { steps: 8 });
  await page.mouse.up();
  await expect(at(page, 'position')).toHaveText('2/8');
  await expect(at(page, 'full_screen')).toBeHidden();
  await page.getByRole('button', { name: 'Picture 2/8 in full' }).click();
  await expect(at(page, 'full_screen_position')).toHaveText('2/8');
});

test('an enlarged picture fills the window also after that was turned', async ({ page }) => {
  await signedIn(page);
  await device(page, 'open', 'productDetailScreen', { id: 9, fkUser: 2003, idPlimMerchant: 9003 });
  await page.getByRole('button', { name: 'Picture 1/8 in full' }).click();
  const pictures = at(page, 'full_screen');
  await pictures.waitFor();
  const turned = { width: 844, height: 390 };
  await page.setViewportSize(turned);
  await expect.poll(() => pictures.boundingBox()).toEqual({ x: 0, y: 0, ...turned });
});

test('a page ends where its long description is cut', async ({ page }) => {
  await signedIn(page);
  await openProducts(page);
  await findProduct(page, 'Linen Shirt');
  const below = await at(page, 'product_description_seeMoreButton').evaluate((button) => {
    let area = button.parentElement!;
    while (!/auto|scroll/.test(getComputedStyle(area).overflowY)) area = area.parentElement!;
    const end = area.scrollHeight - area.scrollTop + area.getBoundingClientRect().top;
    return end - button.getBoundingClientRect().bottom;
  });
  expect(below).toBeLessThan(40);
});
