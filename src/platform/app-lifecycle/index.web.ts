import { simulated } from '../simulation';
import type { AppLifecycle, AppState } from './types';

export type { AppLifecycle, AppState };

const current = (): AppState =>
  simulated.get().appState ??
  (globalThis.document?.visibilityState === 'hidden' ? 'background' : 'active');

export const appLifecycle: AppLifecycle = {
  current,
  subscribe(listener) {
    let last = current();
    const report = () => {
      const next = current();
      if (next === last) return;
      last = next;
      listener(next);
    };
    const stop = simulated.subscribe(report);
    globalThis.document?.addEventListener('visibilitychange', report);
    return () => {
      stop();
      globalThis.document?.removeEventListener('visibilitychange', report);
    };
  },
  keepOpen() {
    const ask = (event: Event) => event.preventDefault();
    globalThis.addEventListener?.('beforeunload', ask);
    return () => globalThis.removeEventListener?.('beforeunload', ask);
  },
};
