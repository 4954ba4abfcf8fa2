import isDeepEqual from 'fast-deep-equal';
import { AuthenticationGQL, changed, defineCase } from '@/api';
import {
  ApplicationActions,
  authSelectors,
  isSameMember,
  isSessionExpired,
  setProfileAction,
  startTask,
  store,
  type AuthRoot,
} from '@/core';
import { toAccountInfo } from './memberRecord';
import { keepSignedIn } from './renewSession';

const root = () => store.getState<AuthRoot>();

const askForOwnRecord = defineCase(
  'getUserProfileDetail/own',
  AuthenticationGQL.getUserProfileDetail,
  { isBackground: true },
);

function apply(record: object) {
  const profile = authSelectors.getProfile(root());
  const accountInfo = toAccountInfo(record, profile?.loginInformation ?? {}, profile?.accountInfo);
  if (isDeepEqual(accountInfo, profile?.accountInfo)) return;
  store.dispatch(setProfileAction({ ...profile, accountInfo }));
  changed('ownRecord');
  const { email } = accountInfo;
  if (email && !isSameMember(email, authSelectors.getUsername(root())))
    void keepSignedIn({ email });
}

/**
 * The member may have another number, name or address since the last sign-in, given on another phone. Money
 * and orders go to what stands here.
 */
export async function renewOwnRecord(): Promise<unknown> {
  const known = authSelectors.getAccountInformation(root());
  const outcome = await askForOwnRecord();
  // One that names nobody would leave the member without an id.
  if (outcome.kind !== 'accepted' || !outcome.result?.idUsers) return outcome;
  // What was changed here meanwhile may be newer than the answer.
  if (known !== authSelectors.getAccountInformation(root())) return renewOwnRecord();
  apply(outcome.result);
  return outcome;
}

/** Asks for it whenever the member comes back, too: a phone seldom starts the application anew. */
export function keepOwnRecord() {
  let wasAway = false;
  startTask({
    actionCreator: ApplicationActions.setAppState,
    effect({ payload: { appState } }) {
      // A session that has run out meanwhile ends by itself.
      const isMember = authSelectors.isLoggedIn(root()) && !isSessionExpired(root());
      if (appState === 'active' && wasAway && isMember) void renewOwnRecord();
      wasAway = appState === 'background';
    },
  });
}
