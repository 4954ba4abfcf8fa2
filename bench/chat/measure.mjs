// What opening a thread of 2,000 messages costs, and how its frames come while it is scrolled, beside a bare
// list of the same messages:
//   node bench/chat/measure.mjs
import { tsImport } from 'tsx/esm/api';
import { buildBareSite, buildSite, openBrowser, pressAndWait } from '../openPage.mjs';
import { median, row } from '../row.cjs';

const rounds = 11;
const steps = 60;

/* global performance, requestAnimationFrame */
/** Runs in the page: the milliseconds from one frame to the next, for as many as there are to be. */
async function watchFrames(count) {
  const times = [];
  let last = performance.now();
  while (times.length < count) {
    await new Promise(requestAnimationFrame);
    const now = performance.now();
    times.push(now - last);
    last = now;
  }
  return times;
}

/** How long a frame takes that is slower than nine of ten, on the way up. */
async function scroll(page) {
  await page.mouse.move(214, 500);
  const watching = page.evaluate(watchFrames, steps);
  for (let step = 0; step < steps; step += 1) {
    await page.mouse.wheel(0, -300);
    await page.waitForTimeout(16);
  }
  return (await watching).sort((one, other) => one - other)[Math.floor(steps * 0.9)];
}

const { startSandbox } = await tsImport('../../sandbox/server.ts', import.meta.url);
const site = await buildSite();
const ours = await startSandbox({ site });
const bare = await startSandbox({ site: await buildBareSite('bench/chat/bare.tsx', site) });
const browser = await openBrowser();
try {
  const viewport = { width: 428, height: 926 };
  const app = await browser.newPage({ viewport });
  await app.goto(ours.address);
  await app.getByRole('textbox', { name: 'Email' }).fill('hector@example.com');
  await app.getByRole('textbox', { name: 'Password' }).fill('Passw0rd!');
  await app.getByTestId('auth-sign-in-screen_button_sign_in_button').click();
  await app.getByTestId('bottom_tab_messages').click();
  const plain = await browser.newPage({ viewport });

  const times = { bare: [], ours: [] };
  const frames = { bare: [], ours: [] };
  // By turns, so that whatever else the machine does slows both. The first ones warm it up.
  for (let round = -2; round < rounds; round += 1) {
    await plain.goto(bare.address);
    await plain.getByTestId('open').waitFor();
    const least = await pressAndWait(plain, 'open', 'message_text');
    const smoothest = await scroll(plain);
    // The second one, with the grocer.
    await app.getByTestId('messages_screen_item_1').waitFor();
    await app.waitForLoadState('networkidle');
    const whole = await pressAndWait(app, 'messages_screen_item_1', 'message_text');
    const smooth = await scroll(app);
    await app.getByTestId('ChatConversationMessagesListScreen.Container_back_icon').click();
    await app.getByTestId('chat_messages').waitFor({ state: 'detached' });
    if (round < 0) continue;
    times.bare.push(least);
    times.ours.push(whole);
    frames.bare.push(smoothest);
    frames.ours.push(smooth);
  }
  const medians = ({ bare, ours }) => [median(bare), median(ours)];
  console.log(row('Opening a thread of 2,000 messages', ...medians(times), 'ms'));
  console.log(row('A slow frame while scrolling it', ...medians(frames), 'ms'));
} finally {
  await browser.close();
  await Promise.all([ours.stop(), bare.stop()]);
}
