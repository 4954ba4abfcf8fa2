import type { Page, Route } from '@playwright/test';
import { ann, at, device, expect, type Sandbox, signedIn, stopClock, tab, test } from './journey';
import { codeOnScreen } from './readCode';

test('a punch card fills at the counter, is redeemed, and starts anew', async ({
  page,
  sandbox,
}) => {
  await signedIn(page);
  await tab(page, 'wallet').click();
  await page.getByRole('tab', { name: 'Loyalty Cards' }).click();
  const card = at(page, 'LoyaltyCardsScreen_cardItem').first();
  await card.click();
  const code = await codeOnScreen(page);
  for (const count of [4, 5]) {
    await sandbox.member(ann, { punchCard: code });
    await expect(page.getByRole('img', { name: `${count} of 5 collected` })).toBeVisible();
  }
  await expect(page.getByText("You've earned 1 punch!").first()).toBeVisible();
  await sandbox.member(ann, { punchCard: code });
  await page.getByRole('button', { name: 'Back' }).click();
  await expect(card.getByRole('img', { name: '0 of 5 collected' })).toBeVisible();
});

async function pressNewsOfPoints(page: Page, sandbox: Sandbox) {
  await sandbox.member(ann, { gainPoints: 25 });
  const notification = () =>
    page.evaluate(() => JSON.parse(sessionStorage['simulated-device'] ?? '{}').notification);
  await expect.poll(notification).toBeTruthy();
  await device(page, 'pressNotification');
}

test('a press on the news of points leads to them, with confetti that end by themselves', async ({
  page,
  sandbox,
}) => {
  await signedIn(page);
  await pressNewsOfPoints(page, sandbox);
  await expect(page.getByText('Thank you')).toBeVisible();
  await expect(page.getByText('+ 25 pts')).toBeVisible();
  const confetti = at(page, 'confetti-container');
  await expect(confetti).toBeVisible();
  // Nobody waits for them.
  await page.getByRole('button', { name: 'Back' }).click();
  await expect(tab(page, 'home')).toBeVisible();
  await expect(confetti).toBeHidden();
});

const greedy = '<script>window.focus()</script>';
const pageIsAsked = (page: Page) => page.waitForRequest('**/confetti');
const troubles: [
  trouble: string,
  answer: (route: Route) => Promise<void>,
  begins: (page: Page) => Promise<unknown>,
][] = [
  [
    'take the keyboard',
    (route) => route.fulfill({ contentType: 'text/html', body: greedy }),
    // Their text is at hand by then.
    (page) => page.waitForEvent('frameattached'),
  ],
  ["can't be loaded", (route) => route.abort(), pageIsAsked],
  ['are gone', (route) => route.fulfill({ status: 404, body: 'Not found' }), pageIsAsked],
];
for (const [trouble, answer, begins] of troubles)
  test(`confetti that ${trouble} are over at once`, async ({ page, sandbox }) => {
    await page.route('**/confetti', answer);
    await signedIn(page);
    // They would end by themselves.
    await stopClock(page);
    const begun = begins(page);
    await pressNewsOfPoints(page, sandbox);
    await begun;
    await expect(at(page, 'confetti-container')).toBeHidden();
  });
