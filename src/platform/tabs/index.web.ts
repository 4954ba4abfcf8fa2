import { crashReporter } from '@/platform/crash-reporter';
import type { Tabs } from './types';

const key = 'other-tabs';

export const tabs: Tabs = {
  tell(message) {
    // The others hear of the change itself, so that nothing has to stay.
    try {
      localStorage.setItem(key, message);
      localStorage.removeItem(key);
    } catch (error) {
      // Where nothing may be kept, no tab shares anything with another.
      crashReporter.recordError(error);
    }
  },
  hear(listener) {
    globalThis.addEventListener?.('storage', ({ key: changed, newValue }: StorageEvent) => {
      if (changed === key && newValue) listener(newValue);
    });
  },
  async inTurn(name, step) {
    const locks = (globalThis.navigator as { locks?: LockManager } | undefined)?.locks;
    if (!locks) return step();
    let hasBegun = false;
    try {
      return await locks.request(name, () => {
        hasBegun = true;
        return step();
      });
    } catch (error) {
      // A browser that may keep no site data gives no turns either.
      if (hasBegun) throw error;
      return step();
    }
  },
};
