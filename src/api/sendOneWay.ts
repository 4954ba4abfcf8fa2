import { type AuthRoot, authSelectors, memberId, store } from '@/core';
import { appLifecycle, type AppState } from '@/platform/app-lifecycle';
import { type Failure, instanceOfErrorGraphQL, NotSent } from './errors';
import { isRefusal, isUnclear } from './invoke';
import { isSessionOver } from './session';
import { type Note, type OneWay, untold } from './untold';

/** In milliseconds: by then the member has read what the screen says of it. */
const readingTime = 1_000;

/** Runs it once the application has been in front for as long as a member takes to read. */
function whenRead(run: () => void) {
  let timer: ReturnType<typeof setTimeout> | undefined;
  function wait(state: AppState | undefined) {
    clearTimeout(timer);
    if (state === 'active') timer = setTimeout(end, readingTime);
  }
  const stop = appLifecycle.subscribe(wait);
  function end() {
    stop();
    run();
  }
  wait(appLifecycle.current());
}

/** Whether the server may have done it, though nothing that could be read says so. */
function leavesDoubt(failure: Failure): boolean {
  if (instanceOfErrorGraphQL(failure)) return isUnclear(failure);
  return failure instanceof Error || !isRefusal(failure);
}

type Sending<Result> = {
  what: OneWay;
  /** The new e-mail address, where it is that which is sent. */
  email?: string;
  /** The card in whose history it will stand, where it is a payment. */
  cardToken?: string | null;
  /** The session that it was begun in. */
  session: number;
  send: () => Promise<Result>;
  /** Its caller sees to it that the member reads of the doubt. */
  onDoubt?: (note: Note) => void;
};

/**
 * Sends what can't be taken back. The one rule for the end of a session: what hasn't left by then never
 * does, and what has left is told to its member at the next sign-in, and to nobody else.
 */
export async function sendOneWay<Result>({
  what,
  email,
  cardToken,
  session,
  send,
  onDoubt,
}: Sending<Result>): Promise<Result> {
  if (isSessionOver(session)) throw new NotSent('sessionOver');
  const root = store.getState<AuthRoot>();
  const username = authSelectors.getUsername(root);
  const { phoneNumber } = authSelectors.getAccountInformation(root) ?? {};
  const note = untold.leaves(what, { id: memberId(), username, phoneNumber, email, cardToken });
  // Its caller tells the member, who takes a moment to read it.
  const tellNow = () => whenRead(() => isSessionOver(session) || untold.forget(note));
  let mayBeDone = true;
  const end = await send().then(
    (result) => {
      untold.confirm(note);
      tellNow();
      return () => result;
    },
    (failure: Failure) => {
      mayBeDone = leavesDoubt(failure);
      if (!mayBeDone) untold.forget(note);
      else if (onDoubt) onDoubt(note);
      else tellNow();
      return () => {
        throw failure;
      };
    },
  );
  // Its caller would tell whoever comes next.
  if (isSessionOver(session)) throw new NotSent(mayBeDone ? 'toldLater' : 'sessionOver');
  return end();
}
