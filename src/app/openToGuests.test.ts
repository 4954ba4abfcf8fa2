import { type AuthProfile, setProfileAction } from '@/core';
import { getListGiftCard } from '@/domain/gift-cards/giftCardCases';
import { getRecipientList, searchRecipients } from '@/domain/recipients/recipientCases';
import { getTicketsList } from '@/features/tickets/ticketCases';
import { runSandbox, sandbox } from '../../tests/sandbox';
import { setUpStore } from '../../tests/store';

runSandbox();

const page = { pageIndex: 1, pageSize: 10 };

it.each<[what: string, ask: () => Promise<unknown>]>([
  ['gift cards for sale', () => getListGiftCard(page)],
  ['tickets for sale', () => getTicketsList({ ...page, fkUser: 2001, groupID: 9, linqoType: 15 })],
  ['people and businesses', () => searchRecipients({ ...page, plimName: '' })],
  ['friends', () => getRecipientList(page)],
])('shows %s also to a member whose session has just run out', async (_what, ask) => {
  const store = setUpStore();
  await sandbox.signIn();
  const profile = store.getState().auth.profile as AuthProfile;
  const loginInformation = { ...profile.loginInformation, expireTime: Date.now() - 2_000 };
  store.dispatch(setProfileAction({ ...profile, loginInformation }));
  expect(await ask()).toMatchObject({ kind: 'accepted' });
  expect(store.getState().auth.isLoggedIn).toBe(true);
});
