import { crashReporter } from '@/platform/crash-reporter';
import type { KeyValueStore, TabStore } from './types';

export type { KeyValueStore, TabStore };

const prefix = 'app:';

/** A browser that may keep no site data throws at every touch of its stores. */
function storeIn(area: () => Storage): KeyValueStore {
  function read(key: string): unknown {
    try {
      return JSON.parse(area().getItem(prefix + key) ?? 'null');
    } catch {
      return undefined;
    }
  }
  return {
    set(key, value) {
      try {
        area().setItem(prefix + key, JSON.stringify(value));
      } catch (error) {
        crashReporter.recordError(error);
      }
    },
    getString(key) {
      const value = read(key);
      return typeof value === 'string' ? value : undefined;
    },
    getBoolean(key) {
      const value = read(key);
      return typeof value === 'boolean' ? value : undefined;
    },
    delete(key) {
      try {
        area().removeItem(prefix + key);
      } catch (error) {
        crashReporter.recordError(error);
      }
    },
    getAllKeys() {
      try {
        return Array.from({ length: area().length }, (_, index) => area().key(index) ?? '')
          .filter((key) => key.startsWith(prefix))
          .map((key) => key.slice(prefix.length));
      } catch {
        return [];
      }
    },
  };
}

export const keyValueStore = storeIn(() => localStorage);

const ownTab = storeIn(() => sessionStorage);

export const tabStore: TabStore = {
  set(key, value) {
    ownTab.set(key, value);
    keyValueStore.set(key, value);
  },
  getString: (key) => ownTab.getString(key) ?? keyValueStore.getString(key),
};
