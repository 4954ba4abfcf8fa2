import { logger } from '@/core';
import { onConnected } from '@/api';
import type { Unsubscribe } from '@/platform/observable';

/** In milliseconds. Each is twice as long as the one before. */
const firstPause = 3_000;
const longestPause = 60_000;

/** Hears of what can't be fetched, and may ask later whether somebody still waits for it. */
export const missingCode: { tell?: (isMissed: () => boolean) => void } = {};

/**
 * Asks for a part of the program that is kept apart. A browser can fail to fetch it, and then tries again
 * after a while, or as soon as there is a connection.
 */
export function fetchCode<Code>(
  load: () => Promise<Code>,
  take: (code: Code) => void,
  isInSight = () => true,
): Unsubscribe {
  let isDone = false;
  let pause = firstPause;
  let nextTry: ReturnType<typeof setTimeout> | undefined;
  async function fetch() {
    clearTimeout(nextTry);
    try {
      const code = await load();
      if (!isDone) take(code);
      isDone = true;
    } catch (error) {
      logger.warn('A part of the program could not be fetched:', error);
      if (isDone) return;
      clearTimeout(nextTry);
      nextTry = setTimeout(() => void fetch(), pause);
      pause = Math.min(2 * pause, longestPause);
      missingCode.tell?.(() => !isDone && isInSight());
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
