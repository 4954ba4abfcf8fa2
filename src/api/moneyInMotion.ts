import { steadyNow } from '@/platform/clock';
import { observable } from '@/platform/observable';
import type { Outcome } from './withInvoke';

/** In milliseconds, for all the steps from a PIN to its payment. */
const longestWay = 180_000;

const running = new Set<Promise<unknown>>();
const isRunning = observable(false);
/** When the oldest of them began. */
let since = 0;
let isMoving = false;
let newest: Promise<Outcome<unknown>> | undefined;
let historyOf: string | null | undefined;

/**
 * What must be let finish: money operations, and the PIN checks that lead to them. Until then the member
 * stays on the screen and keeps the session.
 */
export const moneyInMotion = {
  isRunning: isRunning.get,
  subscribe: isRunning.subscribe,

  /**
   * The phone has slept on the way, as a rule: nobody expects any more that it goes on. What pays in the very
   * step in which it begins isn't running yet.
   */
  isTooLate: () => running.size > 0 && steadyNow() - since > longestWay,

  /** Runs what pays. The card, by its token, is the one in whose history the payment will stand. */
  async payWith<T>(cardToken: string | null | undefined, operation: () => Promise<T>): Promise<T> {
    historyOf = cardToken;
    try {
      return await operation();
    } finally {
      // Another may have begun meanwhile.
      if (historyOf === cardToken) historyOf = undefined;
    }
  },
  /** Of what is being paid at this moment. */
  cardToken: () => historyOf,

  async track<T>(work: Promise<T>): Promise<T> {
    if (!running.size) since = steadyNow();
    running.add(work);
    isRunning.set(true);
    try {
      return await work;
    } finally {
      running.delete(work);
      isRunning.set(running.size > 0);
    }
  },

  /** Moves money, unless another operation that does is still without its answer. */
  async move<Result>(
    operation: () => Promise<Outcome<Result>>,
  ): Promise<Outcome<Result> | undefined> {
    if (isMoving) return undefined;
    isMoving = true;
    const end = moneyInMotion.track(operation().finally(() => (isMoving = false)));
    newest = end;
    return end;
  },

  /** How the operation ends that was the last to move money. */
  newest: () => newest,

  async settled() {
    while (running.size) await Promise.allSettled(running);
  },
};
