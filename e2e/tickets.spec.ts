import type { Page } from '@playwright/test';
import {
  ann,
  asGuest,
  at,
  device,
  doubleTap,
  enterPin,
  expect,
  expectTrueResult,
  leaveResult,
  offline,
  payWhileOffline,
  signedIn,
  signIn,
  simulate,
  tab,
  test,
} from './journey';
import { codeOnScreen } from './readCode';

test.use({ home: ['featured-contents'] });

const button = (page: Page, text: string) => page.getByText(text, { exact: true });
const payButton = (page: Page) => at(page, 'ticket-confirmation_button_payment_confirm_button');
const total = (page: Page) => at(page, 'ticket-confirmation_total_value');
const more = (page: Page, index: number) => at(page, `ticket_to_buy_${index}_plus_icon`);
const field = (page: Page, kind: string) => at(page, `user_information_buy_product_${kind}`);

const tickets = { fkUser: 2001, idPlims: 9001, groupID: 9, linqoType: 15, linqogroup: 15 };

/** Leads Ann to the figures of one ticket. */
async function confirm(page: Page) {
  await signedIn(page);
  await device(page, 'open', 'ticketsListToBuyScreen', tickets);
  await more(page, 0).click();
  await button(page, 'Buy').click();
  await button(page, 'Next').click();
  await expect(total(page)).toHaveText('BSD 25.00');
}

test('a member buys three tickets for a friend, and shows one at the door', async ({
  page,
  sandbox,
}) => {
  await signedIn(page);
  await device(page, 'open', 'ticketsListToBuyScreen', tickets);
  await button(page, 'Buy').click();
  await expect(page.getByText('You must choose at least one ticket')).toBeVisible();
  await more(page, 0).click();
  await more(page, 0).click();
  await more(page, 1).click();
  await button(page, 'Buy').click();

  await expect(field(page, 'EMAIL')).toHaveValue(ann);
  await field(page, 'FIRST_NAME').fill('Cleo');
  await field(page, 'LAST_NAME').fill('');
  await button(page, 'Next').click();
  await expect(page.getByText('Last Name is required.')).toBeVisible();
  await field(page, 'LAST_NAME').fill('Moss');
  await field(page, 'NUMBER').fill('31');
  await button(page, 'Next').click();
  await expect(total(page)).toHaveText('BSD 62.50');
  await page.goBack();
  await expect(field(page, 'NUMBER')).toHaveValue('31');
  await button(page, 'Next').click();

  await expect(total(page)).toHaveText('BSD 62.50');
  await doubleTap(payButton(page));
  await enterPin(page, '0000');
  await expect(page.getByText('PIN is invalid.')).toBeVisible();
  await enterPin(page, '12344');
  await expect(at(page, 'payment_amount')).toHaveText('BSD 62.50');
  expect(await expectTrueResult(page, sandbox)).toMatchObject({ to: 'Harbour Coffee' });

  await leaveResult(page);
  await tab(page, 'wallet').click();
  await page.getByRole('tab', { name: 'Tickets' }).click();
  await expect(at(page, 'ticket-item')).toHaveCount(6);
  await at(page, 'ticket-item').first().click();
  await expect(page.getByText('Cleo')).toBeVisible();
  const code = await codeOnScreen(page);
  await expect(at(page, 'ticket-detail_value')).toHaveText(code);

  // There may be no connection at the door.
  await page.goBack();
  await simulate(page, { network: offline });
  await at(page, 'ticket-item').first().click();
  expect(await codeOnScreen(page)).toBe(code);
});

test('the number of tickets that is being typed stands above the keyboard', async ({ page }) => {
  await signedIn(page);
  await device(page, 'open', 'ticketsListToBuyScreen', tickets);
  await simulate(page, { keyboardHeight: 340 });
  const number = at(page, 'ticket_to_buy_0_quantity_number');
  await number.click();
  // What stands at the screen's foot comes up with the keyboard.
  await expect
    .poll(async () => {
      const [typed, foot] = await Promise.all([
        number.boundingBox(),
        button(page, 'Buy').boundingBox(),
      ]);
      return !!typed && !!foot && foot.y < 926 - 340 && typed.y + typed.height < foot.y;
    })
    .toBe(true);
});

test('a ticket that costs more by now is paid at the price that is shown', async ({
  page,
  sandbox,
}) => {
  await confirm(page);
  const dearer = { result: [{ id: 20010, title: 'Junkanoo Night', price: 30 }] };
  for (let times = 0; times < 2; times += 1)
    await sandbox.change({ operation: 'getCategoryDetail', answer: dearer });
  await payButton(page).click();
  await enterPin(page);
  await expect(page.getByText('The price has changed. Please check it again.')).toBeVisible();
  await button(page, 'OK').click();
  await expect(total(page)).toHaveText('BSD 30.00');
  expect(await sandbox.ledger()).toEqual([]);
});

test('a ticket of a later page is bought, also when the list was loaded anew', async ({
  page,
  sandbox,
}) => {
  const list = (first: number, size: number) =>
    sandbox.change({
      operation: 'getCategoryDetail',
      answer: {
        result: Array.from({ length: size }, (_, row) => {
          const id = first + row;
          return { id, title: `No. ${id}`, price: 10 };
        }),
      },
    });
  const reload = () => page.getByRole('button', { name: 'Refresh' }).dispatchEvent('click');
  await signedIn(page);
  await list(1, 20);
  await device(page, 'open', 'ticketsListToBuyScreen', tickets);
  await more(page, 0).click();
  await list(101, 20);
  await reload();
  await button(page, 'No. 101').waitFor();
  await button(page, 'Buy').click();
  await field(page, 'FIRST_NAME').waitFor();

  // It isn't for sale any more.
  await page.goBack();
  await list(201, 1);
  await reload();
  await button(page, 'No. 201').waitFor();
  await button(page, 'Buy').click();
  await expect(page.getByText('You must choose at least one ticket')).toBeVisible();
});

test('no ticket is bought without a connection, and one when it is back', async ({
  page,
  sandbox,
}) => {
  await confirm(page);
  await payWhileOffline(page, sandbox, payButton(page));
  const paid = await sandbox.hold({ operation: 'orderTicket' });
  await page.keyboard.type('1234');
  await paid.asked();
  await page.goBack();
  await paid.comes();
  await expect(at(page, 'payment_amount')).toHaveText('BSD 25.00');
  expect(await sandbox.ledger()).toHaveLength(1);
});

async function openAsGuest(page: Page, tile: string) {
  await asGuest(page);
  await button(page, tile).first().click();
}

test('what a guest has chosen of a merchant’s tickets is there after signing in', async ({
  page,
}) => {
  await openAsGuest(page, 'Tickets');
  await more(page, 0).click();
  await button(page, 'Buy').click();
  await signIn(page);
  await expect(field(page, 'FIRST_NAME')).toHaveValue('Ann');
  await button(page, 'Next').click();
  await expect(total(page)).toHaveText('BSD 25.00');
});

test('a guest who picks one of a merchant’s coupons finds them again after signing in', async ({
  page,
}) => {
  await openAsGuest(page, 'Coupons');
  const add = at(page, 'coupon_0_right_button');
  await add.click();
  await signIn(page);
  await add.click();
  await expect(page.getByText('This coupon was already added to your wallet.')).toBeVisible();
});
