// Draws the flags of src/common-ui/inputs/phone-input/countryNames.ts side by side into one picture, in their
// order. Run it after a change of that table:
//   node scripts/flags.mjs
import { Buffer } from 'node:buffer';
import { readFileSync, writeFileSync } from 'node:fs';
import path from 'node:path';
import { chromium } from '@playwright/test';
import { tsImport } from 'tsx/esm/api';
import { findChromium } from './chromium.mjs';

/* global Image, OffscreenCanvas */
async function draw(flags) {
  // As many to a row as Flag.tsx counts, each as large as the densest phones draw it.
  const columns = 16;
  const side = 72;
  const canvas = new OffscreenCanvas(columns * side, Math.ceil(flags.length / columns) * side);
  const context = canvas.getContext('2d', { alpha: false });
  for (const [index, flag] of flags.entries()) {
    const image = new Image();
    image.src = `data:image/svg+xml,${encodeURIComponent(flag)}`;
    await image.decode();
    const [x, y] = [index % columns, Math.floor(index / columns)];
    context.drawImage(image, x * side, y * side, side, side);
  }
  const picture = await canvas.convertToBlob({ type: 'image/webp', quality: 0.7 });
  return new Uint8Array(await picture.arrayBuffer()).toBase64();
}

const root = path.join(import.meta.dirname, '..');
const room = path.join(root, 'src/common-ui/inputs/phone-input');
const { countryNames } = await tsImport(path.join(room, 'countryNames.ts'), import.meta.url);
// The application itself rounds them.
const flags = Object.keys(countryNames).map((code) =>
  readFileSync(
    path.join(root, 'node_modules/circle-flags/flags', `${code.toLowerCase()}.svg`),
    'utf8',
  ).replace('mask="url(#a)"', ''),
);
const browser = await chromium.launch({
  executablePath: await findChromium(),
  args: ['--force-color-profile=srgb'],
});
try {
  const page = await browser.newPage();
  const picture = await page.evaluate(draw, flags);
  writeFileSync(path.join(room, 'flags.webp'), Buffer.from(picture, 'base64'));
} finally {
  await browser.close();
}
