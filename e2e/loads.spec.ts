import type { Page } from '@playwright/test';
import {
  ann,
  at,
  atRest,
  device,
  doubleTap,
  enterPin,
  expect,
  expectTrueResult,
  leaveResult,
  popup,
  pressOk,
  signedIn,
  stopClock,
  tab,
  test,
} from './journey';
import { codeOnScreen } from './readCode';

const amountField = (page: Page) => at(page, 'load_card_enter_amount_text_input_amount');
const loadButton = (page: Page) => page.getByTestId(/^load_\w+_button_button$/);
const cash = { tokenValue: 'card-1001-0', accountType: 'VP', last4: '5526', balance: 2450.75 };

/** From Home's shortcut to the amount. */
async function chooseSource(page: Page, index: number, target?: object) {
  await signedIn(page);
  await device(page, 'open', 'paymentMethod', { initTargetCardLoadAtStore: target });
  await at(page, `payment_method_card_list_item_${index}`).click();
  await amountField(page).waitFor();
}

test('the cash card is loaded from Sand Dollars, after a wrong PIN', async ({ page, sandbox }) => {
  await chooseSource(page, 0);
  // It rests only once all is typed, however slowly that goes.
  await stopClock(page);
  await amountField(page).pressSequentially('2000');
  await page.clock.resume();
  await expect(at(page, 'load_card_you_will_pay')).toHaveText('BSD 20.25');
  expect(await sandbox.requests('getTransferFeeInfo')).toHaveLength(1);
  await loadButton(page).click();
  await enterPin(page, '0000');
  await expect(page.getByText('PIN is invalid.')).toBeVisible();
  await enterPin(page);
  const movement = await expectTrueResult(page, sandbox);
  expect(movement).toMatchObject({ from: 'card-1001-1', to: 'card-1001-0', left: 2_025 });
});

test('a store loads a card, and refunds to it, by the code on the screen', async ({
  page,
  sandbox,
}) => {
  await signedIn(page);
  for (const [route, params, title] of [
    ['loadInStore', { targetCard: cash }, 'You loaded'],
    ['refundWidget', { card: cash }, 'You have received a refund'],
  ] as const) {
    await device(page, 'open', route, params);
    const code = await codeOnScreen(page);
    await sandbox.member(ann, { loadAtStore: { amount: 30, code } });
    await expect(at(page, 'payment_amount')).toHaveText('BSD 30.00');
    await expect(at(page, 'payment_label_status')).toHaveText(title);
    await leaveResult(page);
  }
  expect(await sandbox.ledger()).toMatchObject([
    { what: 'cash', to: cash.tokenValue, arrived: 3_000 },
    { what: 'refund', to: cash.tokenValue, arrived: 3_000 },
  ]);
});

const menu = 'payment_method_exclusive_to_qwv_screen_load_with';

const saving = 'card-1001-3';

for (const [from, to] of [
  [saving, cash.tokenValue],
  [cash.tokenValue, saving],
] as const)
  test(`money is exchanged at the rate that is shown, from ${from} to ${to}`, async ({
    page,
    sandbox,
  }) => {
    await sandbox.member(ann, { savingCard: 50_000 });
    await signedIn(page);
    await tab(page, 'wallet').click();
    await page.getByText('USD Saving Card').waitFor();
    if (from === saving) {
      await device(page, 'open', 'paymentMethodExclusiveToQWV', {
        initTargetCardLoadAtStore: cash,
      });
      await at(page, `${menu}_exchange_pressable`).click();
    } else {
      await device(page, 'open', 'paymentMethod', { interactionType: 'loadToSavingCard' });
      await at(page, 'payment_method_card_list_item_0').click();
    }
    await expect(at(page, 'load_card_exchange_rate')).toHaveText('Exchange rate: 1');
    await amountField(page).pressSequentially('4000');
    await expect(at(page, 'load_card_you_will_pay')).toHaveText('BSD 40.25');
    const tell = (estimatedExchangeRate: number, youPay: number) => {
      const result = { estimatedExchangeRate, estimatedFee: 0.25, youPay, youGet: 40 };
      return sandbox.change({ operation: 'getEstimateLoad', answer: { result }, times: 'every' });
    };
    // Whoever agrees to one rate pays at no other.
    for (const [rate, pays] of [
      [2, 80.25],
      [1, 40.25],
    ] as const) {
      await tell(rate, pays);
      await loadButton(page).click();
      await enterPin(page);
      await expect(popup(page)).toContainText('price has changed');
      await pressOk(page);
      await expect(at(page, 'load_card_you_will_pay')).toHaveText(`BSD ${pays}`);
    }
    expect(await sandbox.ledger()).toEqual([]);
    // It is the same as long as no cent is another.
    await tell(1.0000001, 40.250004);
    await loadButton(page).click();
    await enterPin(page);
    expect(await expectTrueResult(page, sandbox)).toMatchObject({ from, to, left: 4_025 });
  });

test('whole points become money on the cash card', async ({ page, sandbox }) => {
  await sandbox.member(ann, { points: 1500.5 });
  await signedIn(page);
  await device(page, 'open', 'paymentMethodExclusiveToQWV', { initTargetCardLoadAtStore: cash });
  await at(page, `${menu}_points_pressable`).click();
  await amountField(page).pressSequentially('99');
  await amountField(page).blur();
  await expect(page.getByText('The minimum point amount is 100')).toBeVisible();
  await at(page, 'load_with_points_use_maximum').click();
  await expect(at(page, 'load_card_you_will_pay')).toHaveText('BSD 15.00');
  await loadButton(page).click();
  await enterPin(page);
  expect(await expectTrueResult(page, sandbox)).toMatchObject({ from: 'points', arrived: 1_500 });
});

test('a one-time code confirms a load, however often its button was touched', async ({
  page,
  sandbox,
}) => {
  await page.clock.install();
  await signedIn(page);
  const targetCard = { tokenValue: 'card-1001-2', accountType: 'CC' };
  await device(page, 'open', 'loadFromAnotherCard', { sourceCard: cash, targetCard });
  await amountField(page).pressSequentially('4000');
  await doubleTap(loadButton(page));
  // The field takes the digits by itself.
  await expect(at(page, 'load_from_another_card')).toBeFocused();
  await page.clock.fastForward(31_000);
  await page.getByText('Resend', { exact: true }).tap();
  await expect(page.getByText(/^Resend OTP in/)).toBeVisible();
  await expect(at(page, 'load_from_another_card')).toBeFocused();
  const fee = await sandbox.hold({ operation: 'getBrevioFeeLoad' });
  await page.keyboard.type('4711');
  await fee.asked();
  await page.goBack();
  await atRest(page);
  await expect(amountField(page)).toBeVisible();
  await fee.comes();
  expect(await expectTrueResult(page, sandbox)).toMatchObject({ to: targetCard.tokenValue });
});
