import type { ConsoleMessage, Page } from '@playwright/test';
import { openDrawer, showStory } from '../scripts/showStory.mjs';
import { findStories } from '../scripts/stories.cjs';
import { catalogue, expect, openCatalogue, test } from './journey';

/** They share the components, and open one story after another. */
const pages = 4;
const storiesOf = (share: number) =>
  findStories()
    .filter((_, index) => index % pages === share)
    .flatMap(({ title, states }) => states.map((state) => `${title}/${state}`));

test.use({ ...catalogue, deviceScaleFactor: 1, trace: 'off' });

/** The site has no icon of its own, and a text from the server may bring scripts that must not run. */
const isExpected = (message: ConsoleMessage) =>
  message.location().url.endsWith('/favicon.ico') ||
  message.text().startsWith("Blocked script execution in 'about:srcdoc'");

/** Whether the page shows anything but one colour. */
async function hasInk(page: Page) {
  const picture = (await page.screenshot()).toString('base64');
  return page.evaluate(async (data) => {
    const image = new Image();
    image.src = `data:image/png;base64,${data}`;
    await image.decode();
    const { width, height } = image;
    const context = new OffscreenCanvas(width, height).getContext('2d')!;
    context.drawImage(image, 0, 0);
    const pixels = new Uint32Array(context.getImageData(0, 0, width, height).data.buffer);
    return pixels.some((pixel) => pixel !== pixels[0]);
  }, picture);
}

for (let share = 0; share < pages; share += 1)
  test(`every story can be drawn, part ${share + 1} of ${pages}`, async ({ page }) => {
    const problems: string[] = [];
    let open = 'the list';
    const note = (text: string) => problems.push(`${open}: ${text}`);
    page.on('pageerror', (error) => note(error.message));
    page.on('console', (message) => {
      if (message.type() === 'error' && !isExpected(message)) note(message.text());
    });

    await openCatalogue(page);
    for (const story of storiesOf(share)) {
      open = story;
      await showStory(page, story).catch((error: Error) => note(error.message));
      // What fades in may need a moment.
      await expect.poll(() => hasInk(page), { message: `${story} is blank` }).toBe(true);
      await openDrawer(page);
    }
    expect(problems).toEqual([]);
  });

test('a story is found, tried out and left', async ({ page }) => {
  await page.goto('/');
  await page.getByLabel('Find a component').fill('button');
  await page.getByRole('button', { name: /^Button/ }).click();
  await page.getByRole('tab', { name: 'Icons' }).click();
  await expect(page).toHaveURL(/story=Kit\/Button\/Icons/);
  await page.getByRole('tab', { name: 'Default' }).click();

  await page.getByRole('tab', { name: 'Controls' }).click();
  await page.getByLabel('text', { exact: true }).fill('Send money');
  await page.getByText('Send money').click();
  await page.getByRole('tab', { name: 'Actions' }).click();
  await expect(page.getByText('onPress({…})')).toBeVisible();

  await page.reload();
  await expect(page.getByTestId('Kit/Button/Default')).toBeVisible();
  await page.getByTestId('all_components').click();
  await expect(page.getByLabel('Find a component')).toBeVisible();
});
