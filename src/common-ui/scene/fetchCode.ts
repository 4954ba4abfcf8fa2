import { logger } from '@/core';
import { onConnected } from '@/api';
import type { Unsubscribe } from '@/platform/observable';

const pause = 3_000;

/**
 * Asks for a part of the program that is kept apart. A browser can fail to fetch it, and then tries again
 * after a while, or as soon as there is a connection.
 */
export function fetchCode<Code>(
  load: () => Promise<Code>,
  take: (code: Code) => void,
): Unsubscribe {
  let isDone = false;
  let nextTry: ReturnType<typeof setTimeout> | undefined;
  async function fetch() {
    clearTimeout(nextTry);
    try {
      const code = await load();
      if (!isDone) take(code);
      isDone = true;
    } catch (error) {
      logger.warn('A part of the program could not be fetched:', error);
      if (!isDone) nextTry = setTimeout(() => void fetch(), pause);
    }
  }
  void fetch();
  const stop = onConnected(() => void (isDone || fetch()));
  return () => {
    isDone = true;
    clearTimeout(nextTry);
    stop();
  };
}
