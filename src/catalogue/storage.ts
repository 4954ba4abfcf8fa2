import { keyValueStore } from '@/platform/key-value';

/** Where the catalogue keeps what was open. */
export const storage = {
  getItem: async (key: string): Promise<string | null> => keyValueStore.getString(key) || null,
  setItem: async (key: string, value: string): Promise<void> => keyValueStore.set(key, value),
};
