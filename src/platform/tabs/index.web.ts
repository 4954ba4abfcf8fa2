import type { Tabs } from './types';

const key = 'other-tabs';

export const tabs: Tabs = {
  tell(message) {
    // The others hear of the change itself, so that nothing has to stay.
    localStorage.setItem(key, message);
    localStorage.removeItem(key);
  },
  hear(listener) {
    globalThis.addEventListener?.('storage', ({ key: changed, newValue }: StorageEvent) => {
      if (changed === key && newValue) listener(newValue);
    });
  },
  async inTurn(name, step) {
    const locks = (globalThis.navigator as { locks?: LockManager } | undefined)?.locks;
    return locks ? locks.request(name, step) : step();
  },
};
