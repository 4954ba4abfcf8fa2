import type { Page } from '@playwright/test';
import { at, device, expect, offline, popup, pressOk, signedIn, simulate, test } from './journey';

const zoe = {
  recordID: 'zoe',
  givenName: 'Zoe',
  phoneNumbers: [{ number: '+1 (242) 555-0101' }],
  emailAddresses: [{ email: 'zoe@example.com' }],
};
const carl = {
  recordID: 'carl',
  givenName: 'Carl',
  phoneNumbers: [{ number: '242-555-0102' }],
  emailAddresses: [],
};

const part = (page: Page, name: string) => at(page, `invite-friend-screen-${name}`);

/** What was given to the phone's messages, or to its share sheet. */
const handedOn = (page: Page) =>
  page.evaluate(() => JSON.parse(sessionStorage.getItem('simulated-device') ?? '{}').handedOn);

test('a member invites by e-mail, typed and from the contacts, and keeps everybody when it fails', async ({
  page,
  sandbox,
}) => {
  await signedIn(page);
  await simulate(page, {
    permissions: { contacts: 'denied' },
    permissionAnswers: { contacts: 'granted' },
    contacts: [zoe, carl],
  });
  await device(page, 'open', 'userGroupListScreen');
  await at(page, 'businessWithHelp').click();
  await expect(popup(page)).toContainText('split my bonus reward 50%');
  await pressOk(page);
  await page.getByText('Email', { exact: true }).click();

  await part(page, 'btn-send-invite-email').click();
  await expect(popup(page)).toHaveText('Email is required.');
  await pressOk(page);
  // For as long as it fades, it keeps the keys.
  await expect(popup(page)).toBeHidden();
  await part(page, 'input-email').fill('kim@example');
  await page.keyboard.press('Enter');
  await expect(page.getByText('Email is in an invalid format.')).toBeVisible();
  await part(page, 'input-email').fill('kim@example.com');
  await page.keyboard.press('Enter');

  await part(page, 'btn-open-contact-email').click();
  await page.getByRole('checkbox', { name: 'Zoe' }).click();
  await expect(page.getByText('Carl')).toBeHidden();
  await page.getByText('Add (1)').click();
  await expect(page.getByText('Send invitation to 2 people')).toBeVisible();

  await sandbox.change({ operation: 'inviteEmailInstallApp', status: 500 });
  await part(page, 'btn-send-invite-email').click();
  await pressOk(page);
  const sent = await sandbox.hold({ operation: 'inviteEmailInstallApp' });
  await part(page, 'btn-send-invite-email').click();
  await sent.asked();
  await page.goBack();
  await expect(page.getByText('zoe@example.com')).toBeVisible();
  await sent.comes();
  await expect(page.getByText('Your invitation has been sent')).toBeVisible();
  await expect(at(page, 'consumer')).toBeVisible();
  const [, invited] = await sandbox.requests('inviteEmailInstallApp');
  expect(invited?.variables).toMatchObject({
    input: { emails: 'kim@example.com;zoe@example.com', isInviteBusiness: true, withHelp: true },
  });
});

test('a member invites by message, and hands the link on, without a connection', async ({
  page,
}) => {
  await signedIn(page);
  await simulate(page, { permissions: { contacts: 'granted' }, contacts: [zoe, carl] });
  await device(page, 'open', 'userGroupListScreen');
  await at(page, 'business').click();
  await simulate(page, { network: offline });
  await page.getByText('More', { exact: true }).last().click();
  await expect
    .poll(() => handedOn(page))
    .toMatchObject({ text: expect.stringContaining('https://join.example.com/business/1001') });

  await at(page, 'consumer').click();
  await page.getByText('Message', { exact: true }).click();
  await part(page, 'btn-open-contact-phone').click();
  await page.getByText('Select All').click();
  await page.getByText('Add (2)').click();
  await part(page, 'btn-send-invite-phone').click();
  await expect
    .poll(() => handedOn(page))
    .toMatchObject({ to: ['242-555-0102', '+1 (242) 555-0101'] });
});

test('contacts that were refused can be allowed later, and a device without any is none the worse', async ({
  page,
}) => {
  await signedIn(page);
  await device(page, 'open', 'inviteFriendsScreen', { inviteType: 'PHONE' });
  await part(page, 'input-phone').fill('242-555-0199');
  await part(page, 'btn-add-phone').click();
  await expect(page.getByText('Send invitation to 1 person')).toBeVisible();
  await expect(part(page, 'btn-open-contact-phone')).toBeHidden();

  await simulate(page, {
    permissions: { contacts: 'denied' },
    permissionAnswers: { contacts: 'blocked' },
    contacts: [carl],
  });
  await device(page, 'open', 'contactListScreen', {});
  await expect(page.getByText('Please grant permission to access your contacts.')).toBeVisible();
  await simulate(page, { appState: 'background', permissions: { contacts: 'granted' } });
  await simulate(page, { appState: 'active' });
  await expect(page.getByText('Carl')).toBeVisible();
});
