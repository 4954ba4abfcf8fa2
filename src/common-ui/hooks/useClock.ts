import { useSyncExternalStore } from 'react';
import { appLifecycle } from '@/platform/app-lifecycle';

const minute = 60_000;

const readers = new Set<() => void>();
let timer: ReturnType<typeof setTimeout> | undefined;
let stopListening: (() => void) | undefined;

/** Strikes with each minute of the clock, and at once after a sleep, in which timers stand still. */
function strike() {
  clearTimeout(timer);
  timer = setTimeout(strike, minute - (Date.now() % minute));
  readers.forEach((read) => read());
}

function follow(read: () => void) {
  if (!readers.size) {
    strike();
    stopListening = appLifecycle.subscribe(strike);
  }
  readers.add(read);
  return () => {
    readers.delete(read);
    if (readers.size) return;
    clearTimeout(timer);
    stopListening?.();
  };
}

/** What is told of the time, such as "5 minutes ago" or "Today", stays true on the screen: one clock for all. */
export const useClock = <Told extends string | number>(tell: () => Told): Told =>
  useSyncExternalStore(follow, tell);
