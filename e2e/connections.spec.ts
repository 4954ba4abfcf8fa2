/*
 * Follows a member who finds people and shops, connects with them and sorts them into groups.
 * Groups are prepared in the sandbox before signing in, or made on the screen, and the lists shown
 * are compared with the requests that saved them. Later tests lose, delay or cut off answers, to
 * show that a list recovers and that a late answer doesn't disturb the screen that is open by
 * then.
 */
import type { Page } from '@playwright/test';
import {
  ann,
  at,
  device,
  expect,
  offline,
  online,
  popup,
  signedIn,
  simulate,
  tab,
  test,
} from './journey';

/**
 * Ids by which the sandbox and the saved lists know the two.
 */
const ben = 8003;
const harbourCoffee = 9001;

/** Accepts what is offered to whoever has just connected with somebody. */
async function addTo(page: Page, group: string) {
  await page.getByText('Add to Group').click();
  await page.getByRole('checkbox', { name: group }).click();
  await at(page, 'group_drawer_continue').click();
  await expect(at(page, 'group_drawer')).toBeHidden();
}

test('a member finds a friend and a shop, connects with both, and puts them into a group', async ({
  page,
}) => {
  await signedIn(page);
  await tab(page, 'more').click();
  await page.getByText('Find Business & People').click();
  await at(page, 'searchBar/input').fill('ben');
  await page.keyboard.press('Enter');
  // The shop has to disappear first, which shows that the search has narrowed the list.
  await expect(page.getByText('Harbour Coffee')).toBeHidden();
  await page.getByText('Ben Knowles').click();
  await page.getByText('Connect', { exact: true }).click();
  await page.getByText('Add to Group').click();
  // Pressed with no group chosen, which has to be answered with a hint and leave the drawer open.
  await at(page, 'group_drawer_continue').click();
  await expect(page.getByText('Please choose a Group')).toBeVisible();
  await at(page, 'group_drawer_new').click();
  // The spaces around the name are dropped, and 'mondays' below counts as the same name despite
  // its small letter.
  await at(page, 'new_group_name').fill(' Mondays ');
  await at(page, 'new_group_create').click();
  await at(page, 'group_drawer_new').click();
  await at(page, 'new_group_name').fill('mondays');
  await at(page, 'new_group_create').click();
  await expect(page.getByText('You already have a group with this name.')).toBeVisible();
  // Closes the form for the new group; the drawer beneath it stays, and its list can still be
  // ticked.
  await page.keyboard.press('Escape');
  await page.getByRole('checkbox', { name: 'Mondays' }).click();
  await at(page, 'group_drawer_continue').click();
  await expect(at(page, 'group_drawer')).toBeHidden();

  await at(page, 'find-business-and-people_filter').click();
  await page.getByText('Business', { exact: true }).click();
  await expect(page.getByText('Ben Knowles')).toBeHidden();
  await page.getByText('Harbour Coffee').click();
  await at(page, 'store_CONNECT').click();
  await addTo(page, 'Mondays');

  await device(page, 'open', 'myConnectionsScreen');
  await page.getByText('Mondays').click();
  // The text of a shop runs its name and its place together, hence 'Harbour CoffeeNassau'.
  await expect(at(page, 'ConnectionGroupDetail_businessItem')).toHaveText([
    'Ben Knowles',
    'Harbour CoffeeNassau',
  ]);
});

test('whoever was disconnected stays out of the group that others are added to', async ({
  page,
  sandbox,
}) => {
  // Harbour Coffee starts out in Shops and joins Friends later, so that parting from it has to
  // change two groups.
  await sandbox.member(ann, { groups: { Friends: [ben, 8002], Shops: [harbourCoffee] } });
  await signedIn(page);
  await tab(page, 'more').click();
  await page.getByText('My Connections').click();
  await page.getByText('Friends').click();
  await page.getByText('Ben Knowles').click();
  await page.getByText('Disconnect').click();
  const people = at(page, 'ConnectionGroupDetail_businessItem');
  await expect(people).toHaveText(['Hector Ferguson']);
  const saved = () => sandbox.requests('addConnectionToGroup');
  // The first change has to be saved before the next begins, as the requests are compared by their
  // order further down.
  await expect.poll(async () => (await saved()).length).toBe(1);

  await at(page, 'ConnectionGroupDetail_menu').click();
  await page.getByText('Add Connections to Group').click();
  await page.getByRole('checkbox', { name: 'Harbour Coffee' }).click();
  // Its answer is lost: what was chosen stays, and counts with the next try.
  await sandbox.change({ operation: 'addConnectionToGroup', drop: 'after' });
  await at(page, 'AddConnectionToGroup_confirm').click();
  await expect(popup(page)).toBeVisible();
  // Closes the message about the lost answer; the choice beneath it must still be there for the
  // second try.
  await at(page, 'popup_confirm_button').click();
  await at(page, 'AddConnectionToGroup_confirm').click();
  await expect(people).toHaveText(['Hector Ferguson', 'Harbour CoffeeNassau']);
  // The list may know of the first try before the second one is sent.
  await expect
    .poll(async () => (await saved()).map(({ variables }) => variables))
    .toMatchObject([
      { input: { listfkPlimOld: '8003,8002', listfkPlimNews: '8002' } },
      { input: { listfkPlimOld: '8002', listfkPlimNews: '8002,9001' } },
      { input: { listfkPlimNews: '8002,9001' } },
    ]);

  // So does a shop that is left on its own page.
  await people.filter({ hasText: 'Harbour' }).click();
  await at(page, 'store_CONNECT').click();
  // Skips the three requests that were compared above.
  const groupsNow = async () => (await saved()).slice(3).map(({ variables }) => variables);
  // One request for each group that the shop was in: Friends goes back from two members to one,
  // and Shops loses its only one.
  await expect
    .poll(groupsNow)
    .toMatchObject([
      { input: { listfkPlimOld: '8002,9001', listfkPlimNews: '8002' } },
      { input: { listfkPlimOld: '9001', listfkPlimNews: '' } },
    ]);
  await page.goBack();
  await expect(people).toHaveText(['Hector Ferguson']);

  await at(page, 'ConnectionGroupDetail_menu').click();
  await page.getByText('Delete Group').click();
  await at(page, 'popup_confirm_button').click();
  // Shops has nobody left in it but remains, since just Friends was deleted.
  await expect(page.getByText('Shops')).toBeVisible();
  await expect(page.getByText('Friends')).toBeHidden();
});

test('groups that are known stay in sight without a connection', async ({ page, sandbox }) => {
  await sandbox.member(ann, { groups: { Friends: [ben] } });
  await signedIn(page);
  await device(page, 'open', 'myConnectionsScreen');
  // The groups have to be loaded before the connection goes, or there would be nothing known to
  // keep in sight.
  await page.getByText('Friends').waitFor();
  await simulate(page, { network: offline });
  await page.getByText('Friends').click();
  await expect(page.getByText('Internet connection lost')).toBeVisible();
  // Nothing is pressed after this: the members of the open group have to appear by themselves.
  await simulate(page, { network: online });
  await expect(page.getByText('Ben Knowles')).toBeVisible();
});

test('an answer that comes late leaves alone what the member has gone on to', async ({
  page,
  sandbox,
}) => {
  await sandbox.member(ann, { groups: { Friends: [ben, 8002], Shops: [harbourCoffee] } });
  await signedIn(page);
  await device(page, 'open', 'myConnectionsScreen');
  await page.getByText('Friends').click();
  await at(page, 'ConnectionGroupDetail_menu').click();
  await page.getByText('Add Connections to Group').click();
  await page.getByRole('checkbox', { name: 'Harbour Coffee' }).click();
  // Held so that the member can leave the screen before the answer comes.
  const saved = await sandbox.hold({ operation: 'addConnectionToGroup' });
  await at(page, 'AddConnectionToGroup_confirm').click();
  // Going back before the request has arrived would test something else, so its arrival is
  // awaited.
  await saved.asked();
  await page.goBack();
  await expect(at(page, 'AddConnectionToGroup_confirm')).toBeHidden();
  await saved.comes();

  const people = at(page, 'ConnectionGroupDetail_businessItem');
  await people.filter({ hasText: 'Ben' }).click();
  const parted = await sandbox.hold({ operation: 'disconnectWithPlim' });
  await page.getByText('Disconnect').click();
  await parted.asked();
  // Closes Ben's profile while the request to part from him is still under way.
  await page.keyboard.press('Escape');
  await expect(page.getByText('Profile')).toBeHidden();
  await people.filter({ hasText: 'Hector' }).click();
  // Ben's answer comes while Hector's profile is open and must not close it, or the next press
  // would find no button.
  await parted.comes();
  await page.getByText('Disconnect').click();
  // Both are gone, and the shop is there although the screen that added it was left before the
  // answer.
  await expect(people).toHaveText(['Harbour CoffeeNassau']);
});

test('how two stand is asked again once there is a connection, and after a lost answer', async ({
  page,
  sandbox,
}) => {
  await sandbox.member(ann, { groups: { Friends: [ben] } });
  await signedIn(page);
  await device(page, 'open', 'findBusinessAndPeopleScreen');
  await page.getByText('Ben Knowles').waitFor();
  await simulate(page, { network: offline });
  await page.getByText('Ben Knowles').click();
  const connect = page.getByText('Connect', { exact: true });
  // Ben is a connection, but the page can't know that yet and offers to connect.
  await expect(connect).toBeVisible();
  await simulate(page, { network: online });

  await sandbox.change({ operation: 'disconnectWithPlim', drop: 'after' });
  // The button changes from 'Connect' once the page has asked again, without being opened anew.
  await page.getByText('Disconnect').click();
  await at(page, 'popup_confirm_button').click();
  // The sandbox has parted the two although its answer was lost, so the page has to ask how they
  // stand to show this.
  await expect(connect).toBeVisible();
});
