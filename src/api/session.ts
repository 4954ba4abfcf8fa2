import {
  appAuthActions,
  type AuthRoot,
  authSelectors,
  deletionUnconfirmed,
  deregisterAction,
  DestinationBackup,
  isSessionExpired,
  logger,
  logoutAction,
  memberId,
  NavigationService,
  PopupManager,
  promiseTimeoutResolveNull,
  type PopupOptions,
  store,
  translate,
} from '@/core';
import { clearWebViewCache } from '@/platform/web-view';
import { ErrorCodeString, type Failure, HttpStatusCode, instanceOfErrorGraphQL } from './errors';
import { getSessionsEnded } from './loadingSlice';
import { moneyInMotion } from './moneyInMotion';
import { untold } from './untold';
import type { Outcome } from './withInvoke';

const longestWait = 3_000;

// True while a clean-up runs or one of the popups below waits for its button: sessions end once.
let isEnding = false;

const root = () => store.getState<AuthRoot>();

/** Rises with every session that ends. */
export const sessionsEnded = () => getSessionsEnded(store.getState());

/** Whether the session that was the given one has ended, or is about to. */
export const isSessionOver = (session: number) => isEnding || session !== sessionsEnded();

const sessionOf = new WeakMap<Failure, number>();

/** Notes in whose session something failed. */
export const belongsTo = (session: number, failure: Failure) =>
  void sessionOf.set(failure, session);

/** Whether whoever it failed for has gone: those who come next are told nothing of it. */
export const isFormerMembers = (failure: Failure) =>
  (sessionOf.get(failure) ?? sessionsEnded()) !== sessionsEnded();

/** For what is worth trying: it may fail, and it may never answer. */
async function attempt(what: string, step: () => unknown) {
  try {
    await promiseTimeoutResolveNull(longestWait, Promise.resolve(step()));
  } catch (error) {
    logger.error(`${what} failed:`, (error as Error | undefined)?.message);
  }
}

type Ending = {
  /** The member wants to go, and stays where they are; else the member lands on the home tab. */
  tellServer?: () => unknown;
  /** There is no account to come back to. */
  isForGood?: boolean;
};

async function handleCleanSession({ tellServer, isForGood = false }: Ending = {}) {
  const session = sessionsEnded();
  // What is asked for meanwhile takes its place.
  NavigationService.backupDestination();
  // What hasn't left by now never does.
  await moneyInMotion.settled();
  // Whoever is told at the sign-in that it was paid isn't led back to pay it once more.
  if (untold.of(memberId()).some(({ what }) => what === 'payment')) DestinationBackup.dropBackup();
  await Promise.all([
    attempt("Ending the identity server's session", () => appAuthActions.current?.logout()),
    attempt("Clearing the web view's cache", clearWebViewCache),
    tellServer && attempt('Signing out', tellServer),
  ]);
  // The member may have signed out, and somebody else in, while this waited.
  if (session !== sessionsEnded()) return;
  PopupManager.instance?.clear();
  if (isForGood) untold.of(memberId()).forEach(untold.forget);
  const leavesNothing = isForGood || authSelectors.isLeaving(root());
  store.dispatch(leavesNothing ? deregisterAction() : logoutAction({ isWanted: !!tellServer }));
  if (tellServer || leavesNothing) {
    DestinationBackup.resetBackup();
    DestinationBackup.reset();
  }
  if (tellServer) return;
  // A screen that waits for an answer lets the member go with its next drawing.
  await new Promise((resolve) => setTimeout(resolve));
  NavigationService.navigate('HomeTab', { ignoreCheckBiometrics: true });
}

/** A guest has no session to end, not even while signing in. */
const canEnd = () => !isEnding && authSelectors.isLoggedIn(root());

async function endOnce(ending?: Ending) {
  if (!canEnd()) return;
  isEnding = true;
  try {
    await handleCleanSession(ending);
  } finally {
    isEnding = false;
  }
}

/** Ends the session without a word. */
export const withHandleSessionTimeOut = () => endOnce();

/** Ends it because the member wants to, whatever becomes of telling the server. */
export const signOut = (tellServer: () => Promise<unknown>) => endOnce({ tellServer });

/**
 * Deletes the account, and once it is gone leaves nothing of the member behind. Meanwhile nothing else ends
 * the session: whoever hears that there is no such member any more hears of this.
 */
export async function leaveForGood(
  deleteAccount: () => Promise<Outcome<boolean>>,
): Promise<Outcome<boolean>> {
  if (!canEnd()) return { kind: 'notSent', reason: 'sessionOver' };
  isEnding = true;
  try {
    const outcome = await deleteAccount();
    if (outcome.kind === 'accepted' && outcome.result)
      await handleCleanSession({ isForGood: true });
    else if (outcome.kind === 'notSent' && outcome.reason === 'sessionOver')
      await handleCleanSession();
    else if (outcome.kind === 'unknown') store.dispatch(deletionUnconfirmed());
    return outcome;
  } finally {
    isEnding = false;
  }
}

function endWithPopup(options: PopupOptions) {
  if (!canEnd()) return;
  isEnding = true;
  let isPressed = false;
  const finish = () => (isEnding = false);
  const isShown = PopupManager.instance?.show({
    ...options,
    isToBeRead: true,
    confirmButton: {
      loading: true,
      isPreventModal: true,
      onPress() {
        isPressed = true;
        void handleCleanSession().finally(finish);
      },
    },
    // Replaced by another popup, it may come again with the next failure.
    onGone: () => isPressed || finish(),
  });
  if (!isShown) finish();
}

const withHandleUserDeactivated = () =>
  endWithPopup({
    title: translate('otherMessages.titleUserDeactivated'),
    message: translate('otherMessages.errorUserDeactivated'),
  });

/** For the push message that says so. */
export const withHandleLoginOtherApp = () =>
  endWithPopup({ message: translate('otherMessages.errorLoginAnotherDevice') });

const isUserDeactivated = (failure: Failure): boolean =>
  'statusCode' in failure && failure.statusCode === ErrorCodeString.USER_DEACTIVATED;

function isUnAuthorized(failure: Failure): boolean {
  if (instanceOfErrorGraphQL(failure))
    return failure.error.message.includes(ErrorCodeString.INVALID_TOKEN_OR_DEVICE_ID);
  if (failure instanceof Error) return false;
  const { status, statusCode } = failure;
  return (
    status === HttpStatusCode.UNAUTHORIZED ||
    statusCode === ErrorCodeString.INVALID_TOKEN_OR_DEVICE_ID ||
    statusCode === ErrorCodeString.SESSION_TIMEOUT
  );
}

/** Ends the session where a failure says that it is over. True when it did. */
export function endSessionFor(failure: Failure, wasLoggedIn: boolean): boolean {
  // A guest's question says nothing about the session of who has signed in since.
  if (!wasLoggedIn) return false;
  if (isUserDeactivated(failure)) withHandleUserDeactivated();
  else if (isUnAuthorized(failure)) void withHandleSessionTimeOut();
  else return false;
  return true;
}

/** Ends a session that is found over before a request. True when it did. */
export function endExpiredSession(): boolean {
  if (!isSessionExpired(root())) return false;
  void withHandleSessionTimeOut();
  return true;
}
