/*
 * Plays chat journeys in the browser: sometimes Ben has a browser of his own, and sometimes the
 * sandbox speaks for him. Small helpers open a chat, type and send without waiting for delivery;
 * `last` then polls what the message list shows, sorted by its place on the screen. A test steers
 * the device through `simulate` and `device`, and the server through the sandbox. A fault or a
 * held request has to be set up before the step that is to run into it.
 */
import { readFile } from 'node:fs/promises';
import type { Browser, Page } from '@playwright/test';
import {
  ann,
  at,
  atRest,
  device,
  enterPin,
  expect,
  expectTrueResult,
  offline,
  online,
  popup,
  pressOk,
  signedIn,
  signInButton,
  simulate,
  tab,
  test,
} from './journey';

const ben = 'ben@example.com';

/** In another browser, with nothing in common but the sandbox. */
async function another(browser: Browser, baseURL: string | undefined) {
  // A context of its own keeps its own cookies and storage, so a second member can be signed in at
  // the same time.
  const context = await browser.newContext({ baseURL, viewport: { width: 428, height: 926 } });
  return context.newPage();
}

/**
 * Waits for the composer, so that a caller can type at once. The name is looked up within the
 * list, where it has to match a single element, or the click fails.
 */
async function openChatWith(page: Page, name: string) {
  await tab(page, 'messages').click();
  await at(page, 'messages_screen_flat_list').getByText(name).click();
  await at(page, 'chat_composer').waitFor();
}

/**
 * Returns once the button is pressed, not once the message has arrived. That lets a journey pile
 * up messages without a connection, and leaves it to the caller to check what came through.
 */
async function say(page: Page, text: string) {
  await at(page, 'chat_composer').fill(text);
  await at(page, 'chat_send').click();
}

async function sendFile(page: Page, name: string, mimeType: string, buffer: Buffer) {
  await at(page, 'chat_composer').blur();
  await at(page, 'chat_media').first().click();
  // Not awaited yet: the listener has to be in place before the click that opens the chooser, or
  // the event could pass unnoticed.
  const chooser = page.waitForEvent('filechooser');
  await page.getByText('Select from Gallery').click();
  await (await chooser).setFiles({ name, mimeType, buffer });
}

async function sendPicture(page: Page, name: string) {
  // The picture comes from the application's own address, so '1001' is read from
  // /pictures/person/1001.png.
  const picture = await page.request.get(`/pictures/person/${name}.png`);
  await sendFile(page, `${name}.png`, 'image/png', await picture.body());
}

/** The last messages from top to bottom: a picture counts as one. */
const last = (page: Page, count: number) =>
  expect.poll(() =>
    at(page, 'chat_messages').evaluate(
      (list, wanted) =>
        [...list.querySelectorAll('[data-testid=message_text], [data-testid=message_picture]')]
          .map((part) => [part.getBoundingClientRect().top, part.textContent || 'picture'] as const)
          .sort(([one], [other]) => one - other)
          .map(([, text]) => text)
          .slice(-wanted),
      count,
    ),
  );

test('Ann and Ben talk through a lost connection, an ended token and a sign-out', async ({
  page: annsPage,
  browser,
  baseURL,
  sandbox,
}) => {
  const bensPage = await another(browser, baseURL);
  await signedIn(annsPage, ann);
  await signedIn(bensPage, ben);
  await openChatWith(annsPage, 'Ben Knowles');
  await say(annsPage, 'Are you up?');
  // Ben hasn't opened the chat yet, so the message counts as unread; opening it has to take the
  // badge away.
  await expect(tab(bensPage, 'messages').getByTestId('badge_number_content')).toHaveText('1');
  await openChatWith(bensPage, 'Ann Rolle');
  await expect(tab(bensPage, 'messages').getByTestId('badge_number_content')).toBeHidden();

  await simulate(annsPage, { network: offline });
  await say(annsPage, 'Written in a tunnel');
  await say(annsPage, 'And another one');
  // Both messages have to be waiting before Ben answers, otherwise the order expected below would
  // be left to chance.
  await expect(at(annsPage, 'message_sending')).toHaveCount(2);
  await say(bensPage, 'Yes');
  await simulate(annsPage, { network: online });
  // Messages stand in the order in which they got through, not in which they were written: Ben's
  // 'Yes' was written last, but went out while Ann's two were still waiting.
  const afterTunnel = ['Are you up?', 'Yes', 'Written in a tunnel', 'And another one'];
  await last(annsPage, 4).toEqual(afterTunnel);
  await last(bensPage, 4).toEqual(afterTunnel);

  // Holds both uploads until the text after them has been written. If the text overtook them, Ben
  // would see 'Who is who?' above the two pictures.
  const uploads = await sandbox.hold({ operation: 'uploadFileInChat', times: 2 });
  await sendPicture(annsPage, '1001');
  await sendPicture(annsPage, '1002');
  await say(annsPage, 'Who is who?');
  await uploads.comes();
  await last(bensPage, 3).toEqual(['picture', 'picture', 'Who is who?']);

  // The tokens that end are Ben's, and it is his page that has to receive what Ann says next.
  await sandbox.member(ben, { endChatTokens: true });
  await say(annsPage, 'Do you still hear me?');
  await last(bensPage, 1).toEqual(['Do you still hear me?']);

  await sandbox.change({ operation: 'chat/send', status: 500 });
  await say(bensPage, 'Loud and clear');
  // Pressing the mark of the failed message sends it again. Were it then there twice, the last two
  // would both read 'Loud and clear'.
  await at(bensPage, 'message_not_sent').click();
  await last(annsPage, 2).toEqual(['Do you still hear me?', 'Loud and clear']);

  await device(bensPage, 'open', 'MoreTab');
  await at(bensPage, 'more-screen_sign_out_button').click();
  await at(bensPage, 'popup_confirm_button').click();
  // Ann writes only after this, so that 'Good night' falls into the time when Ben is signed out
  // and has to be there when he returns.
  await signInButton(bensPage).waitFor();
  await say(annsPage, 'Good night');
  await device(bensPage, 'signIn', ben);
  await openChatWith(bensPage, 'Ann Rolle');
  await last(bensPage, 2).toEqual(['Loud and clear', 'Good night']);
});

test('a video arrives and plays, and what can’t be sent is told', async ({
  page,
  browser,
  baseURL,
  sandbox,
}) => {
  await signedIn(page);
  await openChatWith(page, 'Ben Knowles');
  const video = await readFile('src/common-ui/media/sample.mp4');
  // The zeros alone make up 5,242,880 bytes, so together with the video the file is over the
  // limit, however short the video is.
  const tooLong = Buffer.concat([video, Buffer.alloc(5 * 1024 * 1024)]);
  for (const [problem, name, type, content] of [
    ['could not be read', 'torn.png', 'image/png', Buffer.from('torn')],
    ['maximum 5MB', 'long.mp4', 'video/mp4', tooLong],
  ] as const) {
    await sendFile(page, name, type, content);
    await expect(popup(page)).toContainText(problem);
    // The popup has to be gone before the next round, which could otherwise take the old one for
    // its own.
    await pressOk(page);
    await expect(popup(page)).toBeHidden();
  }
  // Two nested boxes as in an MP4 file, whose lengths count their own eight bytes of header: 8 +
  // 10 characters of place are 18 (0x12), and 8 + 18 are 26 (0x1a). Whoever changes the place to
  // one of another length has to change both.
  const place = Buffer.from('\0\0\0\x1audta\0\0\0\x12\xa9xyz+25.04-077', 'latin1');
  await sendFile(page, 'regatta.mov', 'video/mp4', Buffer.concat([video, place]));
  const bensPage = await another(browser, baseURL);
  await signedIn(bensPage, ben);
  await openChatWith(bensPage, 'Ann Rolle');
  // The first upload is taken to be the film, as the two files before it were turned down with a
  // popup.
  const [sent] = await sandbox.requests('uploadFileInChat');
  const { base64 } = (sent!.variables as { input: { fileInfo: { base64: string } } }).input
    .fileInfo;
  // Latin-1 turns each byte into one character, so the place can be looked for as text in the
  // middle of binary data.
  expect(Buffer.from(base64, 'base64').toString('latin1')).not.toContain('25.04');
  await at(bensPage, 'message_video').click();
  // A time above zero shows that the video runs and wasn't merely loaded. It is polled, since
  // playing starts some time after the click.
  const played = () =>
    bensPage.locator('video').evaluate(({ currentTime }: HTMLVideoElement) => currentTime);
  await expect.poll(played).toBeGreaterThan(0);
});

/** Two seconds of silence. */
function silence() {
  // One byte for each sample: 16,000 bytes at 8,000 a second last two seconds.
  const [rate, length] = [8_000, 16_000];
  // The dots keep room for the numbers that are written over them, at fixed offsets in a header of
  // 44 bytes.
  const header = Buffer.from('RIFF....WAVEfmt ....................data....', 'latin1');
  // The size leaves out the first eight bytes of the file: 44 + 16,000 - 8 = 16,036.
  header.writeUInt32LE(36 + length, 4);
  header.writeUInt32LE(16, 16);
  // Two fields of 16 bits in one write, the lower half first: format 1, which is plain PCM, and
  // one channel.
  header.writeUInt32LE(0x0001_0001, 20);
  header.writeUInt32LE(rate, 24);
  // Bytes a second equal samples a second, as there is one channel with one byte a sample.
  header.writeUInt32LE(rate, 28);
  // Again two fields: one byte for each block of samples, then 8 bits a sample.
  header.writeUInt32LE(0x0008_0001, 32);
  header.writeUInt32LE(length, 40);
  // Samples of 8 bits are unsigned in a WAV file, so silence is the middle value, 128, and not 0.
  return Buffer.concat([header, Buffer.alloc(length, 128)]).toString('base64');
}

/** The names and texts of the page, as a screen reader goes through them. */
async function heard(page: Page) {
  // This goes through the DevTools protocol, which ties the test to Chromium.
  const { nodes } = await page
    .context()
    .newCDPSession(page)
    .then((session) => session.send('Accessibility.getFullAXTree'));
  const byId = new Map(nodes.map((node) => [node.nodeId, node]));
  const walk = (id: string): unknown[] => {
    // A child that isn't in the list yields an empty object, and so adds no text and ends the walk
    // there.
    const { role, name, childIds = [] } = byId.get(id) ?? {};
    const isSaid = ['StaticText', 'image'].includes(role?.value);
    // An element comes before its children, which gives the order of reading. Other roles are
    // walked through but not named, since the name of a container may repeat the text inside it.
    return [...(isSaid ? [name?.value] : []), ...childIds.flatMap(walk)];
  };
  return walk(nodes[0]!.nodeId).join('; ');
}

test('a chat is heard from its oldest message on, with who speaks, and what comes is said', async ({
  page,
  sandbox,
}) => {
  await signedIn(page);
  await openChatWith(page, 'Ben Knowles');
  await sandbox.member(ben, { says: { conversationId: 'CH1', body: 'Are you home?' } });
  await expect(page.getByRole('status')).toHaveText('Ben Knowles: Are you home?');
  // The pattern checks order as well as words: each speaker has to be heard before what they said.
  expect(await heard(page)).toMatch(
    /You; Are you coming.+Ben Knowles; Yes!.+You; Twelve.+Ben Knowles; Are you home/,
  );
});

test('a spoken message can be heard', async ({ page, sandbox }) => {
  await signedIn(page);
  await openChatWith(page, 'Ben Knowles');
  await sandbox.member(ben, { says: { conversationId: 'CH1', recorded: silence() } });
  await at(page, 'message_audio').click();
  // The recording lasts two seconds, so 00:02 is its length, and 00:01 appears only once it is
  // playing.
  await expect(at(page, 'message_audio')).toContainText(/00:01 .+ 00:02/);
});

test('Ann sends Ben money from their chat', async ({ page, sandbox }) => {
  await signedIn(page);
  await openChatWith(page, 'Ben Knowles');
  await at(page, 'chat_money').click();
  await at(page, 'enter_amount_transfer_money_input_text_input_amount').fill('12');
  await at(page, 'enter_amount_transfer_next_button').click();
  await at(page, 'transfer_confirmation_button_payment_confirm_button').click();
  await enterPin(page);
  // Nobody picks a receiver in this journey: it has to come from the chat, and `to` shows whether
  // it did.
  const { to } = await expectTrueResult(page, sandbox);
  expect(to).toMatch(/1003/);
});

test('a message that is pushed leads to its chat, and isn’t shown to who is reading it', async ({
  page: bensPage,
  sandbox,
}) => {
  const says = (body: string) => sandbox.member(ann, { says: { conversationId: 'CH1', body } });
  // Reads what the simulated device keeps in the session of the page. Without an entry the result
  // is undefined, not an error.
  const notification = () =>
    bensPage.evaluate(() => JSON.parse(sessionStorage['simulated-device'] ?? '{}').notification);
  await signedIn(bensPage, ben);
  // The device has to be registered before anybody speaks, or there would be nowhere to push the
  // message to.
  await expect.poll(() => sandbox.requests('chat/registerPush')).toHaveLength(1);
  await says('Are you home?');
  await expect.poll(notification).toMatchObject({ title: 'Ann Rolle', body: 'Are you home?' });
  await device(bensPage, 'pressNotification');
  await last(bensPage, 1).toEqual(['Are you home?']);

  await says('I see you are');
  // Only after the message is seen in the chat does the missing notification below prove anything.
  await last(bensPage, 1).toEqual(['I see you are']);
  expect(await notification()).toBeUndefined();
});

test('who starts without a connection has the chats as soon as there is one', async ({ page }) => {
  await signedIn(page);
  await simulate(page, { network: offline });
  await page.reload();
  await tab(page, 'messages').click();
  await expect(page.getByText('Try Again', { exact: true })).toBeVisible();
  // 'Try Again' is not pressed: the chats have to come by themselves.
  await simulate(page, { network: online });
  await expect(at(page, 'messages_screen_item_1_title')).toBeVisible();
});

test('what the member reads in one window counts as unread in none', async ({
  page,
  context,
  sandbox,
}) => {
  // A second page of the same context shares its storage, as two windows of one browser do.
  const other = await context.newPage();
  const unread = tab(other, 'messages').getByTestId('badge_number_content');
  await signedIn(page);
  await signedIn(other);
  await tab(page, 'messages').click();
  await expect(at(page, 'messages_screen_item_0')).toBeVisible();
  await sandbox.member(ben, { says: { conversationId: 'CH1', body: 'Are you home?' } });
  // The badge has to be seen first: its absence at the end would otherwise also hold if the
  // message had never come.
  await expect(unread).toHaveText('1');
  await openChatWith(page, 'Ben Knowles');
  await expect(unread).toBeHidden();
});

test('a tab that was duplicated sends nothing a second time', async ({
  page,
  context,
  sandbox,
}) => {
  await signedIn(page);
  await openChatWith(page, 'Ben Knowles');
  await simulate(page, { network: offline });
  await say(page, 'one');
  await say(page, 'two');
  await atRest(page);
  const opened = context.waitForEvent('page');
  // As a duplicate does, it begins with what the first tab has in its session.
  await page.evaluate(() => void window.open('/'));
  const other = await opened;
  await tab(other, 'messages').waitFor();
  // Both tabs hold the same two waiting messages and are connected at the same time, which is when
  // each might send them.
  await Promise.all([page, other].map((each) => device(each, 'setConnected', true)));
  await openChatWith(other, 'Ben Knowles');
  for (const each of [page, other]) {
    await expect(at(each, 'message_sending')).toHaveCount(0);
    // The older message in front rules out doubles: with 'one' and 'two' sent twice, it would no
    // longer be among the last three.
    await last(each, 3).toEqual(['Twelve dollars. No hurry.', 'one', 'two']);
  }
  expect(await sandbox.requests('chat/send')).toHaveLength(2);
});

test('a chat that is left open over midnight says which day it was', async ({ page }) => {
  // Has to come before the application loads, so that its timers run on this clock.
  await page.clock.install();
  await signedIn(page);
  await openChatWith(page, 'Ben Knowles');
  await say(page, 'Good night');
  const today = at(page, 'chat_messages').getByText('Today', { exact: true });
  await expect(today).toBeVisible();
  // Hour 24 of today is the coming midnight, so the clock stops at 23:59:59 and the next second
  // changes the day.
  await page.clock.pauseAt(new Date().setHours(24, 0, 0, 0) - 1_000);
  await expect(today).toBeVisible();
  await page.clock.runFor(1_000);
  await expect(today).toBeHidden();
});

test('a page that holds a picture which is still to be sent doesn’t go unasked', async ({
  page,
}) => {
  await signedIn(page);
  await openChatWith(page, 'Ben Knowles');
  await simulate(page, { network: offline });
  await sendPicture(page, '1001');
  await expect(at(page, 'message_sending')).toHaveCount(1);
  const asked = page.waitForEvent('dialog');
  // Not awaited, because the dialog holds up the page until it is answered below.
  void page.evaluate(() => location.reload());
  const question = await asked;
  expect(question.type()).toBe('beforeunload');
  // Dismissing means staying on the page, so the picture is still there to be sent once the
  // connection is back.
  await question.dismiss();
  await simulate(page, { network: online });
  await expect(at(page, 'message_sending')).toHaveCount(0);
  await last(page, 1).toEqual(['picture']);
});
