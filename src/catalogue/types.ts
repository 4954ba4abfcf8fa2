import type { ComponentType } from 'react';

/** A value to play with. Of a list, one is chosen; the first is where the story starts. */
export type ControlValue = boolean | number | string | Date;
export type Controls = Record<string, ControlValue | string[]>;

/**
 * One state of a component. Most take no properties. One that names controls or actions gets a property
 * for each: the value that the panel has, or a function whose calls the panel lists.
 *
 *   export const TryOut = (props: ButtonProps) => <Button {...props} />;
 *   TryOut.controls = { text: 'Pay', disabled: false, type: ['primary', 'secondary'] };
 *   TryOut.actions = ['onPress'];
 */
export type Story = ComponentType<object> & { controls?: Controls; actions?: string[] };

/** What a story file exports by default. Its other exports are the states. */
type StoryMeta = {
  /** Group and name, such as "Inputs/TextInputBase". */
  title: string;
  notes?: string;
  /** Has the whole screen. Other stories have a margin, stand in the middle and scroll. */
  isScreen?: boolean;
};

export type StoryModule = { default: StoryMeta } & Record<string, StoryMeta | Story>;

export type StoryFile = {
  title: string;
  states: string[];
  load: () => Promise<object>;
};

/** The story that a browser's address names, as in "?story=Inputs/TextInputBase/Error". */
export type Address = {
  story(): string | undefined;
  /** Whether the story is wanted without the catalogue around it ("&alone"), as for a picture. */
  isAlone(): boolean;
  open(story: string | undefined): void;
  /** Tells when the browser goes back, or on. */
  subscribe(listener: () => void): () => void;
};
