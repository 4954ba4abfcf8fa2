import type { Page } from '@playwright/test';
import { openDrawer, showStory } from '../scripts/showStory.mjs';
import { catalogue, expect, openCatalogue, simulate, test } from './journey';

const screen = { width: 360, height: 640 };
const keyboardHeight = 260;

test.use({ ...catalogue, viewport: screen });

test.beforeEach(async ({ page }) => {
  await openCatalogue(page);
  await simulate(page, { keyboardHeight });
});

const showsAboveKeyboard = (page: Page, testID: string) =>
  expect
    .poll(async () => {
      const { y = 0, height = 0 } = (await page.getByTestId(testID).boundingBox()) ?? {};
      return y > 0 && y + height <= screen.height - keyboardHeight;
    })
    .toBe(true);

test('an amount is judged by a balance that comes later, and Next stands above the keyboard', async ({
  page,
}) => {
  await showStory(page, 'Inputs/FormScreens/Amount');
  const amount = page.getByTestId('amount_text_input_amount');
  await expect(amount).toBeFocused();
  await showsAboveKeyboard(page, 'button');
  await page.keyboard.type('30000');
  await expect(page.getByText('Insufficient fund to proceed.')).toBeVisible();
  await page.getByText('Max').tap();
  await expect(amount).toHaveValue('250.00');
  await page.getByText('Next').tap();
  await expect(page.getByTestId('button_loading_indicator')).toBeVisible();
});

test('each field of a long form comes into sight as the keyboard leads to it', async ({ page }) => {
  await showStory(page, 'Inputs/FormScreens/Address');
  await page.getByTestId('phone_phone_input').click();
  // Without a keyboard on the screen, Enter would submit.
  await showsAboveKeyboard(page, 'button');
  for (const field of ['street', 'city']) {
    await page.keyboard.press('Enter');
    await showsAboveKeyboard(page, field);
  }
  // What is chosen from a list needs no keyboard, which makes room.
  await page.keyboard.press('Enter');
  await expect(page.getByTestId('island')).toBeInViewport({ ratio: 1 });
  await page.getByTestId('zip').click();
  await showsAboveKeyboard(page, 'zip');
  await page.keyboard.press('Enter');
  await showsAboveKeyboard(page, 'note');
  await page.getByText('Save').tap();
  await expect(page.getByTestId('firstName')).toBeFocused();
  await showsAboveKeyboard(page, 'firstName_message_error');
});

test("why a sheet refuses an entry is in sight between the keyboard and the sheet's footer", async ({
  page,
}) => {
  await simulate(page, { keyboardHeight: 300 });
  await showStory(page, 'Paying/Discounts/Points');
  await openDrawer(page);
  await page.getByTestId('point_redemption_drawer_point_input').fill('9999');
  await expect(page.getByText('Use up to 1,250 points')).toBeInViewport({ ratio: 1 });
});
