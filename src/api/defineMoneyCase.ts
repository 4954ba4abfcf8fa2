import {
  applyTo,
  type Case,
  type Harvest,
  named,
  type ResultOf,
  resultOf,
  sharing,
} from './caseParts';
import { changed } from './changes';
import { MoneyUnconfirmed, NotSent } from './errors';
import type { Only } from './inputFields';
import { moveMoney } from './invoke';
import { tellNotDone } from './lostConnection';
import { moneyInMotion } from './moneyInMotion';
import type { MoneyMutation } from './registry';
import { sendOneWay } from './sendOneWay';
import { sessionsEnded } from './session';
import type { Note, OneWay } from './untold';
import { type Outcome, withInvoke } from './withInvoke';

type MoneyWay<In, Answer, Result, Asked, Sent> = Harvest<In, Answer, Result> & {
  /**
   * What the payment is made with, where that differs from what the use case is given. A check, a quote
   * or a token that must come first is asked for in here: until it is done, no money has moved.
   */
  input?: (given: In) => (Sent & Only<Sent, Asked>) | Promise<Sent & Only<Sent, Asked>>;
  /** What members know it as: a payment when left out. */
  what?: Extract<OneWay, 'payment' | 'pack'>;
};

/**
 * A use case that moves money. Its operation is the step that moves it, and the last one: that alone can
 * leave doubt. One runs at a time; two touches of one button are one payment; none waits for a connection,
 * since what the member confirmed would be old by then.
 *
 * Where an answer that was accepted says that nothing was paid, `takes` throws the record that says so.
 */
export function defineMoneyCase<
  Asked extends object,
  const Sent extends Asked = never,
  In extends object = [Sent] extends [never] ? Asked : object,
  Answer = unknown,
  Result = ResultOf<Answer>,
>(
  type: string,
  operation: MoneyMutation<Answer, Asked>,
  {
    input,
    takes = resultOf,
    applies,
    what = 'payment',
  }: MoneyWay<In, Answer, Result, Asked, Sent> = {},
): Case<In, Result> {
  async function pay(given: In): Promise<Outcome<Result>> {
    const session = sessionsEnded();
    const cardToken = moneyInMotion.cardToken();
    let inDoubt: Note | undefined;
    async function execution() {
      const asked = input ? await input(given) : (given as object as Asked);
      if (moneyInMotion.isTooLate()) {
        tellNotDone();
        throw new NotSent('offline');
      }
      return sendOneWay({
        what,
        cardToken,
        session,
        send: async () => takes(await moveMoney(operation, asked)),
        onDoubt: (note) => (inDoubt = note),
      });
    }
    const outcome = await withInvoke({ type, isSecret: true, execution });
    if (!('failure' in outcome)) return outcome;
    if (!inDoubt) return { kind: 'refused', failure: outcome.failure };
    changed('moneyUnconfirmed');
    return { kind: 'unknown', failure: new MoneyUnconfirmed(inDoubt) };
  }

  async function carryOut(given: In): Promise<Outcome<Result>> {
    const outcome = await moneyInMotion.move(() => pay(given));
    if (!outcome) return { kind: 'notSent', reason: 'moneyInMotion' };
    return applyTo(outcome, (result) => applies?.(result, given));
  }
  return named(type, sharing(carryOut));
}
