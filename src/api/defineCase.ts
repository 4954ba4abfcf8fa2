import { crashReporter } from '@/platform/crash-reporter';
import { type Failure, NotSent } from './errors';
import type { Input } from './client';
import { invoke } from './invoke';
import { moneyInMotion } from './moneyInMotion';
import type { Entry } from './registry';
import { sessionsEnded } from './session';
import { type InvokeOptions, type Outcome, withInvoke } from './withInvoke';

/** What a use case may be given beside its input, by a caller that doesn't wait for its outcome. */
export type CasePayload<Result> = {
  onSuccess?: (result: Result) => unknown;
  /** Called for every other end but being overtaken. Screens hand it to `showError`. */
  onError?: (failure: Failure) => unknown;
  showLoading?: boolean;
};

type Given<In, Result> = In & CasePayload<Result>;

/** Runs the use case. It never fails: the outcome tells how it ended. */
type Start<In, Result> = (
  ...given: object extends In ? [given?: Given<In, Result>] : [given: Given<In, Result>]
) => Promise<Outcome<Result>>;

export type Case<In, Result> = Start<In, Result> & { type: string };

type Way<In, Answer, Result> = {
  /** Whether every call counts or the latest alone; or whether equal ones share the first's outcome. */
  counts?: 'every' | 'latest' | 'first';
  /** What it asks of the server. Its parameter says what the use case is given. */
  input?: (given: In) => Record<string, unknown>;
  /** What it takes from the answer: its `result` when left out. */
  takes?: (answer: Answer) => Result;
  /** What it changes in the state once it is accepted, before its caller hears of it. */
  applies?: (result: Result, given: In) => void;
} & Pick<
  InvokeOptions<Result>,
  'isCheckSessionLogin' | 'needsConnection' | 'isBackground' | 'isSecret' | 'isMoney'
>;

type ResultOf<Answer> = Answer extends { result?: infer Result } ? Result : unknown;

// What a success handler throws is a fault of the handler, never a failure of the use case.
async function tell<Value>(handler: ((value: Value) => unknown) | undefined, value: Value) {
  try {
    await handler?.(value);
  } catch (error) {
    crashReporter.recordError(error);
  }
}

const isEqual = (one: object, other: object) => JSON.stringify(one) === JSON.stringify(other);

/**
 * A use case: its name, the operation that it runs, and what it takes from the answer. In place of a
 * registry's entry it can have steps of its own.
 */
export function defineCase<In extends object = object, Answer = unknown, Result = ResultOf<Answer>>(
  type: string,
  operation: Entry<Answer> | ((given: In) => Promise<Result>),
  way: Way<In, Answer, Result> = {},
): Case<In, Result> {
  const { counts = 'every', isMoney, input, takes, applies } = way;
  const running = new Set<{ given: In; session: number; outcome: Promise<Outcome<Result>> }>();
  let turn: AbortController | undefined;

  async function execution(given: In): Promise<Result> {
    if (typeof operation === 'function') return operation(given);
    const answer = await invoke(operation, input ? input(given) : (given as Input));
    return takes ? takes(answer) : ((answer as { result?: unknown }).result as Result);
  }

  async function carryOut(given: In, showLoading?: boolean): Promise<Outcome<Result>> {
    if (counts === 'latest') {
      turn?.abort();
      turn = new AbortController();
    }
    const options = { ...way, type, showLoading, turn: turn?.signal };
    const start = () => withInvoke({ ...options, execution: () => execution(given) });
    const outcome = await (isMoney ? moneyInMotion.move(start) : start());
    if (!outcome) return { kind: 'notSent', reason: 'moneyInMotion' };
    if (outcome.kind === 'accepted')
      void tell((result) => applies?.(result, given), outcome.result);
    return outcome;
  }

  // Two touches of one button are one payment.
  async function shared(given: In, showLoading?: boolean): Promise<Outcome<Result>> {
    const session = sessionsEnded();
    for (const other of running)
      if (other.session === session && isEqual(other.given, given)) return other.outcome;
    const own = { given, session, outcome: carryOut(given, showLoading) };
    running.add(own);
    return own.outcome.finally(() => running.delete(own));
  }

  async function start({ onSuccess, onError, showLoading, ...rest } = {} as Given<In, Result>) {
    const given = rest as unknown as In;
    const isShared = counts === 'first' || isMoney;
    const outcome = await (isShared ? shared : carryOut)(given, showLoading);
    if (outcome.kind === 'accepted') void tell(onSuccess, outcome.result);
    else if (outcome.kind === 'notSent') void tell(onError, new NotSent(outcome.reason));
    else if (outcome.kind !== 'overtaken') void tell(onError, outcome.failure);
    return outcome;
  }
  return Object.assign(start as Start<In, Result>, { type });
}
