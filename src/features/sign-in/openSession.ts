import { type Outcome, sessionsEnded } from '@/api';
import {
  authSelectors,
  DestinationBackup,
  forgetFormerMember,
  identifyUser,
  isSameMember,
  logger,
  loginSuccessAction,
  logoutAction,
  NavigationService,
  routeNameRef,
  ScreenName,
  setAutoRequestBiometricOnExpiredSession,
  setProfileAction,
  setUserProperties,
  setUsername,
  store,
  withCredibleEnd,
  type AccountInfo,
  type AuthProfile,
  type AuthRoot,
  type LoginInformation,
} from '@/core';
import { Biometrics } from '@/features/biometrics/offers';
import { getUserProfileDetailCase } from './openingCases';
import { toAccountInfo } from './memberRecord';

export type OpenedSession = LoginInformation & { refreshToken?: string | null };

const root = () => store.getState<AuthRoot>();

function introduce({ idUsers, fname, lname, email }: AccountInfo) {
  const id = String(idUsers ?? '');
  identifyUser(id);
  setUserProperties({ name: `${fname ?? ''} ${lname ?? ''}`.trim(), email: email ?? '' });
}

/** `formerly` is the address by which this phone knew the same member. */
async function keepForBiometrics(email: string, refreshToken: string, formerly: string) {
  const session = sessionsEnded();
  try {
    const owner = await Biometrics.getUserName();
    const isOwn = !!owner && [email, formerly].some((name) => isSameMember(owner, name));
    if (owner && !isOwn) await Biometrics.clearRefreshToken();
    const stored = refreshToken || (isOwn && (await Biometrics.getRefreshToken()));
    // Who has gone while the store was slow leaves no key behind.
    if (stored && session === sessionsEnded()) await Biometrics.saveRefreshToken(email, stored);
  } catch (error) {
    logger.warn('The sign-in could not be stored:', (error as Error).message);
  }
}

/** What was remembered of the former member is nobody else's. */
function forgetAnother() {
  store.dispatch(forgetFormerMember());
  Biometrics.userBiometricRequestStatus = 'none';
  // Kept since that member's session ran out.
  DestinationBackup.dropBackup();
}

/** On to where the member wanted to be, else off the sign-in screen. */
function goOn() {
  DestinationBackup.restore();
  if (DestinationBackup.get().screenName) NavigationService.navigateToDestination();
  else NavigationService.popToTopStack();
}

/** Lets go of a session whose member's record is still to come. */
export function giveUpSession() {
  const hasSession = !!authSelectors.getLoginInformation(root());
  if (hasSession && !authSelectors.isLoggedIn(root())) store.dispatch(setProfileAction({}));
}

/** Goes on with a session that the device has given back late. */
export function resumeSession(profile: AuthProfile) {
  store.dispatch(setProfileAction(profile));
  store.dispatch(loginSuccessAction());
  // Whoever has gone on as a guest stays where they are.
  if (routeNameRef.current === ScreenName.signInScreen) goOn();
}

type Way = {
  /** Has just joined. */
  isNew?: boolean;
  /** Where the member's record comes from, in the new session's name. */
  askForRecord?: () => Promise<Outcome<object | null | undefined>>;
};

/**
 * Makes a member of who holds a session. Ends as the question for the member's record does: unless that
 * is accepted, nobody is signed in by it.
 */
export async function openSession(
  { refreshToken, ...opened }: OpenedSession,
  givenEmail: string,
  { isNew = false, askForRecord = getUserProfileDetailCase }: Way = {},
): Promise<Outcome<unknown>> {
  const session = withCredibleEnd(opened);
  if (authSelectors.isLoggedIn(root())) store.dispatch(logoutAction());
  // The question for the record already travels in the new session's name.
  store.dispatch(setProfileAction({ loginInformation: session, accountInfo: {} }));
  const outcome = await askForRecord();
  // It was given up, or somebody else has signed in since.
  if (authSelectors.getLoginInformation(root())?.token !== session.token)
    return { kind: 'overtaken' };
  const record = outcome.kind === 'accepted' && outcome.result;
  const account = record && toAccountInfo(record, session);
  // One that names nobody is none.
  if (!account || !account.idUsers) {
    store.dispatch(setProfileAction({}));
    return outcome.kind === 'accepted'
      ? { kind: 'refused', failure: new Error('The member has no record') }
      : outcome;
  }
  const email = account.email || givenEmail;
  // Its secrets are still to come, and nobody waits for them now.
  if (authSelectors.getProfileToCome(root())) store.dispatch(logoutAction());
  const member = { username: email, idUsers: account.idUsers };
  if (authSelectors.isAnother(root(), member)) forgetAnother();
  const formerly = authSelectors.getUsername(root());
  store.dispatch(setUsername(member));
  store.dispatch(setProfileAction({ loginInformation: session, accountInfo: account }));
  store.dispatch(
    setAutoRequestBiometricOnExpiredSession({ autoRequestBiometricOnExpiredSession: false }),
  );
  store.dispatch(loginSuccessAction());
  introduce(account);
  void keepForBiometrics(email, refreshToken ?? '', formerly);
  goOn();
  // A new member is offered it a little later.
  if (isNew) Biometrics.userBiometricRequestStatus = 'skipped';
  else Biometrics.requestEnableBiometricForLogin();
  return outcome;
}
