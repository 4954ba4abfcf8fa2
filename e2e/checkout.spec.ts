/*
 * Takes the member's carts through checkout: how an order is sent, which card pays, the PIN and
 * the result. The journeys start from `openCarts`, enter a cart with `checkOut`, and mostly read
 * three things: the shipping line, the total and whether the PIN drawer is open. The sandbox
 * changes carts, fails or holds requests behind the back of the page. Its ledger and its recorded
 * requests then tell what was really paid or sent, whatever the screen says.
 */
import type { Page } from '@playwright/test';
import {
  ann,
  at,
  device,
  doubleTap,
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
  simulate,
  test,
} from './journey';

const payButton = (page: Page) => at(page, 'order_confirmation_button_payment_confirm_button');
const total = (page: Page) => at(page, 'order_confirmation_total_value');
const shipping = (page: Page) => at(page, 'shipping_info_id');
const drawer = (page: Page) => at(page, 'pin_drawer');

/**
 * These are places in the list and don't stay with a shop: once the first cart is paid, the
 * pharmacy moves up to cart_0.
 */
const [coffee, pharmacy] = ['cart_0', 'cart_1'];

/** One of the member's carts: a coffee shop's, or that of a pharmacy that only delivers. */
const checkOut = (page: Page, cart = coffee) => at(page, `${cart}_checkout_button`).click();

async function openCarts(page: Page) {
  await signedIn(page);
  await device(page, 'open', 'shoppingCartScreen');
}

/**
 * Goes through the delivery form and the address search inside it, confirms both, and ends back on
 * the order, where the address has to be shown.
 */
async function deliverTo(page: Page, address: string) {
  await at(page, 'shipping_method_delivery').click();
  await at(page, 'delivery_information_address_button').click();
  // Types just the beginning and picks the full address from what is offered: 'Bay Street, Nassau,
  // Bahamas' is searched for as 'Bay Street'.
  await at(page, 'delivery_address_address').fill(address.slice(0, 10));
  await page.getByText(address).click();
  await at(page, 'delivery_address_button_payment_confirm_button').click();
  await expect(at(page, 'delivery_information_address')).toHaveText(address);
  await at(page, 'delivery_information_button_payment_confirm_button').click();
  await expect(shipping(page)).toContainText(address);
}
const street = 'Bay Street, Nassau, Bahamas';

test('a delivery is paid by cash card: once, after its address and the right PIN', async ({
  page,
  sandbox,
}) => {
  await openCarts(page);
  await checkOut(page, pharmacy);
  // Pressed before any shipping method is chosen, which has to lead to a message instead of the
  // PIN.
  await payButton(page).click();
  await expect(popup(page)).toHaveText('Please select the shipping method');
  await pressOk(page);
  await deliverTo(page, street);
  // Two quick taps may open one payment at most; the result at the end is checked against the
  // sandbox.
  await doubleTap(payButton(page));
  // A wrong PIN leaves the drawer open, so the right one can be entered without pressing Pay
  // again.
  await enterPin(page, '9999');
  await expect(page.getByText('PIN is invalid.')).toBeVisible();
  await enterPin(page);
  await expect(at(page, 'payment_amount')).toHaveText('BSD 5.49');
  const paid = { from: 'card-1001-0', to: 'Island Pharmacy' };
  expect(await expectTrueResult(page, sandbox)).toMatchObject(paid);
});

test('a pickup is paid by credit card with a coupon', async ({ page, sandbox }) => {
  await openCarts(page);
  await checkOut(page);
  await expect(shipping(page)).toContainText('1 Main Street, Nassau');
  await shipping(page).click();
  await at(page, 'pickup_information_store_location_picker_time_picker').click();
  await page.getByText('8 Harbour Road, Nassau').click();
  await at(page, 'pickup_information_pickup_confirm_button').click();
  await expect(shipping(page)).toContainText('8 Harbour Road, Nassau');

  await page.getByText('Credit/Debit Card *5600').click();
  await at(page, 'order_confirmation_order_summary_coupon_select_button').click();
  // The braces are part of the test id.
  await at(page, '{coupon_item_0}').click();
  await at(page, 'coupon_confirm_redeem_button').click();
  await expect(total(page)).toHaveText('BSD 53.71');
  await payButton(page).click();
  await enterPin(page);
  // The amount paid has to be the total that was shown before Pay was pressed, with the coupon
  // taken off.
  await expect(at(page, 'payment_amount')).toHaveText('BSD 53.71');
  const paid = { from: 'card-1001-2', to: 'Harbour Coffee' };
  expect(await expectTrueResult(page, sandbox)).toMatchObject(paid);
});

test('an order goes where the screen says, also if that changes as it is paid', async ({
  page,
  sandbox,
}) => {
  await openCarts(page);
  await checkOut(page);
  await deliverTo(page, street);
  // A trial waits until the button can be pressed, but doesn't press it. The clicks by script
  // below do no such waiting.
  await payButton(page).click({ trial: true });
  // With two fingers.
  await payButton(page).evaluate((button: HTMLElement) => {
    // Both clicks happen in one go, with no time in between for an answer: the payment has begun
    // when the delivery form is opened.
    button.click();
    document.querySelector<HTMLElement>('[data-testid="shipping_info_id"]')!.click();
  });
  await at(page, 'delivery_information_input_fullName').fill('Ben Knowles');
  await at(page, 'delivery_information_button_payment_confirm_button').click();
  await expect(shipping(page)).toContainText('Ben Knowles');
  // The first press must not bring up the PIN for an order that has been changed since; Pay has to
  // be pressed anew.
  await expect(drawer(page)).toBeHidden();
  await payButton(page).click();
  await enterPin(page);
  await expect(at(page, 'payment_amount')).toBeVisible();
  // Looks at what was sent, since the screen could show the new name while the request still
  // carried the old one.
  const [request] = await sandbox.requests('paymentCart');
  expect(JSON.stringify(request?.variables)).toContain('Ben Knowles');
});

/**
 * Changes the cart in the sandbox while the page knows nothing of it, as if it had been done
 * elsewhere.
 */
const sellOut = (sandbox: Sandbox) =>
  sandbox.member(ann, { cart: { title: 'Rum Cake', stock: 0 } });
const takeOne = (sandbox: Sandbox) =>
  sandbox.member(ann, { cart: { title: 'Rum Cake', quantity: 1 } });

test('what has changed meanwhile isn’t paid for before it was shown', async ({ page, sandbox }) => {
  await openCarts(page);
  await checkOut(page);
  await expect(shipping(page)).toBeVisible();
  // First case: the cart changes before Pay is pressed, so the check has to stop the payment ahead
  // of the PIN.
  await takeOne(sandbox);
  await payButton(page).click();
  await expect(popup(page)).toContainText('Your cart has been changed.');
  await expect(drawer(page)).toBeHidden();
  await pressOk(page);

  await expect(at(page, `${coffee}_price`)).toHaveText('BSD 37.60');
  await checkOut(page);
  // The total follows the new price: 37.60 and a tenth of it, 3.76, make 41.36.
  await expect(total(page)).toHaveText('BSD 41.36');
  await payButton(page).click();
  await expect(drawer(page)).toBeVisible();
  // Second case: the cart changes while the PIN drawer is already open, so the payment has to be
  // refused after the PIN.
  await sellOut(sandbox);
  await enterPin(page);
  await expect(popup(page)).toContainText('Your cart has been changed.');
  await pressOk(page);
  await expect(page.getByText('The product is out of stock')).toBeVisible();
  // An empty ledger shows that neither attempt took any money.
  expect(await sandbox.ledger()).toEqual([]);
});

test('a total whose fee didn’t come isn’t shown as 0.00, and is asked for before the PIN', async ({
  page,
  sandbox,
}) => {
  const summary = (part: string) => at(page, `order_confirmation_order_summary_${part}`);
  await openCarts(page);
  await checkOut(page);
  await expect(shipping(page)).toBeVisible();
  // Set up before the other card is chosen, as that choice is what asks for the fee.
  await sandbox.change({ operation: 'getUserProcessingFee', status: 500 });
  await page.getByText('Credit/Debit Card *5600').click();
  await pressOk(page);
  // A dash stands for a total that isn't known, while the subtotal, which needs no fee, stays in
  // sight.
  await expect(summary('total_value')).toHaveText('–');
  await expect(summary('sub_total_container')).toContainText('BSD 55.60');
  // This press fetches the missing fee and goes no further, so that the member sees 63.17 before
  // being asked for the PIN.
  await payButton(page).click();
  await expect(summary('total_value')).toHaveText('BSD 63.17');
  await expect(drawer(page)).toBeHidden();
});

test('a cart whose payment is in doubt isn’t paid twice', async ({ page, sandbox }) => {
  await openCarts(page);
  await checkOut(page);
  await expect(shipping(page)).toBeVisible();
  // The payment is carried out, but its answer gets lost, so the page can't know how it ended.
  await sandbox.change({ operation: 'paymentCart', drop: 'after' });
  await payButton(page).click();
  await enterPin(page);
  await expect(page.getByText('We could not confirm this payment.')).toBeVisible();
  await page.getByText('Close', { exact: true }).click();
  await payButton(page).click();
  await expect(popup(page)).toContainText('Your cart has been paid.');
  await pressOk(page);
  // The paid cart has left the list, and the other one has taken its place.
  await expect(at(page, `${coffee}_merchant_name`)).toHaveText('Island Pharmacy');
  expect(await sandbox.ledger()).toHaveLength(1);
});

test('Back leaves every step as it was, and what was chosen for a cart to that cart', async ({
  page,
  sandbox,
}) => {
  await openCarts(page);
  await checkOut(page);
  await expect(shipping(page)).toBeVisible();
  await at(page, 'shipping_method_delivery').click();
  await at(page, 'delivery_information_input_fullName').fill('Ben Knowles');
  await at(page, 'delivery_information_address_button').click();
  // Typed but not picked from the list, so going back must not take it for an address.
  await at(page, 'delivery_address_address').fill('Nowhere');
  await page.goBack();
  await expect(at(page, 'delivery_information_input_fullName')).toHaveValue('Ben Knowles');
  await expect(at(page, 'delivery_information_address')).toHaveText('Enter your address');
  await page.goBack();
  // The form was left without being confirmed, so the order is still a pickup at the first shop.
  await expect(shipping(page)).toContainText('1 Main Street, Nassau');

  await deliverTo(page, street);
  await page.goBack();
  await checkOut(page, pharmacy);
  await expect(payButton(page)).toBeEnabled();
  // What was chosen for the coffee shop must not appear on the pharmacy's order.
  await expect(shipping(page)).toBeHidden();
  await page.goBack();
  await checkOut(page);
  await expect(shipping(page)).toContainText(street);

  const check = await sandbox.hold({ operation: 'validateCartVersionForUser' });
  await payButton(page).click();
  // Waits until the request has reached the sandbox, so that Back is pressed while the check is
  // still under way.
  await check.asked();
  await page.goBack();
  // The answer comes after the member has left, and must not open the PIN drawer over another
  // screen.
  await check.comes();
  await expect(drawer(page)).toBeHidden();
});

test('cards that couldn’t be told hold up no payment for good', async ({ page, sandbox }) => {
  await openCarts(page);
  await sandbox.change({ operation: 'getWalletCards', status: 500 });
  await checkOut(page);
  // The cards are asked for again here; after that the payment goes its usual way.
  await page.getByText('Try Again', { exact: true }).click();
  await payButton(page).click();
  await enterPin(page);
  await expectTrueResult(page, sandbox);
});

test('a payment that is begun without a connection goes on once there is one', async ({
  page,
  sandbox,
}) => {
  await openCarts(page);
  await checkOut(page);
  await expect(shipping(page)).toBeVisible();
  await simulate(page, { network: offline });
  await payButton(page).click();
  await expect(page.getByText('Internet connection lost')).toBeVisible();
  await simulate(page, { network: online });
  // Pay isn't pressed a second time: the payment that was begun has to bring up the PIN by itself.
  await enterPin(page);
  await expect(at(page, 'payment_amount')).toHaveText('BSD 61.16');
  await expectTrueResult(page, sandbox);
});

test('Pay finds out by itself how an order can be sent, and a time that nobody chose moves on', async ({
  page,
  sandbox,
}) => {
  // Installed before the application loads, so that the time it proposes can be moved on later.
  await page.clock.install();
  await openCarts(page);
  await sandbox.change({ operation: 'getDeliveryOptionConfig', status: 500 });
  await checkOut(page);
  await expect(total(page)).toBeVisible();
  await expect(shipping(page)).toBeHidden();
  // The delivery options failed to load, so this press has to ask for them again before it can
  // open the drawer.
  await payButton(page).click();
  await expect(drawer(page)).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(drawer(page)).toBeHidden();

  const before = await shipping(page).textContent();
  // Forty minutes pass without a choice by the member, so the proposed time has to change along
  // with them.
  await page.clock.fastForward('40:00');
  await expect(shipping(page)).not.toHaveText(before ?? '');
  await payButton(page).click();
  await enterPin(page);
  await expectTrueResult(page, sandbox);
});

test('who has to sign in again meanwhile still has the order sent as was chosen', async ({
  page,
  sandbox,
}) => {
  await openCarts(page);
  await checkOut(page);
  await deliverTo(page, street);
  const check = await sandbox.hold({ operation: 'validateCartVersionForUser' });
  await payButton(page).click();
  await check.asked();
  // The session ends while the check is held, so the page comes upon it in the middle of a
  // payment.
  await sandbox.member(ann, { endSessions: true });
  await check.comes();
  await signIn(page);
  await expect(shipping(page)).toContainText(street);
});

test('places that could not be loaded are no empty list, and can be asked for again', async ({
  page,
  sandbox,
}) => {
  await openCarts(page);
  // Two failures: the first meets the pickup form, the second the list of places. 'Try Again' is
  // the third request and succeeds.
  await sandbox.change({ operation: 'getBusinessLocation', status: 500, times: 2 });
  await checkOut(page);
  await at(page, 'shipping_method_pickup').click();
  await expect(popup(page)).toBeVisible();
  await pressOk(page);
  await at(page, 'pickup_information_store_location_picker_time_picker').click();
  await expect(page.getByText('Sorry, there is an issue loading the page.')).toBeVisible();
  await page.getByText('Try Again', { exact: true }).click();
  await expect(page.getByText('8 Harbour Road, Nassau')).toBeVisible();
});
