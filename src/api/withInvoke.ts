import { type AuthRoot, authSelectors, store } from '@/core';
import { crashReporter } from '@/platform/crash-reporter';
import { sessionToken } from './client';
import { type Failure, instanceOfErrorGraphQL, NotSent, type NotSentReason } from './errors';
import { isUnclear } from './invoke';
import { LoadingActions } from './loadingSlice';
import { connectionIsBack, isOffline, tellNotDone } from './lostConnection';
import { moneyInMotion } from './moneyInMotion';
import { askForUpdate, isRequiredUpgrade } from './requiredUpdate';
import { belongsTo, endExpiredSession, endSessionFor, sessionsEnded } from './session';

/** How a use case ended. Every one ends exactly once. */
export type Outcome<Result> =
  | { kind: 'accepted'; result: Result }
  | { kind: 'refused'; failure: Failure }
  /** The member has been told why. */
  | { kind: 'notSent'; reason: NotSentReason }
  /** A newer one of its kind took its place. */
  | { kind: 'overtaken' }
  /** It was sent, and no answer says what has become of it. */
  | { kind: 'unknown'; failure: Failure };

/** By which the server names its reason for a failure; nothing where it gave none. */
export const statusCodeOf = (outcome: Outcome<unknown>): unknown =>
  'failure' in outcome && 'statusCode' in outcome.failure ? outcome.failure.statusCode : undefined;

export type InvokeOptions<Result> = {
  /** Runs the operations and gives what the use case is after. */
  execution: () => Promise<Result>;
  /** Marks the use case as under way, and names it in reports. */
  type: string;
  /** False for what guests may do too: a session that is over doesn't stop it. */
  isCheckSessionLogin?: boolean;
  /** False for a request that is worth trying whatever the device says of its connection. */
  needsConnection?: boolean;
  /** No screen waits for it: it isn't marked, and without a connection it ends without a word. */
  isBackground?: boolean;
  /** It carries a PIN, a password or a code: without a connection it ends instead of waiting. */
  isSecret?: boolean;
  /** It can't be undone. It doesn't wait either: by then it may be wanted no more. */
  isFinal?: boolean;
  /** Aborted when a newer one takes its place. */
  turn?: AbortSignal;
};

const notSent = (reason: NotSentReason) => ({ kind: 'notSent', reason }) as const;

/** Names the failure by its code alone: what a server answers may tell about the member. */
function report(type: string, failure: Failure) {
  const error = instanceOfErrorGraphQL(failure) ? failure.error : failure;
  if (error instanceof Error) return crashReporter.recordError(error);
  const { statusCode, code, status } = error;
  crashReporter.recordError({ __typename: type, statusCode, code, status });
}

async function run<Result>(options: InvokeOptions<Result>): Promise<Outcome<Result>> {
  const { type, isCheckSessionLogin = true, needsConnection = true } = options;
  const { isBackground, isSecret, isFinal } = options;
  const wasLoggedIn = authSelectors.isLoggedIn(store.getState<AuthRoot>());
  const session = sessionsEnded();
  const token = sessionToken();
  const isOver = () =>
    session !== sessionsEnded() || (isCheckSessionLogin && wasLoggedIn && endExpiredSession());
  try {
    if (isOver()) return notSent('sessionOver');
    if (needsConnection && isOffline()) {
      if (isBackground) return notSent('offline');
      if (isSecret || isFinal) {
        tellNotDone();
        return notSent('offline');
      }
      // It would keep a PIN waiting, and pay with it later: whoever has that tells the member.
      if (moneyInMotion.isRunning()) return notSent('offline');
      if (!(await connectionIsBack())) return notSent('offline');
      if (options.turn?.aborted) return { kind: 'overtaken' };
      if (isOver()) return notSent('sessionOver');
    }
    const result = await options.execution();
    return session === sessionsEnded() ? { kind: 'accepted', result } : notSent('sessionOver');
  } catch (thrown) {
    if (thrown instanceof NotSent) return notSent(thrown.reason);
    const isRecord = typeof thrown === 'object' && thrown !== null;
    const failure = (isRecord ? thrown : new Error(String(thrown))) as Failure;
    report(type, failure);
    if (isRequiredUpgrade(failure)) {
      askForUpdate(failure);
      return notSent('updateRequired');
    }
    if (session !== sessionsEnded()) return notSent('sessionOver');
    // One that has been renewed since isn't over because its old token is.
    if (token === sessionToken() && endSessionFor(failure, wasLoggedIn))
      return notSent('sessionOver');
    belongsTo(session, failure);
    return { kind: isUnclear(failure) ? 'unknown' : 'refused', failure };
  }
}

const overtaken = (turn: AbortSignal) =>
  new Promise<{ kind: 'overtaken' }>((resolve) => {
    turn.onabort = () => resolve({ kind: 'overtaken' });
  });

/**
 * Every use case runs in here: it is marked as under way, kept back while the device is offline or the
 * session is over, and its failures that concern the whole application are dealt with in one place.
 */
export async function withInvoke<Result>(options: InvokeOptions<Result>): Promise<Outcome<Result>> {
  const { type, turn, isBackground } = options;
  const session = sessionsEnded();
  if (!isBackground) store.dispatch(LoadingActions.onFetching(type));
  try {
    return await (turn ? Promise.race([run(options), overtaken(turn)]) : run(options));
  } finally {
    // The marks of a session that has ended went with it.
    if (session === sessionsEnded() && !isBackground)
      store.dispatch(LoadingActions.nonFetching(type));
  }
}
