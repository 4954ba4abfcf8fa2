import { readFileSync } from 'node:fs';
import type { Page } from '@playwright/test';
import type { AxeResults, RunOptions } from 'axe-core';
import { ann, device, expect, signInButton, tab, test, wholeHome } from './journey';
import { screens } from './screens';

/** They share the screens, so that none takes long on a slow machine. */
const pages = 4;
const screensOf = (share: number) => screens.filter((_, index) => index % pages === share);

const checker = readFileSync(require.resolve('axe-core/axe.min.js'), 'utf8');
const rules: RunOptions = {
  runOnly: ['wcag2a', 'wcag2aa', 'wcag21a', 'wcag21aa', 'wcag22aa'],
  resultTypes: ['violations'],
};

/** What the checker finds on the screen in front: the rule, the element, and why. */
async function findings(page: Page) {
  const { violations } = await page.evaluate(
    (options) =>
      (globalThis as unknown as { axe: { run(o: RunOptions): Promise<AxeResults> } }).axe.run(
        options,
      ),
    rules,
  );
  return violations.flatMap(({ id, nodes }) =>
    nodes.map(({ html, failureSummary }) => `${id}: ${html}\n${failureSummary}`),
  );
}

test.use({ home: wholeHome });

for (let share = 0; share < pages; share += 1)
  test(`every screen can be read, heard and reached by keyboard, part ${share + 1} of ${pages}`, async ({
    page,
  }) => {
    // One that moves is measured half faded.
    await page.emulateMedia({ reducedMotion: 'reduce' });
    await page.goto('/');
    await signInButton(page).waitFor();
    await device(page, 'speakAsInProduction');
    await device(page, 'signIn', ann);
    await tab(page, 'home').waitFor();
    await page.evaluate(checker);
    for (const [route, text, params] of screensOf(share)) {
      await device(page, 'open', route, params);
      await page.getByText(text).filter({ visible: true }).first().waitFor();
      expect.soft(await findings(page), route).toEqual([]);
    }
  });
