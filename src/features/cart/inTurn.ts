import { sessionsEnded } from '@/api';

let last: Promise<unknown> = Promise.resolve();
let session = 0;

/**
 * What concerns the carts goes to the server one after the other: each change needs the version that the
 * one before it has left, and a list that is asked for earlier never comes after it.
 */
export function inTurn<Result>(run: () => Promise<Result>): Promise<Result> {
  // Nobody waits for the carts of the member before.
  if (session !== sessionsEnded()) last = Promise.resolve();
  session = sessionsEnded();
  const turn = last.then(run);
  last = turn.catch(() => undefined);
  return turn;
}
