import { AppState as NativeAppState } from 'react-native';
import type { AppLifecycle, AppState } from './types';

export type { AppLifecycle, AppState };

const known = (state: string | null | undefined): AppState | undefined =>
  state === 'active' || state === 'background' || state === 'inactive' ? state : undefined;

export const appLifecycle: AppLifecycle = {
  current: () => known(NativeAppState.currentState),
  subscribe(listener) {
    const subscription = NativeAppState.addEventListener('change', (state) => {
      const next = known(state);
      if (next) listener(next);
    });
    return () => subscription.remove();
  },
  keepOpen: () => () => undefined,
};
