import {
  atRest,
  device,
  expect,
  offline,
  signedIn,
  simulate,
  tab,
  test,
  wholeHome,
} from './journey';

test.use({ home: wholeHome });

test('home shows what it showed last, also without a connection', async ({ page }) => {
  await signedIn(page);
  await expect(page.getByText('Ben Knowles')).toBeVisible();
  await expect(page.getByText('Weekly Specials')).toBeVisible();
  await expect(page.getByText('1,500 Points')).toBeVisible();
  await simulate(page, { network: offline });
  await page.reload();
  await expect(tab(page, 'home')).toBeVisible();
  for (const text of ['Top Up', '1,500 Points', 'Ben Knowles', 'Weekly Specials'])
    await expect(page.getByText(text)).toBeVisible();
  await expect(page.getByText('Internet connection lost')).toBeHidden();
});

test('a member’s own code is two touches and a PIN away', async ({ page }) => {
  await signedIn(page);
  await page.getByTestId('shortcut-payment-qr').click();
  for (const digit of '1234')
    await page.getByTestId(`pin_drawer_keyboard_numeric_${digit}`).click();
  await expect(page.getByText('Show this code to the cashier')).toBeVisible();
});

test('a story’s video plays only while it can be seen', async ({ page }) => {
  await signedIn(page);
  const play = page.getByTestId('video_thumbnail_press_play').first();
  const video = page.locator('video');
  const isPaused = () => video.evaluate((it: HTMLVideoElement) => it.paused);
  const scroll = (by: number) => page.mouse.wheel(0, by);
  await page.mouse.move(214, 600);
  await expect(async () => {
    await scroll(300);
    await atRest(page);
    expect(await play.isVisible()).toBe(true);
  }).toPass();
  await play.evaluate((it) => it.scrollIntoView({ block: 'center' }));
  await play.click();
  await expect.poll(isPaused).toBe(false);
  await scroll(400);
  await expect.poll(isPaused).toBe(true);
  await scroll(-400);
  await expect.poll(isPaused).toBe(false);
  await tab(page, 'wallet').click();
  await expect.poll(isPaused).toBe(true);
  await tab(page, 'home').click();
  await expect.poll(isPaused).toBe(false);

  await page.getByRole('button', { name: 'Pause' }).click();
  await tab(page, 'wallet').click();
  await tab(page, 'home').click();
  await expect(page.getByRole('button', { name: 'Play' })).toBeVisible();
  await atRest(page);
  expect(await isPaused()).toBe(true);
});

test('a video that was started starts no other one further down', async ({ page, sandbox }) => {
  const result = Array.from({ length: 10 }, (_, index) => ({
    idNews: index,
    mediaType: 1,
    videoUrl: `${sandbox.address}/videos/story.mp4?${index}`,
  }));
  const layout = [{ key: 'featured-stories' }];
  const layoutChange = { operation: 'getConfigurableHomeScreen', answer: { result: layout } };
  await sandbox.change({ ...layoutChange, times: 'every' });
  await sandbox.change({ operation: 'getNewsFeedADVForUserScreenActive4', answer: { result } });
  await signedIn(page);
  await page.getByTestId('video_thumbnail_press_play').first().click();
  await expect(page.locator('video')).toHaveCount(1);
  await page.mouse.move(214, 600);
  for (let step = 0; step < 12; step++) {
    await page.mouse.wheel(0, 300);
    await atRest(page);
  }
  await expect(page.locator('video:not([src$="?0"])')).toHaveCount(0);
});

test('a video of a merchant’s list closes once it has been seen', async ({ page }) => {
  await signedIn(page);
  await device(page, 'open', 'videoListScreen', { fkUser: 2001, groupID: 7, linqoType: 100 });
  const still = page.getByRole('button', { name: 'Harbour Coffee' });
  await still.click();
  const video = page.locator('video');
  await expect.poll(() => video.evaluate((it: HTMLVideoElement) => it.duration)).toBeGreaterThan(0);
  await video.evaluate((it: HTMLVideoElement) => void (it.currentTime = it.duration - 0.1));
  await expect(video).toHaveCount(0);
  await expect(still).toBeVisible();
});

test('what comes late has its place, and what failed is asked for again', async ({
  page,
  sandbox,
}) => {
  await sandbox.change({ operation: 'getLinqoZoneAtHomeUser', status: 500 });
  await signedIn(page);
  const below = page.getByTestId('home_featured_merchants_title');
  await expect(page.getByText('Ben Knowles')).toBeVisible();
  await expect(page.getByText('Top Up')).toBeVisible();
  await expect(page.getByText('Harbour Coffee').last()).toBeVisible();
  const place = await below.boundingBox();

  await tab(page, 'more').click();
  await tab(page, 'home').click();
  await expect(page.getByText('Weekly Specials')).toBeVisible();
  expect((await below.boundingBox())?.y).toBeCloseTo(place?.y ?? 0, 0);
});

test.describe('shown at twice its size', () => {
  test.use({ viewport: { width: 180, height: 320 } });

  test('home has every way to move money within reach', async ({ page }) => {
    await signedIn(page);
    for (const way of ['load', 'withdraw', 'payment-qr', 'scan-qr', 'transfer'])
      await expect(page.getByTestId(`shortcut-${way}`)).toBeInViewport({ ratio: 1 });
  });
});
