import { appEvents } from '../events/emitter';

type Timer = ReturnType<typeof setTimeout>;

/** A timer, and the place under which it is kept: it stays the timer's own whichever others go. */
type Kept = [timer: Timer, position: number];

type Start = (callback: () => void, milliseconds: number) => Timer;

function keepTimers(start: Start, stop: (timer?: Timer) => void, isOnce = false) {
  const running = new Map<number, Timer>();
  let count = 0;
  return {
    add(callback: () => void, milliseconds: number): Kept {
      const position = count++;
      const timer = start(() => {
        if (isOnce) running.delete(position);
        callback();
      }, milliseconds);
      running.set(position, timer);
      return [timer, position];
    },
    remove(timer: Timer | undefined, position: number) {
      stop(timer);
      running.delete(position);
    },
    stopAll() {
      running.forEach(stop);
      running.clear();
    },
  };
}

const intervals = keepTimers(
  (run, every) => setInterval(run, every),
  (timer) => clearInterval(timer),
);
const timeouts = keepTimers(
  (run, after) => setTimeout(run, after),
  (timer) => clearTimeout(timer),
  true,
);
const listeners = new Map<string, { remove(): void }>();

function stopListening(key: string) {
  listeners.get(key)?.remove();
  listeners.delete(key);
}

/** Timers and listeners that outlive the screen that started them. */
export const BackgroundService = {
  addInterval: intervals.add,
  addTimeout: timeouts.add,
  onRemoveInterval: intervals.remove,
  onRemoveTimeout: timeouts.remove,

  /** Under one key, the first listener stays until it is removed. */
  addEventEmitter(event: string, listener: (payload?: unknown) => void, key: string) {
    if (!listeners.has(key)) listeners.set(key, appEvents.addListener(event, listener));
  },
  /** Removes the listener of a key or, with a prefix, all whose keys begin with it. */
  onRemoveEventEmitter(key: string, prefix = '') {
    if (!prefix) return stopListening(key);
    [...listeners.keys()].filter((held) => held.startsWith(prefix)).forEach(stopListening);
  },

  onDestroy() {
    intervals.stopAll();
    timeouts.stopAll();
  },
};
