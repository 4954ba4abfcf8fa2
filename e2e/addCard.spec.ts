import type { Page } from '@playwright/test';
import { at, device, expect, signedIn, simulate, tab, test } from './journey';

const newCard = (page: Page) => at(page, 'wallet_cards_list_item_3');

/** With the tab key alone. */
async function goTo(page: Page, id: string) {
  const field = at(page, id);
  for (let step = 0; step < 10; step += 1) {
    if (await field.evaluate((element) => element === document.activeElement)) return;
    await page.keyboard.press('Tab');
  }
  await expect(field).toBeFocused();
}

test('a credit card is added by keyboard alone, and a wrong digit is mended in its place', async ({
  page,
  sandbox,
}) => {
  await signedIn(page);
  await tab(page, 'wallet').click();
  await at(page, 'wallet_add_cards').click();
  await page.getByText('Credit/Debit Card', { exact: true }).click();
  await expect(page.getByText('New Providence')).toBeVisible();

  const number = at(page, 'credit_card_number');
  await goTo(page, 'credit_card_number');
  await page.keyboard.type('5555555595554444');
  await expect(number).toHaveValue('5555 5555 9555 4444');
  for (let step = 0; step < 8; step += 1) await page.keyboard.press('ArrowLeft');
  await page.keyboard.press('Backspace');
  await page.keyboard.type('2');
  await expect(number).toHaveValue('5555 5555 2555 4444');

  const entries = { expiry: '1249', cvv: '123', name: 'Ann Rolle', street: '12 Bay Street' };
  for (const [field, text] of Object.entries(entries)) {
    await goTo(page, `credit_card_${field}`);
    await page.keyboard.type(text);
  }
  await page.keyboard.press('Enter');
  await expect(page.getByText(/^Your card is being reviewed/)).toBeVisible();
  await expect(newCard(page)).toContainText('4444');
  const [{ variables } = {}] = await sandbox.requests('addCreditCard');
  expect(variables).toMatchObject({
    input: { cardNum: '5555555525554444', cardExpiry: '2049-12', island: 'New Providence' },
  });
});

test('a card that the camera has read comes to the form, and its photos and checks go along', async ({
  page,
  sandbox,
}) => {
  const passes = {
    frontScreen: true,
    frontPhotocopy: true,
    backScreen: true,
    backPhotocopy: false,
  };
  const read = { owner: 'Ann Rolle', number: '4242424242424242', cvv: '123', passes };
  const images = { frontImage: 'AAAA', backImage: 'BBBB' };
  const paymentCard = { ...read, ...images, expiry: { month: 12, year: 2049 } };
  await signedIn(page);
  await simulate(page, { paymentCard });
  await tab(page, 'wallet').click();
  await at(page, 'wallet_add_cards').click();
  await page.getByText('Credit/Debit Card', { exact: true }).click();
  await expect(page.getByText('New Providence')).toBeVisible();
  await expect(at(page, 'credit_card_expiry')).toHaveValue('12/49');
  await at(page, 'credit_card_street').fill('12 Bay Street');
  await page.keyboard.press('Enter');
  await expect(page.getByText(/^Your card is being reviewed/)).toBeVisible();
  const [{ variables } = {}] = await sandbox.requests('addCreditCard');
  expect(variables).toMatchObject({
    input: {
      cardNum: read.number,
      frontSide: { base64: 'AAAA' },
      backSide: { base64: 'BBBB' },
      ocrFrontScreenCheck: 'PASS',
      ocrBackPhotocopyCheck: 'FAIL',
    },
  });
});

test('a card is verified by what was charged to it, which a wrong amount tells nothing of', async ({
  page,
}) => {
  await signedIn(page);
  await device(page, 'open', 'verifyCreditCardScreen', { cardToken: 'card-1001-2' });
  const amount = at(page, 'verify_card_text_input_amount');
  await expect(amount).toBeFocused();
  await page.keyboard.type('130');
  await page.keyboard.press('Enter');
  await expect(page.getByText(/You have 2 times left/)).toBeVisible();
  await amount.fill('1.25');
  await page.keyboard.press('Enter');
  await expect(page.getByText('Your card is ready to use.')).toBeVisible();
  await expect(tab(page, 'wallet')).toBeVisible();
});

test('a field that is pushed down by what is said of the last one still takes the touch', async ({
  page,
}) => {
  await page.setViewportSize({ width: 360, height: 640 });
  await simulate(page, { keyboardHeight: 260 });
  await signedIn(page);
  await device(page, 'open', 'creditCardInformationScreen');
  await at(page, 'credit_card_cvv').tap();
  await page.keyboard.type('12');
  await at(page, 'credit_card_name').tap();
  await expect(page.getByText('Please enter at least 3 characters.')).toBeVisible();
  await expect(at(page, 'credit_card_name')).toBeFocused();
  await page.getByRole('button', { name: 'Country' }).tap({ position: { x: 40, y: 4 } });
  await expect(page.getByText('Name on Card is required.')).toBeVisible();
  await expect(page.getByRole('heading', { name: 'Select Country' })).toBeVisible();
});
