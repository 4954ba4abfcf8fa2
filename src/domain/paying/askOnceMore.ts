import { answers, isOffline, type Outcome } from '@/api';
import { steadyNow } from '@/platform/clock';

/** In milliseconds. */
const freshFor = 5_000;

/**
 * Asks again for something that may have changed, while the member is still busy with the PIN. What it
 * gives is called once that is there, and asks anew where the answer would be old by then.
 */
export function askOnceMore<Result>(ask: () => Promise<Outcome<Result>>) {
  function start() {
    answers.outdate();
    return { at: steadyNow(), outcome: ask() };
  }
  let newest = isOffline() ? undefined : start();
  return async (): Promise<Outcome<Result>> => {
    const isFresh = newest && steadyNow() - newest.at < freshFor;
    const known = isFresh ? await newest!.outcome : undefined;
    if (known?.kind === 'accepted') return known;
    newest = start();
    return newest.outcome;
  };
}
