import { requireSafeAddress } from '../links/safeAddress';
import type { Browsers } from './types';

export type { Browsers };

export const browsers: Browsers = {
  async leavePage(address) {
    requireSafeAddress(address);
    window.location.assign(address);
    // The page ends here.
    return new Promise<never>(() => undefined);
  },
  startAddress: async () => globalThis.location?.href,
  // The application may look at a frame's address only where that is its own: an empty page of it is there.
  redirectFor: () => `${globalThis.location?.origin}/signed-in.html`,
};
