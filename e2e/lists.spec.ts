import type { Page } from '@playwright/test';
import { showStory } from '../scripts/showStory.mjs';
import { atRest, catalogue, expect, openCatalogue, test } from './journey';

test.use(catalogue);

test('a list of 2,000 draws what is near its window, also after a screen above it', async ({
  page,
}) => {
  const rows = page.getByTestId('row');
  const few = async () => expect(await rows.count()).toBeLessThan(60);
  /** The numbers of the rows that can be seen. */
  const shown = () =>
    rows.evaluateAll((all) =>
      all
        .map((row) => ({ ...row.getBoundingClientRect().toJSON(), text: row.textContent }))
        .filter(({ top, bottom }) => top < window.innerHeight && bottom > 200)
        .map(({ text }) => Number(text.slice('Row '.length)))
        .sort((one, other) => one - other),
    );

  await page.goto('/?story=Lists/List/TwoThousandRows&alone');
  await expect(rows.first()).toBeVisible();
  await page.mouse.move(200, 600);
  for (let step = 0; step < 30; step += 1) {
    await page.mouse.wheel(0, 900);
    await atRest(page);
    await few();
  }
  await expect.poll(async () => (await shown())[0]).toBeGreaterThan(300);
  const before = await shown();

  for (const way of ['Open a screen above', 'Open one and turn the rows round']) {
    await page.getByText(way, { exact: true }).click();
    await expect(rows.first()).toBeHidden();
    await atRest(page);
    await few();
    await page.getByText('Back to the list').click();
    await expect(rows.first()).toBeVisible();
    await few();
    if (way === 'Open a screen above') expect(await shown()).toEqual(before);
  }
  // The last one of 2,000 came to stand where the first one was.
  await expect.poll(async () => (await shown())[0]).toBeGreaterThan(1_500);
});

/** Moves a finger from one height to another. */
async function swipe(page: Page, from: number, to: number) {
  const device = await page.context().newCDPSession(page);
  let timestamp = Date.now() / 1000;
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', y?: number) =>
    device.send('Input.dispatchTouchEvent', {
      type,
      // As quick as a finger, however slow the machine is.
      timestamp: (timestamp += 0.016),
      touchPoints: y === undefined ? [] : [{ x: 200, y }],
    });
  await touch('touchStart', from);
  for (let step = 1; step <= 10; step += 1) {
    await touch('touchMove', from + ((to - from) * step) / 10);
  }
  await touch('touchEnd');
}

test('a list is refreshed by a finger, a key and a mouse, but never by scrolling', async ({
  page,
}) => {
  const first = page.getByText('Payment 1', { exact: true });
  async function loaded(count: number) {
    await expect(page.getByTestId('told')).toHaveText(`Loaded ${count} times, chosen: none`);
    await expect(page.getByRole('progressbar')).toHaveCount(0);
  }
  await openCatalogue(page);
  await showStory(page, 'Lists/VerticalList/Pages');
  await expect(first).toBeVisible();

  await swipe(page, 200, 240);
  // A busy browser may drop a touch.
  await expect(async () => {
    await swipe(page, 800, 300);
    await expect(first).not.toBeInViewport({ timeout: 5_000 });
  }).toPass();
  await expect(async () => {
    await swipe(page, 200, 880);
    await expect(first).toBeInViewport({ timeout: 5_000 });
  }).toPass();
  await atRest(page);
  await loaded(1);

  await swipe(page, 200, 400);
  await loaded(2);
  await page.keyboard.press('Tab');
  await page.keyboard.press('Enter');
  await loaded(3);
  await page.mouse.move(200, 200);
  await page.mouse.down();
  await page.mouse.move(200, 400, { steps: 5 });
  await page.mouse.up();
  await loaded(4);
});

test('what could not be loaded is tried again, and never called empty', async ({ page }) => {
  const rows = page.getByTestId('row');
  const tryAgain = page.getByText('Try Again', { exact: true });
  await openCatalogue(page);
  await showStory(page, 'Lists/VerticalList/Failing');
  await tryAgain.click();
  await expect(rows).toHaveCount(10);
  await expect(tryAgain).toBeVisible();
  await tryAgain.click();
  await expect(rows).toHaveCount(20);
  await expect(page.getByText('No payments yet')).toBeHidden();
});
