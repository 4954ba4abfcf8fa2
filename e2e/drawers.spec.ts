import { openDrawer, showStory } from '../scripts/showStory.mjs';
import { atRest, catalogue, doubleTap, expect, openCatalogue, stopClock, test } from './journey';

test.use(catalogue);

test.beforeEach(async ({ page }) => {
  await openCatalogue(page);
});

test('several things can be chosen by keys alone', async ({ page }) => {
  const drawer = page.getByRole('dialog');
  const ticked = drawer.getByRole('checkbox', { checked: true });
  const press = async (...keys: string[]) => {
    for (const key of keys) await page.keyboard.press(key);
  };
  await showStory(page, 'Drawers/SelectionDrawers/SeveralChoices');
  await press('Tab', 'Enter');
  await expect(drawer).toBeFocused();
  // Past the close button, to the first choice and the second.
  await press('Tab', 'Tab', 'Space', 'Tab', 'Enter');
  await expect(ticked).toHaveCount(2);
  await press('Space');
  await expect(ticked).toHaveCount(1);
  await press('Escape');
  await expect(drawer).toBeHidden();
  await expect(page.getByText('Open Drawer')).toBeFocused();
});

test('a date is turned by keys, and each wheel is one stop on the way', async ({ page }) => {
  await showStory(page, 'Inputs/DateTimePicker/Birthday');
  await page.getByText('MM/DD/YYYY').click();
  await page.getByRole('spinbutton', { name: 'Month' }).focus();
  await page.keyboard.type('mar');
  await page.keyboard.press('Tab');
  await page.keyboard.type('9');
  await page.keyboard.press('Tab');
  await page.keyboard.type('1990');
  await page.getByText('Done').click();
  await expect(page.getByText('03/09/1990')).toBeVisible();
});

test('a row that is pressed twice is chosen once, and the drawer opens with it again', async ({
  page,
}) => {
  await showStory(page, 'Drawers/SelectionDrawers/SingleChoice');
  await openDrawer(page);
  await doubleTap(page.getByText('Credit Card'));
  await expect(page.getByRole('dialog')).toBeHidden();
  await openDrawer(page);
  await expect(page.getByRole('radio', { checked: true })).toHaveText('Credit Card');
});

test('a long list opens at what is chosen, and a search shows its finds from the top', async ({
  page,
}) => {
  const search = page.getByRole('searchbox');
  await showStory(page, 'Drawers/SelectionDrawers/Searched');
  await openDrawer(page);
  await search.fill('island 250');
  await page.getByText('Island 250').click();
  await expect(page.getByRole('dialog')).toBeHidden();
  await openDrawer(page);
  await expect(page.getByText('Island 250')).toBeInViewport();
  await search.fill('island 1');
  await expect(page.getByText('Island 1', { exact: true })).toBeInViewport();
  await search.press('Escape');
  await expect(page.getByRole('dialog')).toBeHidden();
});

for (const [story, opener] of [
  ['Payment/PinDrawer/Pay', 'Pay 5.00'],
  ['Drawers/Sheet/FitsItsContent', 'Open the sheet'],
] as const)
  test(`a double tap doesn’t close what it opened: ${story}`, async ({ page }) => {
    await showStory(page, story);
    const { x, y, width, height } = (await page.getByText(opener).boundingBox())!;
    await stopClock(page);
    for (const pause of [150, 600]) {
      await page.touchscreen.tap(x + width / 2, y + height / 2);
      await expect(page.getByRole('dialog')).toBeVisible();
      await page.clock.runFor(pause);
    }
    await atRest(page);
    await expect(page.getByRole('dialog')).toBeVisible();
  });
