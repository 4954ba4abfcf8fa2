import { appEvents, type Change, EventKeys, type ToldOfChange } from '@/core';
import { answers } from './answers';

type Told<Key extends Change> = Key extends keyof ToldOfChange ? ToldOfChange[Key] : undefined;

/** That it happened is all that is told of it. */
export type PlainChange = Exclude<Change, keyof ToldOfChange>;

/** Says that something has changed. No earlier answer counts any more; who depends on it asks anew. */
export function changed<Key extends Change>(
  change: Key,
  ...[told]: Told<Key> extends undefined ? [] : [told: Told<Key>]
) {
  answers.outdate();
  appEvents.emit(EventKeys[change], told);
}

/** Hears of changes until the function that it gives is called. */
export function onChange<Key extends Change>(
  changes: readonly Key[],
  hear: (told: Told<Key>) => void,
) {
  const listeners = changes.map((change) => appEvents.addListener(EventKeys[change], hear));
  return () => listeners.forEach((listener) => listener.remove());
}
