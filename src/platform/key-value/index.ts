import { createMMKV } from 'react-native-mmkv';
import { crashReporter } from '@/platform/crash-reporter';
import type { KeyValueStore, TabStore } from './types';

export type { KeyValueStore, TabStore };

const store = createMMKV();

export const keyValueStore: KeyValueStore = {
  set(key, value) {
    try {
      store.set(key, value);
    } catch (error) {
      crashReporter.recordError(error);
    }
  },
  getString: (key) => store.getString(key),
  getBoolean: (key) => store.getBoolean(key),
  delete: (key) => void store.remove(key),
  getAllKeys: () => store.getAllKeys(),
};

export const tabStore: TabStore = keyValueStore;
