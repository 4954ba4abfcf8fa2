import type { Nfc } from './types';

export type * from './types';

/** No build has the library yet. */
export const nfc: Nfc = {
  state: async () => 'missing',
  follow(listener) {
    listener('missing');
    return () => undefined;
  },
  openSettings: async () => undefined,
};
