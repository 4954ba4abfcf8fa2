import { useEffect, useState } from 'react';
import { appLifecycle } from '@/platform/app-lifecycle';
import { useLatest } from './useLatest';

type CountdownStatus = 'UNAVAILABLE' | 'STARTING' | 'END';

const second = 1000;
/** Timers may fire a little early: that is still the second they stand for. */
const tolerance = 50;

const twoDigits = (value: number) => String(value).padStart(2, '0');

/**
 * Counts seconds down to a moment of the clock, so that it is right again at once when the application
 * comes back from the background. `timer` reads 01:59 or, in seconds, 119.
 */
export function useCountdown(format: 'mm:ss' | 'ss' = 'ss') {
  const [end, setEnd] = useState<number>();
  const [left, setLeft] = useState(0);
  const [statusCountdown, setStatus] = useState<CountdownStatus>('UNAVAILABLE');

  useEffect(() => {
    if (end === undefined) return undefined;
    const tick = () => {
      const next = Math.max(0, Math.ceil((end - Date.now() - tolerance) / second)) || 0;
      setLeft(next);
      if (next) return;
      setStatus('END');
      setEnd(undefined);
    };
    const timer = setInterval(tick, second);
    const stopListening = appLifecycle.subscribe(tick);
    return () => {
      clearInterval(timer);
      stopListening();
    };
  }, [end]);

  return {
    timer:
      format === 'ss'
        ? String(left)
        : `${twoDigits(Math.floor(left / 60))}:${twoDigits(left % 60)}`,
    statusCountdown,
    /** Starts anew, whatever was running. */
    handleStart: useLatest((seconds: number) => {
      setLeft(seconds);
      setEnd(seconds > 0 ? Date.now() + seconds * second : undefined);
      setStatus(seconds > 0 ? 'STARTING' : 'END');
    }),
    handleTerminate: useLatest(() => {
      setEnd(undefined);
      setStatus('UNAVAILABLE');
    }),
  };
}
