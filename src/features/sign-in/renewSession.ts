import { AuthenticationGQL, defineCase, invoke, NotSent, sessionsEnded } from '@/api';
import {
  authSelectors,
  logger,
  setProfileAction,
  setUsername,
  store,
  withCredibleEnd,
  type AuthProfile,
  type AuthRoot,
  type LoginInformation,
} from '@/core';
import { Biometrics } from '@/features/biometrics/offers';
import { toAccountInfo } from './memberRecord';

const root = () => store.getState<AuthRoot>();

/** Lays new values over what the profile holds: a member who is signed in never lacks a record. */
function update(change: AuthProfile) {
  if (!authSelectors.isLoggedIn(root())) return;
  const { accountInfo, ...profile } = authSelectors.getProfile(root()) ?? {};
  const account = { ...accountInfo, ...change.accountInfo };
  store.dispatch(setProfileAction({ ...profile, ...change, accountInfo: account }));
}

const knownEmail = () =>
  authSelectors.getUsername(root()) || authSelectors.getAccountInformation(root())?.email || '';

/**
 * Goes on as the same member with a new access token of the identity server, which a changed e-mail
 * address or password brings. Until its session is there, the old one counts.
 */
export const reloginViaAccessToken = defineCase(
  'reloginViaAccessToken',
  async ({ token, email: given }: { token: string; email?: string }) => {
    const ended = sessionsEnded();
    // Somebody else may have signed in while an answer was under way.
    const checkMember = () => {
      if (ended !== sessionsEnded()) throw new NotSent('sessionOver');
    };
    const email = given || knownEmail();
    const { result } = await invoke(AuthenticationGQL.loginSessionViaWSO2Token, { email, token });
    checkMember();
    if (!result) throw new Error('No session was opened');
    const session = withCredibleEnd(result as LoginInformation);
    update({ loginInformation: session });
    store.dispatch(setUsername({ username: email }));
    const { result: record } = await invoke(AuthenticationGQL.getUserProfileDetail);
    checkMember();
    const known = authSelectors.getAccountInformation(root());
    update({ accountInfo: toAccountInfo(record?.idUsers ? record : {}, session, known) });
    return true;
  },
  { isSecret: true },
);

type NewTokens = { email?: string; token?: string | null; refreshToken?: string | null };

/**
 * Keeps a member signed in whose password or e-mail address has changed, for now and for the next biometric
 * sign-in. Where that fails, the change holds all the same: the next request leads to the sign-in.
 */
export async function keepSignedIn({ email, token, refreshToken }: NewTokens) {
  const session = sessionsEnded();
  const owner = email || knownEmail();
  if (email) store.dispatch(setUsername({ username: email }));
  // The old one goes on under the member's new name.
  const stored = refreshToken || (await Biometrics.getRefreshToken());
  // While the store was slow, somebody else may have signed in: they get neither sign-in nor session.
  if (session !== sessionsEnded()) return;
  if (stored)
    await Biometrics.saveRefreshToken(owner, stored).catch((error: Error) =>
      logger.warn('The sign-in could not be stored:', error.message),
    );
  if (token && session === sessionsEnded()) await reloginViaAccessToken({ token, email: owner });
}
