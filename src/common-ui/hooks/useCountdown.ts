import { useEffect, useEffectEvent, useState } from 'react';
import { appLifecycle } from '@/platform/app-lifecycle';
import { steadyNow } from '@/platform/clock';
import { useLatest } from './useLatest';

type CountdownStatus = 'UNAVAILABLE' | 'STARTING' | 'END';

/** What a new start does to the beat: a second from now, or as it was. */
export const TimerTypeEnum = { TIMEOUT: 0, INTERVAL: 1 } as const;
type TimerType = (typeof TimerTypeEnum)[keyof typeof TimerTypeEnum];

const second = 1000;
/** Timers may fire a little early: that is still the second they stand for. */
const tolerance = 50;

const twoDigits = (value: number) => String(value).padStart(2, '0');

/**
 * Counts seconds down to a moment of the clock, so that it is right again at once when the application
 * comes back from the background. `timer` reads 01:59 or, in seconds, 119.
 */
export function useCountdown(
  format: 'mm:ss' | 'ss' = 'ss',
  type: TimerType = TimerTypeEnum.TIMEOUT,
) {
  const [end, setEnd] = useState<number>();
  const [left, setLeft] = useState(0);
  const [statusCountdown, setStatus] = useState<CountdownStatus>('UNAVAILABLE');

  const tick = useEffectEvent(() => {
    if (end === undefined) return;
    const next = Math.max(0, Math.ceil((end - steadyNow() - tolerance) / second)) || 0;
    setLeft(next);
    if (next) return;
    setStatus('END');
    setEnd(undefined);
  });
  const isRunning = end !== undefined;
  const beat = type === TimerTypeEnum.INTERVAL ? isRunning : end;
  useEffect(() => {
    if (!isRunning) return undefined;
    const timer = setInterval(() => tick(), second);
    const stopListening = appLifecycle.subscribe(() => tick());
    return () => {
      clearInterval(timer);
      stopListening();
    };
  }, [isRunning, beat]);

  const runFrom = (seconds: number) => setEnd(steadyNow() + seconds * second);
  return {
    timer:
      format === 'ss'
        ? String(left)
        : `${twoDigits(Math.floor(left / 60))}:${twoDigits(left % 60)}`,
    statusCountdown,
    /** Starts anew, whatever was running. */
    handleStart: useLatest((seconds: number) => {
      setLeft(seconds);
      if (seconds > 0) runFrom(seconds);
      else setEnd(undefined);
      setStatus(seconds > 0 ? 'STARTING' : 'END');
    }),
    handleTerminate: useLatest(() => {
      setEnd(undefined);
      setStatus('UNAVAILABLE');
    }),
    /** Goes on from what is left, or stands still. */
    setRunTimer: useLatest((runs: boolean) => {
      if (!runs) return setEnd(undefined);
      runFrom(left);
      setStatus('STARTING');
    }),
  };
}
