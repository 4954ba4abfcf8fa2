// Contact sheets of the component catalogue, to look at every component in every state:
//   TENANT=plim node scripts/pictures.mjs [part of a title]
// They come to build/pictures/TENANT/, a sheet for each component.
import { mkdirSync, rmSync } from 'node:fs';
import { join } from 'node:path';
import { chromium } from '@playwright/test';
import { tsImport } from 'tsx/esm/api';
import { findChromium } from './chromium.mjs';
import { npx, root, withSandbox } from './run.mjs';
import { openDrawer, showStory } from './showStory.mjs';
import stories from './stories.cjs';

const tenant = process.env.TENANT || 'ondalo';
const folder = join(root, 'build', 'pictures', tenant);
const site = join(root, 'build', 'pictures', 'sites', tenant);
const screen = { width: 428, height: 926 };
const wanted = stories.findStories().filter(({ title }) => title.includes(process.argv[2] ?? ''));

async function build() {
  const { code, output } = await npx(['expo', 'export', '-p', 'web', '--output-dir', site], {
    env: { ...withSandbox(), SETTING_COMPONENT_CATALOGUE_ENABLED: '1' },
  });
  if (code) throw new Error(output);
}

async function sheetOf(page, { title, states }) {
  const shots = [];
  async function take(name) {
    // What moves in has arrived by then.
    await page.waitForTimeout(400);
    const data = (await page.screenshot()).toString('base64');
    shots.push(
      `<figure><figcaption>${name}</figcaption><img src="data:image/png;base64,${data}"></figure>`,
    );
  }
  for (const state of states) {
    await showStory(page, `${title}/${state}`).catch((error) => console.warn(error.message));
    await take(`${title}/${state}`);
    if (await openDrawer(page)) await take(`${title}/${state}, opened`);
  }
  return `<style>
    body { display: grid; grid-template-columns: repeat(${Math.min(shots.length, 5)}, 321px);
      gap: 16px; width: fit-content; margin: 0; padding: 16px; background: #ccc; font: 12px sans-serif }
    figure { margin: 0 } figcaption { padding-bottom: 4px } img { width: 321px; display: block }
  </style>${shots.join('')}`;
}

await build();
rmSync(folder, { recursive: true, force: true });
mkdirSync(folder, { recursive: true });
const { startSandbox } = await tsImport('../sandbox/server.ts', import.meta.url);
const server = await startSandbox({ site });
const browser = await chromium.launch({ executablePath: await findChromium() });
try {
  const left = [...wanted];
  const work = async () => {
    const page = await browser.newPage({ viewport: screen });
    const sheet = await browser.newPage({ viewport: { width: 100, height: 100 } });
    await page.goto(server.address);
    await page.getByRole('heading', { name: 'Components' }).waitFor();
    for (let story = left.shift(); story; story = left.shift()) {
      await sheet.setContent(await sheetOf(page, story));
      const path = join(folder, `${story.title.replaceAll('/', ' ')}.png`);
      await sheet.locator('body').screenshot({ path });
    }
  };
  await Promise.all([1, 2, 3, 4].map(work));
} finally {
  await browser.close();
  await server.stop();
}
console.log(`${wanted.length} sheets in ${folder}`);
