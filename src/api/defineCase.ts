import { crashReporter } from '@/platform/crash-reporter';
import type { Only } from './inputFields';
import { invoke } from './invoke';
import { moneyInMotion } from './moneyInMotion';
import type { Entry } from './registry';
import { sessionsEnded } from './session';
import { type InvokeOptions, type Outcome, withInvoke } from './withInvoke';

/** Runs the use case. It never fails: the outcome tells how it ended. */
type Start<In, Result> = (
  ...given: Record<never, never> extends In ? [given?: In] : [given: In]
) => Promise<Outcome<Result>>;

export type Case<In, Result> = Start<In, Result> & { type: string };

type Way<In, Answer, Result, Asked, Sent> = {
  /** Whether every call counts or the latest alone; or whether equal ones share the first's outcome. */
  counts?: 'every' | 'latest' | 'first';
  /**
   * What it asks of the server, where that differs from what the use case is given: its parameter says
   * what that is.
   */
  input?: (given: In) => Sent & Only<Sent, Asked>;
  /** What it takes from the answer: its `result` when left out. */
  takes?: (answer: Answer) => Result;
  /** What it changes in the state once it is accepted, before its caller hears of it. */
  applies?: (result: Result, given: NoInfer<In>) => void;
} & Pick<
  InvokeOptions<Result>,
  'isCheckSessionLogin' | 'needsConnection' | 'isBackground' | 'isSecret' | 'isMoney'
>;

type ResultOf<Answer> = Answer extends { result?: infer Result } ? Result : unknown;

const isEqual = (one: object, other: object) => JSON.stringify(one) === JSON.stringify(other);

/**
 * A use case: its name, the operation that it runs, and what it takes from the answer. In place of a
 * registry's entry it can have steps of its own.
 */
export function defineCase<
  Asked extends object,
  const Sent extends Asked = never,
  In extends object = [Sent] extends [never] ? Asked : object,
  Answer = unknown,
  Result = ResultOf<Answer>,
>(
  type: string,
  operation: Entry<Answer, Asked> | ((given: In) => Promise<Result>),
  way: Way<In, Answer, Result, Asked, Sent> = {},
): Case<In, Result> {
  const { counts = 'every', isMoney, input, takes, applies } = way;
  const running = new Set<{ given: In; session: number; outcome: Promise<Outcome<Result>> }>();
  let turn: AbortController | undefined;

  async function execution(given: In): Promise<Result> {
    if (typeof operation === 'function') return operation(given);
    const answer = await invoke(operation, input ? input(given) : (given as object as Asked));
    return takes ? takes(answer) : ((answer as { result?: unknown }).result as Result);
  }

  // The server has accepted it: a fault from here on is a fault of ours, never the use case's failure.
  function apply(result: Result, given: In) {
    try {
      applies?.(result, given);
    } catch (error) {
      crashReporter.recordError(error);
    }
  }

  async function carryOut(given: In): Promise<Outcome<Result>> {
    if (counts === 'latest') {
      turn?.abort();
      turn = new AbortController();
    }
    const options = { ...way, type, turn: turn?.signal };
    const start = () => withInvoke({ ...options, execution: () => execution(given) });
    const outcome = await (isMoney ? moneyInMotion.move(start) : start());
    if (!outcome) return { kind: 'notSent', reason: 'moneyInMotion' };
    if (outcome.kind === 'accepted') apply(outcome.result, given);
    return outcome;
  }

  // Two touches of one button are one payment.
  async function shared(given: In): Promise<Outcome<Result>> {
    const session = sessionsEnded();
    for (const other of running)
      if (other.session === session && isEqual(other.given, given)) return other.outcome;
    const own = { given, session, outcome: carryOut(given) };
    running.add(own);
    return own.outcome.finally(() => running.delete(own));
  }

  const isShared = counts === 'first' || isMoney;
  const start = (given = {} as In) => (isShared ? shared : carryOut)(given);
  return Object.assign(start as Start<In, Result>, { type });
}
