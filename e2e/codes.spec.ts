/*
 * Shows the codes of the catalogue one after another and reads each off the page twice, in place
 * and enlarged, comparing it with the value expected for its story.
 */
import { showStory } from '../scripts/showStory.mjs';
import { catalogue, expect, openCatalogue, test } from './journey';
import { readCode } from './readCode';

test.use(catalogue);

test('a till can read every code, in place and enlarged', async ({ page }) => {
  const read = () => readCode(page);
  await openCatalogue(page);
  for (const [story, value] of [
    ['QRCode', 'HARBOURCOFFEE0001'],
    ['Code128', 'GIFT-2041-7733'],
    ['Code39', 'GIFT 2041'],
    ['Ean13', '5901234123457'],
    ['Pdf417', 'GIFT-2041-7733'],
  ]) {
    await showStory(page, `Payment/Codes/${story}`);
    await expect.poll(read, { message: story }).toBe(value);
    await page.getByTestId(/_button$/).click();
    const close = page.getByTestId(/_close_icon$/);
    await expect(close).toBeVisible();
    await expect.poll(read, { message: `${story}, enlarged` }).toBe(value);
    // Both ways of closing are covered: Escape for the QR code, the icon for the others.
    if (story === 'QRCode') await page.keyboard.press('Escape');
    else await close.click();
    await expect(close).toBeHidden();
  }
});
