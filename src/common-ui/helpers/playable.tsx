import { createContext, use, useEffect, useEffectEvent, useId, type ComponentType } from 'react';

/** A value to play with. */
export type ControlValue = boolean | number | string | Date;
const isValue = (value: unknown): value is ControlValue =>
  value instanceof Date || ['boolean', 'number', 'string'].includes(typeof value);

/** Where each property starts that a story doesn't give. Of a list, one is chosen. */
export type Controls = Record<string, ControlValue | readonly string[]>;
export type ControlValues = Record<string, ControlValue | undefined>;

/** What the catalogue has beside a story. Stories in other places have none. */
export type PlayPanel = {
  /** What was changed in it, for each component with controls. */
  changed: ReadonlyMap<Controls, ControlValues>;
  /** Shows the controls of a component for as long as it is drawn, with the values that the story gives. */
  show(id: string, controls: Controls, given: ControlValues): () => void;
  tell(action: string, given: unknown[]): void;
};
export const PlayPanelContext = createContext<PlayPanel | undefined>(undefined);

type ControlsOf<Props> = {
  [Name in keyof Props]?:
    Extract<Props[Name], ControlValue> | readonly Extract<Props[Name], string>[];
};
type ActionOf<Props> = Extract<keyof Props, `on${string}`>;

/**
 * A component for its stories: whatever they draw with it can be changed in the catalogue's Controls, and
 * what it calls is listed in its Actions. `actions` are those that the stories give no function for.
 *
 *   const Button = playable(PlainButton, {
 *     controls: { text: 'Pay', disabled: false, type: ['primary', 'secondary'] },
 *     actions: ['onPress'],
 *   });
 *   export const Disabled = () => <Button text="Disabled" disabled />;
 */
export function playable<Props extends object>(
  Component: ComponentType<Props>,
  description: { controls?: ControlsOf<NoInfer<Props>>; actions?: ActionOf<NoInfer<Props>>[] },
) {
  const controls = (description.controls ?? {}) as Controls;
  const named: readonly string[] = description.actions ?? [];

  return function Playable(props: Props) {
    const panel = use(PlayPanelContext);
    const id = useId();
    const own = props as Record<string, unknown>;
    const given = Object.keys(controls).flatMap((name) => {
      const value = own[name];
      return isValue(value) ? [[name, value] as const] : [];
    });
    const show = panel?.show;
    const showGiven = useEffectEvent(() => show?.(id, controls, Object.fromEntries(given)));
    const state = JSON.stringify(given);
    useEffect(() => showGiven(), [show, state]);
    if (!panel) return <Component {...props} />;

    const isCalled = (name: string) => /^on[A-Z]/.test(name) && typeof own[name] === 'function';
    const told = [...named, ...Object.keys(own).filter(isCalled)].map((name) => [
      name,
      (...values: unknown[]) => {
        panel.tell(name, values);
        return (own[name] as ((...values: unknown[]) => unknown) | undefined)?.(...values);
      },
    ]);
    return <Component {...props} {...Object.fromEntries(told)} {...panel.changed.get(controls)} />;
  };
}
