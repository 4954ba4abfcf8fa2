import { simulate, simulated } from '../simulation';
import type { Nfc } from './types';

export type * from './types';

const state = () => simulated.get().nfc ?? 'missing';

/** A page has none, but the handle plays it. */
export const nfc: Nfc = {
  state: async () => state(),
  follow(listener) {
    listener(state());
    return simulated.subscribe(() => listener(state()));
  },
  openSettings: async () => simulate({ nfc: 'on' }),
};
