import { registerRootComponent } from 'expo';
import type { ComponentType } from 'react';

/** Draws it into the page, which asks for no name. */
export const registerRoot = (_name: string, Root: ComponentType<{ isHeadless?: boolean }>) =>
  registerRootComponent(Root);
