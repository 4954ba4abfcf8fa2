import { readFileSync } from 'node:fs';
import type { Page } from '@playwright/test';
import type { AxeResults, RunOptions } from 'axe-core';
import { ann, device, expect, signInButton, tab, test, wholeHome } from './journey';

/** What a member uses most: a line for each screen, with a text that it shows once it's complete. */
const screens: [route: string, text: string, params?: object][] = [
  ['HomeTab', 'Featured Products'],
  ['WalletTab', 'The Sand Dollar Card'],
  ['shoppingScreen', 'Open Settings'],
  ['MoreTab', 'Sign Out'],
  ['transactionHistoryScreen', 'Purchase at Harbour Coffee'],
  ['paymentQRCode', 'Cash Card *5526'],
  ['paymentAtStoreEnterAmountScreen', 'Cash Card *5526', { storeId: 2001 }],
  ['transferFormScreen', 'Select recipient', {}],
  ['listMerchantScreen', 'Coral Gas'],
  ['prepaidPhoneTopupScreen', 'Reef Telecom'],
  ['storeDetailScreen', 'Two for one at Harbour Coffee', { fkUser: 2001, idPlims: 9001 }],
  ['productDetailScreen', 'Linen Shirt', { id: 9, fkUser: 2003, idPlimMerchant: 9003 }],
  ['shoppingCartScreen', 'Sea Salt'],
  ['myOrdersScreen', 'Completed'],
  ['profileDetailsScreen', 'New Providence'],
  ['securityScreen', 'Delete Account'],
  ['securityCurrentPinScreen', 'Current PIN'],
  ['changePasswordScreen', 'One special character'],
  ['contactInformationScreen', 'Email Us'],
  ['faqsScreen', 'How do I add money to my wallet?'],
  ['aboutScreen', 'Released Date'],
  ['myRewardsScreen', 'Birthday'],
  ['rewardOptionsScreen', '2,500 pts'],
  ['quorraScreen', 'Clean Reefs'],
  ['projectDetailsScreen', 'Co-Benefits', { id: 'project-1' }],
  ['findBusinessAndPeopleScreen', 'Ben Knowles'],
  ['userGroupListScreen', 'Consumers'],
  ['inviteFriendsScreen', 'No invitee'],
  ['connectionGroupDetail', 'No results found', { groupInfo: { tagsId: 1, tagsName: 'Family' } }],
  ['nfcAllDeviceListScreen', 'Ben Rolle', { accountId: '' }],
  ['nfcDeviceDetailScreen', 'Unlink Device', { bandId: 'band-1001-0' }],
  ['MessageTab', 'Harbour Coffee'],
  ['chatConversationMessagesListScreen', 'Twelve dollars', { users: [{ id: '1003' }] }],
];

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
