import { simulated } from '../simulation';
import type { Network, NetworkState } from './types';

export type { Network, NetworkState };

function current(): NetworkState {
  const isOnline = globalThis.navigator?.onLine !== false;
  return (
    simulated.get().network ?? {
      type: isOnline ? 'wifi' : 'none',
      isConnected: isOnline,
      isInternetReachable: isOnline,
    }
  );
}

export const network: Network = {
  fetch: async () => current(),
  subscribe(listener) {
    const report = () => listener(current());
    const stop = simulated.subscribe(report);
    const first = setTimeout(report);
    globalThis.addEventListener?.('online', report);
    globalThis.addEventListener?.('offline', report);
    return () => {
      clearTimeout(first);
      stop();
      globalThis.removeEventListener?.('online', report);
      globalThis.removeEventListener?.('offline', report);
    };
  },
};

/** A browser takes none. */
export const questionMark: Record<string, string> = {};
