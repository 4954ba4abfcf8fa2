import isDeepEqual from 'fast-deep-equal';
import { crashReporter } from '@/platform/crash-reporter';
import { sessionsEnded } from './session';
import type { Outcome } from './withInvoke';

// What `defineCase` and `defineMoneyCase` have in common.

/** Runs the use case. It never fails: the outcome tells how it ended. */
type Start<In, Result> = (
  ...given: Record<never, never> extends In ? [given?: In] : [given: In]
) => Promise<Outcome<Result>>;

export type Case<In, Result> = Start<In, Result> & { type: string };

/** What a use case makes of its answer. */
export type Harvest<In, Answer, Result> = {
  /** What it takes from the answer: its `result` when left out. */
  takes?: (answer: Answer) => Result;
  /** What it changes in the state once it is accepted, before its caller hears of it. */
  applies?: (result: Result, given: NoInfer<In>) => void;
};

export type ResultOf<Answer> = Answer extends { result?: infer Result } ? Result : unknown;

export const resultOf = <Answer, Result>(answer: Answer) =>
  (answer as { result?: unknown }).result as Result;

/** For what takes one record from its answer: one without it can't be gone by, whatever the server calls it. */
export function recordOf<Kept>({ result }: { result?: Kept }): NonNullable<Kept> {
  if (!result) throw new Error('The answer has no record');
  return result;
}

/** Gives equal calls that overlap the outcome of the first. */
export function sharing<In extends object, End>(carryOut: (given: In) => Promise<End>) {
  const running = new Set<{ given: In; session: number; end: Promise<End> }>();
  return async (given: In): Promise<End> => {
    const session = sessionsEnded();
    for (const other of running)
      if (other.session === session && isDeepEqual(other.given, given)) return other.end;
    const own = { given, session, end: carryOut(given) };
    running.add(own);
    return own.end.finally(() => running.delete(own));
  };
}

/** The server has accepted it: a fault from here on is a fault of ours, never the use case's failure. */
export function applyTo<Result>(outcome: Outcome<Result>, apply?: (result: Result) => void) {
  try {
    if (outcome.kind === 'accepted') apply?.(outcome.result);
  } catch (error) {
    crashReporter.recordError(error);
  }
  return outcome;
}

export const named = <In extends object, Result>(
  type: string,
  carryOut: (given: In) => Promise<Outcome<Result>>,
): Case<In, Result> =>
  Object.assign(((given?: In) => carryOut(given ?? ({} as In))) as Start<In, Result>, { type });
