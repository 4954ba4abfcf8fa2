let last: Promise<unknown> = Promise.resolve();

/**
 * What concerns the carts goes to the server one after the other: each change needs the version that the
 * one before it has left, and a list that is asked for earlier never comes after it.
 */
export function inTurn<Result>(run: () => Promise<Result>): Promise<Result> {
  const turn = last.then(run);
  last = turn.catch(() => undefined);
  return turn;
}
