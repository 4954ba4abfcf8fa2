import { useMemo } from 'react';
import { throttle, type ThrottleOptions } from '@/core';
import { useLatest } from './useLatest';

/** The newest function given, run at most once per pause: the first call counts, and the others are dropped. */
export function useThrottle<Given extends unknown[]>(
  run: (...given: Given) => unknown,
  wait: number,
  { leading = true, trailing = false }: ThrottleOptions = {},
) {
  const latest = useLatest(run);
  return useMemo(
    () => throttle(latest, wait, { leading, trailing }),
    [latest, wait, leading, trailing],
  );
}
