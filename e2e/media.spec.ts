import type { Page } from '@playwright/test';
import { openDrawer, showStory } from '../scripts/showStory.mjs';
import { catalogue, expect, openCatalogue, stopClock, test } from './journey';

test.use(catalogue);

async function swipeLeft(page: Page) {
  await page.mouse.move(350, 400);
  await page.mouse.down();
  await page.mouse.move(100, 400, { steps: 8 });
  await page.mouse.up();
}

test('a swipe leads on, but never from a picture that is zoomed', async ({ page }) => {
  const position = page.getByTestId('full_screen_image_position');
  const zoom = async () => {
    // Two presses too close to the ones before would count with them.
    await stopClock(page);
    await page.mouse.dblclick(200, 450);
    await page.clock.runFor(500);
    await page.clock.resume();
  };
  await page.clock.install();
  await openCatalogue(page);
  await showStory(page, 'Pictures/Media/FullScreenImage');
  await openDrawer(page);
  await expect(position).toHaveText('1/7');

  // Nobody is quicker than this.
  await page.clock.fastForward(400);
  await swipeLeft(page);
  await expect(position).toHaveText('2/7');
  // The video of this slide plays, and stops when it is left.
  await expect
    .poll(() => page.locator('video').evaluate((video: HTMLVideoElement) => video.currentTime))
    .not.toBe(0);
  await swipeLeft(page);
  await expect(position).toHaveText('3/7');
  await expect(page.locator('video')).toHaveCount(0);

  await zoom();
  await swipeLeft(page);
  await expect(position).toHaveText('3/7');
  await zoom();
  await swipeLeft(page);
  await expect(position).toHaveText('4/7');

  await page.getByRole('slider', { name: 'Pictures and videos' }).focus();
  await page.keyboard.press('ArrowRight');
  await expect(position).toHaveText('5/7');
  await page.keyboard.press('Escape');
  await expect(position).toBeHidden();
});

test('pictures that are opened without a connection come once it is back', async ({
  page,
  context,
}) => {
  await openCatalogue(page);
  await showStory(page, 'Pictures/Media/FullScreenImage');
  await context.setOffline(true);
  await openDrawer(page);
  await expect(page.getByRole('progressbar')).toBeVisible();
  await context.setOffline(false);
  await expect(page.getByTestId('full_screen_image_position')).toHaveText('1/7');
});
