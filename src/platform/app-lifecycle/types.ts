import type { Unsubscribe } from '../observable';

export type AppState = 'active' | 'background' | 'inactive';

export type AppLifecycle = {
  current(): AppState | undefined;
  subscribe(listener: (state: AppState) => void): Unsubscribe;
  /** Until it is undone, a browser asks the member before it closes the page. A phone can't be asked to. */
  keepOpen(): Unsubscribe;
};
