/** Takes one step after the other, whatever becomes of each. */
export function inTurn() {
  let last: Promise<unknown> = Promise.resolve();
  return <Result>(step: () => Promise<Result>): Promise<Result> => {
    const turn = last.then(step);
    last = turn.catch(() => undefined);
    return turn;
  };
}
