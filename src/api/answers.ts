import { steadyNow } from '@/platform/clock';

const freshFor = 5_000;

type Answer = { promise: Promise<unknown>; answeredAt?: number };

let held = new Map<string, Answer>();
let heldFor: string | undefined;

const isFresh = ({ answeredAt }: Answer) =>
  answeredAt === undefined || steadyNow() - answeredAt < freshFor;

/**
 * Lets equal questions share one answer: those asked while it is under way and, once it has been
 * accepted, those of the next few seconds.
 */
export const answers = {
  /** `ask` fails unless its answer was accepted. Another asker shares nothing with the last one. */
  reuse<T>(asker: string, question: string, ask: () => Promise<T>): Promise<T> {
    if (asker !== heldFor) answers.outdate();
    heldFor = asker;
    // The oldest stand in front.
    for (const [old, answer] of held) {
      if (isFresh(answer)) break;
      held.delete(old);
    }
    const known = held.get(question);
    if (known && isFresh(known)) return known.promise as Promise<T>;

    const holder = held;
    const answer: Answer = { promise: ask() };
    holder.set(question, answer);
    answer.promise.then(
      () => (answer.answeredAt = steadyNow()),
      () => holder.delete(question),
    );
    return answer.promise as Promise<T>;
  },

  /**
   * Nothing asked or answered so far serves a later question: for whatever changes the server's data,
   * and for a reload that the member asks for.
   */
  outdate() {
    held = new Map();
  },
};
