import type { Page } from '@playwright/test';
import { enterPin, expect, expectTrueResult, leaveResult, signedIn, test } from './journey';

test.use({ home: ['services'] });

/** On the newest screen: those below it stay drawn. */
const press = (page: Page, text: string) => page.getByText(text, { exact: true }).last().click();

async function pay(page: Page) {
  await page.getByText('Pay', { exact: true }).last().click();
  await enterPin(page);
  await expect(page.getByTestId('payment_amount')).toBeVisible();
}

test('a member tops up a phone by an amount, and buys a plan for a friend’s', async ({
  page,
  sandbox,
}) => {
  await signedIn(page);
  await press(page, 'Top Up');
  // What is typed gives way to what is pressed, though its field is only left then.
  await page.getByPlaceholder('Enter phone number').fill('2425550999');
  await press(page, 'Me');
  await press(page, 'BSD 20.00');
  await press(page, 'Next');
  await pay(page);
  expect(await expectTrueResult(page, sandbox)).toMatchObject({ to: 'Island Mobile' });
  const [topUp, ...more] = await sandbox.requests('conductPhoneTopupMinuteTransfer');
  expect(topUp?.variables).toMatchObject({ input: { phone: '+12425551001' } });
  expect(more).toEqual([]);

  await leaveResult(page);
  await page.reload();
  await press(page, 'Phone Plan');
  await press(page, 'Reef Telecom');
  // A number may be told without its plus.
  await page
    .getByText(/^\+?12425550177$/)
    .last()
    .click();
  await press(page, 'Next');
  await press(page, 'Buy Future Plan');
  // One level up, the plans are still there.
  await page.goBack();
  await press(page, 'A Day of Data');
  await page.getByText('Sand Dollar', { exact: false }).first().click();
  await pay(page);
  const [, plan] = await sandbox.ledger();
  expect(plan).toMatchObject({ from: 'card-1001-1', to: 'Reef Telecom', left: 300 });
  expect(await sandbox.requests('getMobilePlanServices')).toHaveLength(1);
});
