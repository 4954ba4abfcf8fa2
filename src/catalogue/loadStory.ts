import type { ComponentType } from 'react';
import type { StoryFile, StoryModule } from './types';

const loading = new Map<StoryFile, Promise<StoryModule>>();

/** The same promise for as long as it holds, as a drawing needs it. */
export function loadStory(file: StoryFile): Promise<StoryModule> {
  const known = loading.get(file);
  if (known) return known;
  const next = file.load() as Promise<StoryModule>;
  loading.set(file, next);
  return next;
}

export const forgetStory = (file: StoryFile) => void loading.delete(file);

export function storyOf(module: StoryModule, state: string): ComponentType {
  const story = module[state];
  if (typeof story !== 'function') throw new Error(`${state} is no component.`);
  return story;
}
