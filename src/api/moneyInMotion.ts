import { observable } from '@/platform/observable';
import type { Outcome } from './withInvoke';

const running = new Set<Promise<unknown>>();
const isRunning = observable(false);
let isMoving = false;
let newest: Promise<Outcome<unknown>> | undefined;

/**
 * What must be let finish: money operations, and the PIN checks that lead to them. Until then the member
 * stays on the screen and keeps the session.
 */
export const moneyInMotion = {
  isRunning: isRunning.get,
  subscribe: isRunning.subscribe,

  async track<T>(work: Promise<T>): Promise<T> {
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
