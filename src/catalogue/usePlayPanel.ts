import { useState } from 'react';
import type { Controls, ControlValue, ControlValues, PlayPanel } from '@/common-ui';

/** What a call was given, short enough for a line. */
const describe = (value: unknown) =>
  typeof value === 'object' && value !== null ? '{…}' : String(value);

type Shown = { controls: Controls; given: ControlValues };

/** What the story's components can be changed in, what has been changed, and what they have called. */
export function usePlayPanel() {
  const [shown, setShown] = useState<Record<string, Shown>>({});
  const [changed, setChanged] = useState<PlayPanel['changed']>(new Map());
  const [calls, setCalls] = useState<string[]>([]);
  const [steady] = useState(() => ({
    show(id: string, controls: Controls, given: ControlValues) {
      setShown((before) => ({ ...before, [id]: { controls, given } }));
      return () => setShown(({ [id]: _left, ...rest }) => rest);
    },
    tell(action: string, given: unknown[]) {
      setCalls((before) => [`${action}(${given.map(describe).join(', ')})`, ...before]);
    },
  }));

  const all = Object.values(shown);
  /** What all have that the controls are for; nothing where they differ. */
  function valueOf(controls: Controls, name: string): ControlValue | undefined {
    const start = controls[name];
    const usual = typeof start === 'object' && !(start instanceof Date) ? start[0] : start;
    const values = all
      .filter((one) => one.controls === controls)
      .map(({ given }) => (name in given ? given[name] : usual));
    return values.every((value) => value === values[0]) ? values[0] : undefined;
  }

  return {
    panel: { changed, ...steady } satisfies PlayPanel,
    groups: [...new Set(all.map(({ controls }) => controls))],
    calls,
    valueOf: (controls: Controls, name: string) =>
      changed.get(controls)?.[name] ?? valueOf(controls, name),
    change: (controls: Controls, name: string, value: ControlValue) =>
      setChanged((before) =>
        new Map(before).set(controls, { ...before.get(controls), [name]: value }),
      ),
  };
}
