import type { Page } from '@playwright/test';
import {
  at,
  device,
  enterPin,
  expect,
  expectTrueResult,
  popup,
  pressOk,
  signedIn,
  test,
} from './journey';

test.use({ home: ['featured-merchants', 'featured-contents'] });

/** Pays the store on the screen, and gives who was paid. */
async function pay(page: Page) {
  await at(page, 'store_PAY').click();
  await at(page, 'enter_amount_screen_text_input_amount').fill('12');
  await at(page, 'footer_next_button').click();
  await at(page, 'payment_confirm_you_will_pay_button_payment_confirm_button').click();
  await enterPin(page);
  await expect(at(page, 'payment_amount')).toBeVisible();
}

test('a member finds a store on the home tab, and pays whom they see', async ({
  page,
  sandbox,
}) => {
  await signedIn(page);
  await page.getByText('Business Card', { exact: true }).click();
  await page.getByRole('button', { name: 'Harbour Coffee' }).click();
  await expect(at(page, 'store_name')).toHaveText('Harbour Coffee');
  await pay(page);
  expect((await expectTrueResult(page, sandbox)).to).toBe('Harbour Coffee');
});

test('a store whose answers come late takes no other’s place', async ({ page, sandbox }) => {
  await signedIn(page);
  const late = ['getInfoMerchant', 'getCampaigns', 'getPromotions'];
  const answers = await Promise.all(late.map((operation) => sandbox.hold({ operation })));
  await device(page, 'open', 'storeDetailScreen', { fkUser: 2001, idPlims: 9001 });
  await Promise.all(answers.map((answer) => answer.asked()));
  await at(page, 'store_back').click();
  await device(page, 'open', 'storeDetailScreen', { fkUser: 2004, idPlims: 9004 });
  await expect(at(page, 'store_name')).toHaveText('Conch Kitchen');
  await Promise.all(answers.map((answer) => answer.comes()));
  await expect(at(page, 'store_name')).toHaveText('Conch Kitchen');
  await pay(page);
  expect((await expectTrueResult(page, sandbox)).to).toBe('Conch Kitchen');
});

test('a mouse moves a store’s offers aside as a finger does, and takes none of them', async ({
  page,
  sandbox,
}) => {
  await signedIn(page);
  await device(page, 'open', 'storeDetailScreen', { fkUser: 2001, idPlims: 9001 });
  await expect(at(page, 'store_campaign_1')).not.toBeInViewport({ ratio: 1 });
  await at(page, 'store_campaign_0_add').hover();
  await page.mouse.down();
  await page.mouse.move(20, 520, { steps: 6 });
  await page.mouse.up();
  await expect(at(page, 'store_campaign_1')).toBeInViewport({ ratio: 1 });
  expect(await sandbox.requests('addSpecialToWallet')).toEqual([]);
});

test('two errors at once can be read, and leave the screen free', async ({ page, sandbox }) => {
  await signedIn(page);
  const answers = await Promise.all(
    ['getInfoMerchant', 'getCampaigns'].map((operation) =>
      sandbox.hold({ operation, status: 400 }),
    ),
  );
  await device(page, 'open', 'storeDetailScreen', { fkUser: 2004, idPlims: 9004 });
  await Promise.all(answers.map((answer) => answer.asked()));
  await Promise.all(answers.map((answer) => answer.comes()));
  const card = popup(page).locator('xpath=ancestor::*[contains(@style, "opacity")][1]');
  await expect(card).toHaveCSS('opacity', '1');
  await pressOk(page);
  await at(page, 'store_back').click();
  await expect(at(page, 'store_name')).toBeHidden();
});
