import { crashReporter } from '@/platform/crash-reporter';
import type { KeyValueStore } from './types';

export type { KeyValueStore };

const prefix = 'app:';

function read(key: string): unknown {
  try {
    return JSON.parse(localStorage.getItem(prefix + key) ?? 'null');
  } catch {
    return undefined;
  }
}

export const keyValueStore: KeyValueStore = {
  set(key, value) {
    try {
      localStorage.setItem(prefix + key, JSON.stringify(value));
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
  delete: (key) => localStorage.removeItem(prefix + key),
  getAllKeys: () =>
    Array.from({ length: localStorage.length }, (_, index) => localStorage.key(index) ?? '')
      .filter((key) => key.startsWith(prefix))
      .map((key) => key.slice(prefix.length)),
};
