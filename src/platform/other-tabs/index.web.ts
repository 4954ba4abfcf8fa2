import type { OtherTabs } from './types';

const name = 'other-tabs';

export const otherTabs: OtherTabs = {
  tell(message) {
    // The others hear of the change itself, so that nothing has to stay.
    localStorage.setItem(name, message);
    localStorage.removeItem(name);
  },
  hear(listener) {
    globalThis.addEventListener?.('storage', ({ key, newValue }: StorageEvent) => {
      if (key === name && newValue) listener(newValue);
    });
  },
};
