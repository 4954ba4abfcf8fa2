/*
 * Checks that the camera component reads QR codes and says why when it can't. Two tests use the
 * simulated device, which can hold up a code or take the camera away; the third starts a browser
 * whose camera is a film made from a screenshot. All of them open the same story of the catalogue.
 */
import { writeFile } from 'node:fs/promises';
import { chromium } from '@playwright/test';
import { qrcodeDataURI } from 'etiket/qr';
import { catalogue, device, expect, simulate, test } from './journey';

test.use(catalogue);

const camera = '/?story=Device/CodeCamera/QRCodes&alone';

test('a code held in front of the camera is read off its picture, and then the next', async ({
  page,
  sandbox,
}) => {
  // What reads the codes comes with the application.
  await page.route(
    ({ origin }) => origin !== sandbox.address,
    (route) => route.abort(),
  );
  await simulate(page, { camera: {} });
  await page.goto(camera);
  await expect(page.getByText('Hold a code')).toBeVisible();
  // The second code has an accent and characters that mean something in an address, and has to
  // come out unchanged.
  for (const code of ['HARBOURCOFFEE0001', 'https://pay.example/?till=café&amount=12.50']) {
    await device(page, 'holdCode', code);
    await expect(page.getByText(code)).toBeVisible();
  }
});

test('whoever waits for a picture hears that none will come', async ({ page }) => {
  await page.goto(camera);
  for (const [change, reason] of [
    [{ camera: 'none' }, 'There is no camera.'],
    [{ camera: {}, permissions: { camera: 'blocked' } }, 'The camera may not be used.'],
  ] as const) {
    // Changed while the page is open, so whoever is already waiting has to be told.
    await device(page, 'simulate', change);
    await expect(page.getByText(reason)).toBeVisible();
  }
});

test('the computer’s own camera reads codes too', async ({ page, sandbox }, info) => {
  await page.setViewportSize({ width: 640, height: 360 });
  await page.setContent(`<center><img src="${qrcodeDataURI('HARBOURCOFFEE0001')}"></center>`);
  const film = info.outputPath('film.mjpeg');
  // One JPEG serves as a film of a single frame.
  await writeFile(film, await page.screenshot({ type: 'jpeg' }));
  // A browser takes these switches only at its start, so the one that runs the tests can't be
  // used.
  const browser = await chromium.launch({
    executablePath: process.env.CHROMIUM,
    args: [
      '--use-fake-ui-for-media-stream',
      '--use-fake-device-for-media-stream',
      `--use-file-for-fake-video-capture=${film}`,
    ],
  });
  const other = await browser.newPage({ viewport: { width: 428, height: 926 } });
  // This browser knows no base address, so the full one is needed.
  await other.goto(sandbox.address + camera);
  await expect(other.getByText('HARBOURCOFFEE0001')).toBeVisible();
  await browser.close();
});
