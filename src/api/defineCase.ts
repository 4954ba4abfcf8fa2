import {
  applyTo,
  type Case,
  type Harvest,
  named,
  type ResultOf,
  resultOf,
  sharing,
} from './caseParts';
import { changed, type PlainChange } from './changes';
import type { Only } from './inputFields';
import { changeOnce, invoke } from './invoke';
import { type Entry, instanceOfQueryGraphQL } from './registry';
import { sendOneWay } from './sendOneWay';
import { sessionsEnded } from './session';
import type { OneWay } from './untold';
import { type InvokeOptions, type Outcome, withInvoke } from './withInvoke';

type Way<In, Answer, Result, Asked, Sent> = Harvest<In, Answer, Result> & {
  /** Whether every call counts or the latest alone; or whether equal ones share the first's outcome. */
  counts?: 'every' | 'latest' | 'first';
  /**
   * What it asks of the server, where that differs from what the use case is given: its parameter says
   * what that is.
   */
  input?: (given: In) => Sent & Only<Sent, Asked>;
  /** What has changed once it is accepted, and may have where nothing says what has become of it. */
  changes?: PlainChange;
  /**
   * What the member must learn of, should the session end before the answer is there. `takes` throws the
   * record of an answer that was accepted and says that nothing was done.
   */
  toldLater?: OneWay | ((given: In) => { what: OneWay; email?: string } | undefined);
  /** Whether it carries a PIN, a password or a code, which is never kept until there is a connection. */
  isSecret?: boolean | ((given: In) => boolean);
} & Pick<
    InvokeOptions<Result>,
    'isCheckSessionLogin' | 'needsConnection' | 'isBackground' | 'isFinal'
  >;

/**
 * A use case: its name, the operation that it runs, and what it takes from the answer. In place of a
 * registry's entry it can have steps of its own. What moves money is defined with `defineMoneyCase`.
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
  const { counts = 'every', input, takes = resultOf, applies, changes } = way;
  const { isSecret, isFinal, toldLater } = way;
  let turn: AbortController | undefined;

  async function execution(given: In): Promise<Result> {
    if (typeof operation === 'function') return operation(given);
    const asked = input ? input(given) : (given as object as Asked);
    const isOnce = (toldLater || isFinal) && !instanceOfQueryGraphQL(operation);
    return takes(await (isOnce ? changeOnce(operation, asked) : invoke(operation, asked)));
  }

  async function carryOut(given: In): Promise<Outcome<Result>> {
    if (counts === 'latest') {
      turn?.abort();
      turn = new AbortController();
    }
    const session = sessionsEnded();
    const send = () => execution(given);
    const told = typeof toldLater === 'string' ? { what: toldLater } : toldLater?.(given);
    const options = {
      ...way,
      type,
      isSecret: typeof isSecret === 'function' ? isSecret(given) : isSecret,
      turn: turn?.signal,
      execution: told ? () => sendOneWay({ ...told, session, send }) : send,
    };
    const outcome = await withInvoke(options);
    if (changes && outcome.kind === 'unknown') changed(changes);
    return applyTo(outcome, (result) => {
      applies?.(result, given);
      if (changes) changed(changes);
    });
  }
  return named(type, counts === 'first' ? sharing(carryOut) : carryOut);
}
