import type { Page, Route } from '@playwright/test';
import {
  ann,
  at,
  atRest,
  device,
  doubleTap,
  enter,
  enterPin,
  expect,
  expectTrueResult,
  offline,
  online,
  popup,
  pressOk,
  type Sandbox,
  signedIn,
  signIn,
  signInButton,
  signOut,
  simulate,
  tab,
  test,
} from './journey';

const payButton = (page: Page) =>
  at(page, 'payment_confirm_you_will_pay_button_payment_confirm_button');
const total = (page: Page) => at(page, 'payment_confirm_you_will_pay_total_value');
const result = (page: Page) => at(page, 'payment_amount');
const drawer = (page: Page) => at(page, 'pin_drawer');

type Way = {
  /** In front of the camera; none for a store. */
  code?: string;
  card?: string;
  takeOff?: (page: Page) => Promise<void>;
  operation: string;
  /** 40 when left out. */
  amount?: string;
  /** Of that amount. */
  total: string;
};

const creditCard = 'Credit/Debit Card *5600';
async function takeGiftCard(page: Page) {
  await page.getByTestId(/^payment_confirm(_summary)?_gift_card_select_button$/).click();
  await at(page, 'gift_card_item_0').click();
  await at(page, 'gift_card_confirm_button').click();
}
async function takeCoupon(page: Page) {
  await at(page, 'payment_confirm_coupon_select_button').click();
  await at(page, '{coupon_item_0}').click();
  await at(page, 'coupon_confirm_redeem_button').click();
}
async function takePoints(page: Page) {
  await at(page, 'payment_confirm_point_select_button').click();
  await at(page, 'point_redemption_drawer_confirm_redeem_button').click();
}

const ways: Record<string, Way> = {
  'by a merchant’s code': {
    code: 'HARBOURCOFFEE0001',
    operation: 'payWithMerchantQrCode',
    total: '40.00',
  },
  'by a till’s code': { code: 'IP001', operation: 'payWithMerchantDeviceQrCode', total: '36.00' },
  'with a gift card': {
    code: 'HARBOURCOFFEE0001',
    takeOff: takeGiftCard,
    operation: 'conductRavloPayment',
    total: '15.00',
  },
  'with points at a till': {
    code: 'HC001',
    takeOff: takePoints,
    operation: 'conductRavloPayment',
    total: '25.00',
  },
  'by credit card with a coupon and points': {
    code: 'HARBOURCOFFEE0001',
    card: creditCard,
    async takeOff(page) {
      await takeCoupon(page);
      await takePoints(page);
    },
    operation: 'paymentRavloLegacy',
    total: '19.63',
  },
  'by credit card at a till': {
    code: 'IP001',
    card: creditCard,
    operation: 'ravloV27ByTerminal',
    total: '37.19',
  },
  'in a store with a gift card': {
    takeOff: takeGiftCard,
    operation: 'paymentRavloLegacy',
    total: '15.00',
  },
};

/** Leads a member from the code to the figures of a payment. */
async function confirm(page: Page, way: Way) {
  await simulate(page, { camera: {} });
  await signedIn(page);
  if (way.code) {
    await device(page, 'open', 'scanQRCode');
    await device(page, 'holdCode', way.code);
  } else await device(page, 'open', 'paymentAtStoreEnterAmountScreen', { storeId: 2001 });
  await at(page, 'enter_amount_screen_text_input_amount').fill(way.amount ?? '40');
  await at(page, 'footer_next_button').click();
  await expect(payButton(page)).toBeVisible();
  if (way.card) await page.getByText(way.card).click();
  await way.takeOff?.(page);
  await expect(total(page)).toHaveText(`BSD ${way.total}`);
}

/** What has left the member's cards. */
const spent = async (sandbox: Sandbox) =>
  (await sandbox.ledger())
    .filter(({ from }) => from.startsWith('card-'))
    .map(({ left }) => (left / 100).toFixed(2));

const unconfirmed = 'We could not confirm this payment.';

for (const [name, way] of Object.entries(ways))
  test(`a member pays ${name}: once, and what was shown`, async ({ page, sandbox }) => {
    await confirm(page, way);
    await doubleTap(payButton(page));
    await enterPin(page, '12344');
    await expect(result(page)).toHaveText(`BSD ${way.total}`);
    await expectTrueResult(page, sandbox);
  });

const cut = (route: Route) => route.abort('connectionreset');
const breakOff = (route: Route) =>
  route.fulfill({ json: { errors: [{ message: 'Broken' }], data: {} } });

for (const [what, name, isCarriedOut, end] of [
  ['a request', 'by a merchant’s code', false, cut],
  ['an answer', 'with a gift card', true, cut],
  ['an answer with an error', 'by credit card at a till', true, breakOff],
] as const)
  test(`${what} that is lost leaves a payment unconfirmed`, async ({ page, sandbox }) => {
    const way = ways[name]!;
    await confirm(page, way);
    await page.route('**/graphql', async (route) => {
      if (!route.request().postData()?.includes(way.operation)) return route.continue();
      if (isCarriedOut) await route.fetch();
      await end(route);
    });
    await payButton(page).click();
    await enterPin(page);
    await expect(page.getByText(unconfirmed)).toBeVisible();
    await page.getByText('Close', { exact: true }).click();
    expect(await spent(sandbox)).toEqual(isCarriedOut ? [way.total] : []);
  });

const byCode = ways['by a merchant’s code']!;
const pays = byCode.operation;

test('a payment leaves the browser once, whatever becomes of its connection', async ({
  page,
  sandbox,
}) => {
  await confirm(page, byCode);
  // Before an answer begins: from there on, no browser sends anything again.
  await sandbox.change({ operation: pays, drop: 'before', times: 'every' });
  await payButton(page).click();
  await enterPin(page);
  await expect(page.getByText(unconfirmed)).toBeVisible();
  expect(await sandbox.requests(pays)).toHaveLength(1);
});

test('a payment that the server finishes late turns up in the transactions by itself', async ({
  page,
  sandbox,
}) => {
  await page.clock.install();
  await confirm(page, byCode);
  let finish = async () => {};
  await page.route('**/graphql', async (route) => {
    if (!route.request().postData()?.includes(pays)) return route.continue();
    finish = async () => void (await route.fetch());
    await cut(route);
  });
  await payButton(page).click();
  await enterPin(page);
  await page.getByText('View Transactions').click();
  await expect(at(page, 'transaction_item').first()).toBeVisible();
  const late = page.getByText('-BSD 40.00');
  await expect(late).toBeHidden();
  await finish();
  expect(await spent(sandbox)).toEqual(['40.00']);
  await page.clock.fastForward(60_000);
  await expect(late).toBeInViewport();
});

const byCreditCard = ways['by credit card at a till']!;

test('a connection that is lost during a payment doesn’t hide that it is unconfirmed', async ({
  page,
  sandbox,
}) => {
  await confirm(page, byCode);
  await page.route('**/graphql', async (route) => {
    if (!route.request().postData()?.includes(pays)) return route.continue();
    await route.fetch();
    await simulate(page, { network: offline });
    await cut(route);
  });
  await payButton(page).click();
  await enterPin(page);
  await expect(page.getByText(unconfirmed)).toBeVisible();
  await atRest(page);
  await page.getByText('Close', { exact: true }).click();
  await simulate(page, { network: online });
  // The next press asks for the figures, not for a PIN.
  await payButton(page).click();
  await expect(total(page)).toHaveText('BSD 40.00');
  expect(await spent(sandbox)).toEqual(['40.00']);
});

test('nobody gives a PIN for what the chosen card can’t pay', async ({ page }) => {
  await confirm(page, { ...byCode, amount: '200', total: '200.00' });
  await page.getByText('Sand Dollar Card *5563').click();
  await expect(total(page)).toHaveText('BSD 200.00');
  await payButton(page).click();
  await expect(page.getByText('Insufficient fund to proceed.')).toBeVisible();
  await expect(drawer(page)).toBeHidden();
});

test('nothing leads away from a payment under way, and its end is shown', async ({
  page,
  sandbox,
}) => {
  await confirm(page, byCode);
  const paid = await sandbox.hold({ operation: pays });
  await payButton(page).click();
  await enterPin(page);
  await paid.asked();
  await page.keyboard.press('Escape');
  await expect(drawer(page)).toBeHidden();
  await device(page, 'openLink', 'ondalo://app?type=admin/storeDetail&fkUser=2001');
  await device(page, 'open', 'HomeTab');
  await paid.comes();
  await expect(result(page)).toHaveText('BSD 40.00');
  expect(await spent(sandbox)).toEqual(['40.00']);
});

for (const [what, operation, answer, way, before, now] of [
  ['fee', 'getUserProcessingFee', { feeInfo: { totalFee: 0.5 } }, byCreditCard, '36.50', '37.19'],
  [
    'discount',
    'getInfoMerchant',
    { fkUser: 2001, plimName: 'Harbour Coffee', storeDiscount: 10 },
    { operation: 'paymentRavloLegacy' },
    '36.00',
    '40.00',
  ],
] as const)
  test(`a ${what} that has changed is charged only once it was shown`, async ({
    page,
    sandbox,
  }) => {
    await sandbox.change({ operation, answer: { result: answer } });
    await confirm(page, { ...way, total: before });
    await payButton(page).click();
    await enterPin(page);
    await page.getByText('OK', { exact: true }).click();
    expect(await spent(sandbox)).toEqual([]);
    await expect(total(page)).toHaveText(`BSD ${now}`);
    await payButton(page).click();
    await enterPin(page);
    await expect(result(page)).toHaveText(`BSD ${now}`);
    await expectTrueResult(page, sandbox);
  });

for (const [place, code] of [
  ['by a merchant’s code', 'HARBOURCOFFEE0001'],
  ['in a store', undefined],
] as const)
  test(`a gift card that was spent on another phone pays no more than it has ${place}`, async ({
    page,
    sandbox,
  }) => {
    await confirm(page, { code, takeOff: takeGiftCard, operation: '', total: '15.00' });
    await sandbox.member(ann, { redeemAtTill: { code: 'GC-100100-4711', amount: 20 } });
    await payButton(page).click();
    await enterPin(page);
    await page.getByText('OK', { exact: true }).click();
    expect(await spent(sandbox)).toEqual([]);
    await expect(total(page)).toHaveText('BSD 35.00');
    await payButton(page).click();
    await enterPin(page);
    await expect(result(page)).toHaveText('BSD 35.00');
    await expectTrueResult(page, sandbox);
  });

test('what is shown as paid is what was charged', async ({ page, sandbox }) => {
  const form = { result: { paymentAmount: 40, grandTotal: 38 } };
  const operation = 'getMerchantQrCodePaymentForm';
  await sandbox.change({ operation, answer: form, times: 'every' });
  await confirm(page, { ...byCode, total: '38.00' });
  await payButton(page).click();
  await enterPin(page);
  await expect(result(page)).toHaveText('BSD 40.00');
  await expectTrueResult(page, sandbox);
});

test('the card that is marked is the card that pays, however late the figures of another', async ({
  page,
  sandbox,
}) => {
  await confirm(page, byCode);
  const fee = await sandbox.hold({ operation: 'getUserProcessingFee' });
  await page.getByText(creditCard).click();
  await expect(payButton(page)).toBeDisabled();
  await page.getByText('Sand Dollar Card').click();
  await expect(total(page)).toHaveText('BSD 40.00');
  await fee.comes();
  await expect(total(page)).toHaveText('BSD 40.00');
  await payButton(page).click();
  await enterPin(page);
  await expect(result(page)).toHaveText('BSD 40.00');
  const [request] = await sandbox.requests('paymentRavloLegacy');
  expect(request?.variables).toMatchObject({ input: { sourceCardToken: 'card-1001-1' } });
});

test('who has gone back is not led on by a late answer', async ({ page, sandbox }) => {
  const form = await sandbox.hold({ operation: 'getMerchantQrCodePaymentForm' });
  await simulate(page, { camera: {} });
  await signedIn(page);
  await device(page, 'open', 'scanQRCode');
  await device(page, 'holdCode', 'HARBOURCOFFEE0001');
  await at(page, 'enter_amount_screen_text_input_amount').fill('40');
  await at(page, 'footer_next_button').click();
  await form.asked();
  await device(page, 'open', 'HomeTab');
  await form.comes();
  await expect(payButton(page)).toBeHidden();
});

test('a session that ends pays nothing, and the same member goes on after the sign-in', async ({
  page,
  sandbox,
}) => {
  await confirm(page, byCode);
  const form = await sandbox.hold({ operation: 'getMerchantQrCodePaymentForm' });
  await payButton(page).click();
  await form.asked();
  await sandbox.member(ann, { endSessions: true });
  await form.comes();
  await signIn(page);
  await expect(total(page)).toHaveText('BSD 40.00');
  expect(await spent(sandbox)).toEqual([]);
  await payButton(page).click();
  await enterPin(page);
  await expect(result(page)).toHaveText('BSD 40.00');
});

test('who closes the application during a payment is told of it, and nobody else is', async ({
  page: closed,
  context,
  sandbox,
}) => {
  await confirm(closed, byCode);
  const paid = await sandbox.hold({ operation: pays });
  await payButton(closed).click();
  await enterPin(closed);
  await paid.asked();
  await closed.close();

  const page = await context.newPage();
  await signedIn(page, 'hector@example.com');
  await signOut(page);
  await signedIn(page);
  await expect(page.getByText('We could not confirm your payment')).toBeVisible();
  await paid.comes();
  // A lost connection is what most answers are lost of.
  await simulate(page, { network: offline });
  await page.reload();
  await expect(page.getByText('We could not confirm your payment')).toBeVisible();
  await simulate(page, { network: online });
  await page.getByText('View Transactions').click();
  await expect.poll(() => spent(sandbox)).toEqual(['40.00']);
  await page.reload();
  await expect(at(page, 'bottom_tab_home')).toBeVisible();
  await expect(page.getByText('We could not confirm your payment')).toBeHidden();
});

test('who is signed out during a payment is told of it, and the next member isn’t', async ({
  page,
  sandbox,
}) => {
  await confirm(page, byCode);
  const paid = await sandbox.hold({ operation: pays });
  await payButton(page).click();
  await enterPin(page);
  await paid.asked();
  await device(page, 'push', { data: { pushType: '35' } });
  await pressOk(page);
  await paid.comes();
  await enter(page, 'hector@example.com');
  await signInButton(page).click();
  await expect(tab(page, 'home')).toBeVisible();
  await atRest(page);
  await expect(result(page)).toBeHidden();
  await expect(popup(page)).toBeHidden();
  await signOut(page);
  await enter(page);
  await signInButton(page).click();
  await expect(popup(page)).toHaveText(/^Your payment of .+ went through/);
  expect(await spent(sandbox)).toEqual(['40.00']);
});

test('who comes back to a payment that went through isn’t led to pay it again', async ({
  page,
  sandbox,
}) => {
  await confirm(page, byCode);
  const paid = await sandbox.hold({ operation: pays });
  await payButton(page).click();
  await enterPin(page);
  await paid.asked();
  await device(page, 'push', { data: { pushType: '35' } });
  await pressOk(page);
  await paid.comes();
  await enter(page);
  await signInButton(page).click();
  await expect(popup(page)).toHaveText(/^Your payment of .+ went through/);
  await page.getByText('Close', { exact: true }).click();
  await expect(tab(page, 'home')).toBeVisible();
  await expect(payButton(page)).toBeHidden();
});

test('whatever another phone does to the cards, none pays in a store that the member hasn’t seen', async ({
  page,
  sandbox,
}) => {
  await signedIn(page);
  await tab(page, 'wallet').click();
  await expect(page.getByText('Sand Dollar').first()).toBeVisible();
  await sandbox.member(ann, { newCreditCard: true });
  await sandbox.member(ann, { newCashCard: 9_000 });
  const marked = page.getByRole('radio', { checked: true });

  await device(page, 'open', 'paymentAtStoreEnterAmountScreen', { storeId: 2001 });
  await at(page, 'enter_amount_screen_text_input_amount').fill('40');
  await page.getByText('Credit/Debit Card *5637').click();
  await at(page, 'footer_next_button').click();
  await expect(payButton(page)).toBeEnabled();
  await sandbox.member(ann, { removedCard: '5637' });
  await payButton(page).click();
  await enterPin(page);
  await expect(popup(page)).toHaveText('The account is invalid');
  await pressOk(page);
  await expect(popup(page)).toHaveText(/can no longer pay/);
  await pressOk(page);
  await expect(marked).toHaveText(/\*5674/);
  expect(await spent(sandbox)).toEqual([]);

  await at(page, 'footer_next_button').click();
  await payButton(page).click();
  await enterPin(page);
  await expect(result(page)).toHaveText('BSD 40.00');
  expect(await expectTrueResult(page, sandbox)).toMatchObject({ from: 'card-1001-4' });
});

test('a card chosen from the whole list comes into view, however far away', async ({ page }) => {
  await simulate(page, { camera: {} });
  await signedIn(page, 'hector@example.com');
  await device(page, 'open', 'paymentAtStoreEnterAmountScreen', { storeId: 2001 });
  await at(page, 'enter_amount_screen_card_list_button_view_all').click();
  const sheet = page.getByRole('dialog', { name: 'Payment Method' });
  const card = 'Credit/Debit Card *7561';
  await sheet.hover();
  while (!(await sheet.getByText(card).isVisible())) await page.mouse.wheel(0, 600);
  await sheet.getByText(card).click();
  await expect(sheet).toBeHidden();
  await expect(page.getByRole('radio', { checked: true }).getByText(card)).toBeInViewport();
});
