/** The application's own small store on the device: survives restarts, answers at once. */
export type KeyValueStore = {
  /** Never fails: what a full device has no room for is not kept. */
  set(key: string, value: string | number | boolean): void;
  getString(key: string): string | undefined;
  getBoolean(key: string): boolean | undefined;
  delete(key: string): void;
  getAllKeys(): string[];
};

/**
 * The same for what two tabs of a browser must not take from each other: a tab that is loaded again finds
 * its own, a new one what was kept last.
 */
export type TabStore = Pick<KeyValueStore, 'set' | 'getString'>;
