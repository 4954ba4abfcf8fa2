import type { Page } from '@playwright/test';
import { withoutUnpressed } from '../src/platform/web-page/unpressed';
import { atRest, catalogue, expect, test } from './journey';

test.use(catalogue);

/** Opens a story of the web view with another text or address. */
async function open(page: Page, story: string, control: string, value: string) {
  await page.goto(`/?story=Kit/WebView/${story}`);
  await page.getByRole('tab', { name: 'Controls' }).click();
  await page.getByLabel(control).fill(value);
}

test('a text from a server has no hold on the application', async ({ page, context }) => {
  await context.route('https://pages.example/**', (route) => route.fulfill({ body: 'The fees' }));
  const take = "parent.document.title = 'taken'; top.location = 'https://pages.example/taken'";
  await open(
    page,
    'Terms',
    'htmlString',
    `<a href="https://pages.example/fees">Fees</a> <a href="javascript:${take}">Script</a>
     <a href="/control/reset">Own</a> <a href="market://details">Other</a>
     <script>${take}</script><img src="x" onerror="${take}">
     <svg><a xlink:href="javascript:${take}"><text y="20">Drawn</text></a></svg>`,
  );
  const text = page.frameLocator('iframe');
  const [fees] = await Promise.all([
    context.waitForEvent('page'),
    text.getByText('Fees', { exact: true }).click(),
  ]);
  await expect(fees).toHaveURL('https://pages.example/fees');
  for (const name of ['Script', 'Own', 'Other', 'Drawn']) await text.getByText(name).click();
  await atRest(page);
  expect(context.pages()).toHaveLength(2);
  await expect(page).toHaveURL(/story=Kit/);
  expect(await page.title()).not.toBe('taken');
});

test('on a phone a text opens nothing that nobody has pressed', async ({ context }) => {
  const target = 'https://pages.example/opened';
  let opened = 0;
  await context.route(target, (route) => {
    opened += 1;
    return route.fulfill({ contentType: 'text/html', body: 'Opened' });
  });
  const texts = [
    `<p>Terms</p><iframe src="${target}"></iframe>`,
    `<svg><foreignObject><IFRAME\nsrc="${target}"/></foreignObject></svg>`,
    `<frameset><frame src="${target}"></frameset>`,
    `<object data="${target}" type="text/html"></object>`,
    `<embed src="${target}" type="text/html">`,
    `<meta http-equiv="&#114;efresh" content="0;url=${target}">`,
  ];
  const open = async (text: string) => {
    opened = 0;
    const page = await context.newPage();
    await page.setContent(text);
    return page;
  };
  for (const text of texts) {
    await open(text);
    await expect.poll(() => opened, text).toBe(1);
    await atRest(await open(withoutUnpressed(text)));
    expect(opened, text).toBe(0);
  }
});

test('only the page that was opened is heard', async ({ page, context }) => {
  const post = (text: string) => `<script>parent.postMessage('${text}', '*')</script>`;
  const pages = {
    'https://first.example/': `${post('from the first')}<a href="https://second.example/">On</a>`,
    'https://second.example/': `${post('from the second')}The second`,
  };
  for (const [address, body] of Object.entries(pages))
    await context.route(address, (route) => route.fulfill({ contentType: 'text/html', body }));

  await open(page, 'Page', 'uri', 'https://first.example/');
  await page.getByRole('tab', { name: 'Actions' }).click();
  await expect(page.getByText('onMessage(from the first)')).toBeVisible();
  await page.frameLocator('iframe').getByText('On').click();
  await expect(page.frameLocator('iframe').getByText('The second')).toBeVisible();
  await atRest(page);
  await expect(page.getByText('from the second')).toBeHidden();

  await open(page, 'Page', 'uri', "javascript:document.title='taken'");
  await expect(page.locator('iframe')).toHaveCount(0);
});
