import type { ComponentType } from 'react';

/** What a story file exports by default. Its other exports are the states. */
type StoryMeta = {
  /** Group and name, such as "Inputs/TextInputBase". */
  title: string;
  notes?: string;
  /** Has the whole screen. Other stories have a margin, stand in the middle and scroll. */
  isScreen?: boolean;
};

export type StoryModule = { default: StoryMeta } & Record<string, StoryMeta | ComponentType>;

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
