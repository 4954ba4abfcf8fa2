import type { Unsubscribe } from '../observable';

export type AppState = 'active' | 'background' | 'inactive';

export type AppLifecycle = {
  current(): AppState | undefined;
  subscribe(listener: (state: AppState) => void): Unsubscribe;
};
