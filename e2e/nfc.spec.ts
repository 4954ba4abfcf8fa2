import { atRest, expect, signedIn, test } from './journey';

test('nothing of tags and terminals is fetched before somebody wants it', async ({ page }) => {
  const scripts: Promise<string>[] = [];
  page.on('response', (response) => {
    if (response.url().endsWith('.js')) scripts.push(response.text());
  });
  await signedIn(page);
  await atRest(page);
  const fetched = (await Promise.all(scripts)).join('');
  expect(fetched.includes('home_icon_nfc_device')).toBe(true);
  expect(/nfc_prompt|processPayWithNfc/.test(fetched)).toBe(false);
});
