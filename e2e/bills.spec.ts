import type { Page } from '@playwright/test';
import {
  ann,
  at,
  atRest,
  device,
  doubleTap,
  enter,
  enterPin,
  expect,
  leaveResult,
  offline,
  online,
  type Sandbox,
  signedIn,
  signInButton,
  simulate,
  tab,
  test,
} from './journey';

test.use({ home: ['services'] });

/** On the newest screen: those below it stay drawn. */
const newest = (page: Page, text: string) => page.getByText(text, { exact: true }).last();
const field = (page: Page, placeholder: string) => page.getByPlaceholder(placeholder);
const heading = (page: Page, title: string) => page.getByRole('heading').getByText(title);

/** From Home to the biller's first screen. */
async function openBiller(page: Page, name: string) {
  await signedIn(page);
  await page.getByText('Pay Bills').click();
  await page.getByRole('searchbox').fill(name.slice(0, -2));
  await page.keyboard.press('Enter');
  await page.getByRole('button', { name, exact: true }).click();
}

/** What the member enters for each biller until the amount. */
const billers: [name: string, enter: (page: Page) => Promise<void>][] = [
  ['Coral Gas', async (page) => field(page, 'Bill Number').fill('INV-9')],
  [
    'Harbour Court',
    async (page) => {
      await field(page, 'e.g 123456/1234').fill('123456/1234');
      await newest(page, 'Next').click();
      await page.getByText('Court Fees').click();
    },
  ],
  [
    'Reef Cable',
    async (page) => {
      await field(page, 'Enter account number').fill('100-200');
      await newest(page, 'Next').click();
    },
  ],
  [
    'Reef Mobile',
    async (page) => {
      await field(page, 'Enter account number').fill('5550100');
      await newest(page, 'Next').click();
    },
  ],
  [
    'Island Power',
    async (page) => {
      await page.getByTestId('BplBillCheckScreen_orderNumber').fill('12345');
      await page.getByTestId('BplBillCheckScreen_locationNumber').fill('7');
      await newest(page, 'Next').click();
      await field(page, 'Enter email').fill(ann);
      await newest(page, 'Next').click();
    },
  ],
];

async function payTwenty(page: Page) {
  await page.getByTestId(/text_input_amount$/).fill('20.00');
  await newest(page, 'Next').click();
  await expect(page.getByText('Subtotal')).toBeVisible();
}

for (const [name, enter] of billers)
  test(`a member finds ${name} and pays a bill there, once`, async ({ page, sandbox }) => {
    await openBiller(page, name);
    await enter(page);
    await payTwenty(page);
    await doubleTap(newest(page, 'Pay'));
    await enterPin(page, '12344');
    await expect(heading(page, 'Successful Payment')).toBeVisible();
    const [movement, ...others] = await sandbox.ledger();
    expect(others).toEqual([]);
    expect(movement).toMatchObject({ from: 'card-1001-0', to: name, arrived: 2_000 });
    await expect(newest(page, `BSD ${(movement!.left / 100).toFixed(2)}`)).toBeVisible();
  });

async function confirmCable(page: Page) {
  await openBiller(page, 'Reef Cable');
  await billers[2]![1](page);
  await payTwenty(page);
}
const paid = async (sandbox: Sandbox) => (await sandbox.ledger()).length;

test('nothing is paid without a connection, nor for a bill that was paid meanwhile', async ({
  page,
  sandbox,
}) => {
  await confirmCable(page);
  await simulate(page, { network: offline });
  await newest(page, 'Pay').click();
  await enterPin(page);
  await expect(page.getByText(/connection is unstable/).first()).toBeVisible();
  await simulate(page, { network: online });
  await sandbox.member(ann, { owes: { number: '100200', amount: 0 } });
  await enterPin(page);
  await newest(page, 'OK').click();
  await expect(heading(page, 'Payment Details')).toBeVisible();
  await expect(page.getByText('BSD 0.00')).toBeVisible();
  expect(await paid(sandbox)).toBe(0);
});

test('a slow payment holds the member until it is done, and the way back leads past it', async ({
  page,
  sandbox,
}) => {
  await confirmCable(page);
  const answer = await sandbox.hold({ operation: 'payOrder' });
  await newest(page, 'Pay').click();
  await enterPin(page);
  await answer.asked();
  await page.goBack();
  await answer.comes();
  await expect(heading(page, 'Successful Payment')).toBeVisible();
  await leaveResult(page);
  await expect(page.getByText('Pay Bills')).toBeVisible();
  expect(await paid(sandbox)).toBe(1);
});

const failure = { answer: { status: 400, statusCode: 'closed' } };
for (const [ending, change, told] of [
  ['success', {}, 'BSD 20.00'],
  ['failure', failure, 'An error has occurred during the process.'],
] as const)
  test(`no message and no link covers the ${ending} of a payment that nobody has read yet`, async ({
    page,
    sandbox,
  }) => {
    await confirmCable(page);
    const answer = await sandbox.hold({ operation: 'payOrder', ...change });
    await newest(page, 'Pay').click();
    await enterPin(page);
    await answer.asked();
    const push = () => device(page, 'push', { data: { pushType: '33', moneySpent: '9' } });
    await push();
    await device(page, 'openLink', 'ondalo://app?type=admin/coupons');
    await atRest(page);
    await expect(page.getByText('Subtotal')).toBeVisible();
    await answer.comes();
    await expect(at(page, 'pin_drawer')).toBeHidden();
    await push();
    await atRest(page);
    await expect(page.getByText(told).last()).toBeVisible();
    await expect(page.getByText('BSD 9.00')).toBeHidden();
    // Only what stands in front is left: what comes after it may take a while to be drawn.
    await expect(async () => {
      if (await page.getByText(told).last().isVisible()) await page.keyboard.press('Escape');
      await expect(page.getByText('BSD 9.00')).toBeVisible({ timeout: 1_000 });
    }).toPass();
  });

test('a message that was pressed beside a PIN is nothing to the next member', async ({
  page,
  sandbox,
}) => {
  await confirmCable(page);
  await newest(page, 'Pay').click();
  await at(page, 'pin_drawer').waitFor();
  await device(page, 'push', { data: { pushType: '28', transactionId: '7' } });
  await device(page, 'pressNotification');
  await sandbox.member(ann, { endSessions: true });
  await device(page, 'push', { data: { pushType: '57' } });
  await signInButton(page).waitFor();
  await enter(page, 'ben@example.com');
  await signInButton(page).click();
  await expect(tab(page, 'home')).toBeVisible();
});

test('a double tap opens one screen, and presses nothing on it', async ({ page }) => {
  const twice = (text: string) => doubleTap(newest(page, text));
  await signedIn(page);
  await twice('Pay Bills');
  await expect(page.getByText('Coral Gas')).toBeVisible();
  await expect(heading(page, 'All Providers')).toBeVisible();
  await page.getByText('Coral Gas').click();
  await billers[0]![1](page);
  await page.getByTestId(/text_input_amount$/).fill('20.00');
  await twice('Next');
  await expect(page.getByText('Subtotal')).toBeVisible();
  await expect(page.getByTestId('pin_drawer')).toBeHidden();
  await twice('Pay');
  await expect(page.getByTestId('pin_drawer')).toBeVisible();
});
