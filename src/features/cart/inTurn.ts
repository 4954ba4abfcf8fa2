import { sessionsEnded } from '@/api';
import { inTurn as newTurns } from '@/platform/inTurn';

let turns = newTurns();
let session = 0;

/**
 * What concerns the carts goes to the server one after the other: each change needs the version that the
 * one before it has left, and a list that is asked for earlier never comes after it.
 */
export function inTurn<Result>(run: () => Promise<Result>): Promise<Result> {
  // Nobody waits for the carts of the member before.
  if (session !== sessionsEnded()) turns = newTurns();
  session = sessionsEnded();
  return turns(run);
}
