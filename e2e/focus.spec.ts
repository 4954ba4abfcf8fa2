import type { Locator, Page } from '@playwright/test';
import {
  atRest,
  device,
  expect,
  type HeldAnswer,
  signedIn,
  simulate,
  stopClock,
  tab,
  test,
} from './journey';

const at = (page: Page, id: string) => page.getByTestId(id);
const viewAll = 'enter_amount_screen_card_list_button_view_all';
const next = 'footer_next_button';
const coupon = 'payment_confirm_coupon_select_button';
const pay = 'payment_confirm_you_will_pay_button_payment_confirm_button';
const drawer = 'pin_drawer';

async function press(part: Locator) {
  await part.focus();
  await part.press('Enter');
}
const confirm = (page: Page) => press(page.getByText('OK', { exact: true }));
async function enterPin(page: Page, pin: string) {
  await expect(at(page, drawer)).toBeFocused();
  await page.keyboard.type(pin);
}

/** The server says no to a button that was disabled until then. */
async function refuse(page: Page, answer: HeldAnswer) {
  await answer.asked();
  await atRest(page);
  await answer.comes();
  await confirm(page);
}

type Refusals = Record<'form' | 'payment', HeldAnswer>;
type End = (page: Page, refusals: Refusals) => Promise<void>;

/** What a member opens on the way through a payment, how it ends, and where the focus is then. */
const steps: [string, opener: string, end: End, focused: string][] = [
  [
    'a popup tells why a button, disabled until then, led nowhere',
    next,
    (page, { form }) => refuse(page, form),
    next,
  ],
  ['a screen opens', next, () => Promise.resolve(), 'header_title'],
  [
    'a card is chosen',
    viewAll,
    (page) => press(page.getByRole('dialog').getByRole('radio').first()),
    viewAll,
  ],
  [
    'a coupon is chosen',
    coupon,
    async (page) => {
      await press(at(page, '{coupon_item_0}'));
      await press(at(page, 'coupon_confirm_redeem_button'));
    },
    coupon,
  ],
  ['the PIN drawer is left', pay, (page) => page.keyboard.press('Escape'), pay],
  [
    'a payment is refused',
    pay,
    async (page, { payment }) => {
      await enterPin(page, '1234');
      await refuse(page, payment);
    },
    pay,
  ],
  [
    'a PIN is wrong, and the drawer is left',
    pay,
    async (page) => {
      await enterPin(page, '0000');
      await expect(page.getByText('PIN is invalid.')).toBeVisible();
      await expect(at(page, drawer)).toBeFocused();
      await page.keyboard.press('Shift+Tab');
      await expect(at(page, `${drawer}_keyboard_numeric_delete`)).toBeFocused();
      await page.keyboard.press('Tab');
      await expect(at(page, `${drawer}_close_button`)).toBeFocused();
      await page.keyboard.press('Enter');
    },
    pay,
  ],
  [
    'a payment is done',
    pay,
    async (page) => {
      await enterPin(page, '1234');
      await expect(at(page, 'payment_amount')).toBeVisible();
    },
    'header_title',
  ],
];

test('whatever closes or opens, the keyboard goes on from there', async ({ page, sandbox }) => {
  const refusal = { answer: { statusCode: 'broken', message: 'Not now' } };
  const refusals = {
    form: await sandbox.hold({ operation: 'getMerchantQrCodePaymentForm', ...refusal }),
    payment: await sandbox.hold({ operation: 'conductRavloPayment', ...refusal }),
  };
  await simulate(page, { camera: {} });
  await signedIn(page);
  await device(page, 'open', 'scanQRCode');
  await device(page, 'holdCode', 'HARBOURCOFFEE0001');
  const amount = at(page, 'enter_amount_screen_text_input_amount');
  // It takes the focus by itself, and would take it from what comes next.
  await expect(amount).toBeFocused();
  await amount.fill('40');
  for (const [what, opener, end, focused] of steps)
    await test.step(what, async () => {
      await press(at(page, opener));
      await end(page, refusals);
      await expect(page.getByRole('dialog')).toHaveCount(0);
      await expect(at(page, focused).last()).toBeFocused();
    });
});

test('who goes to a field before the first one takes the focus stays there', async ({ page }) => {
  await signedIn(page);
  await stopClock(page);
  await device(page, 'open', 'changePasswordScreen');
  const field = page.getByPlaceholder('Enter new password');
  await field.focus();
  await page.clock.runFor(2_000);
  await expect(field).toBeFocused();
});

test('who leaves a screen by Escape goes on from what opened it', async ({ page }) => {
  await signedIn(page);
  await device(page, 'open', 'MoreTab');
  const opener = at(page, 'more-screen_faqs');
  await press(opener);
  // Nothing there takes the focus by itself but the heading.
  await expect(at(page, 'header_title')).toBeFocused();
  await page.keyboard.press('Escape');
  await expect(opener).toBeFocused();
});

test('a row that leads to another tab leads the keyboard there', async ({ page }) => {
  await signedIn(page);
  // Nearer than the new page is the tab that the member has come by.
  await press(tab(page, 'more'));
  for (const [row, heading] of [
    ['wallet', 'Wallet'],
    ['messages', 'Messages'],
  ] as const) {
    await press(at(page, `more-screen_${row}`));
    await expect(at(page, 'header_title').filter({ hasText: heading })).toBeFocused();
    await press(tab(page, 'more'));
  }
});
