import { requireSafeAddress } from '../links/safeAddress';
import type { Browsers } from './types';

export type { Browsers };

export const browsers: Browsers = {
  prepareRedirect({ redirectMethod = 'replace', redirectTarget = 'self' } = {}) {
    const target = (redirectTarget === 'top' && window.top) || window;
    let giveUp = (_reason: Error) => {};
    return {
      async navigate({ url }) {
        requireSafeAddress(url);
        target.location[redirectMethod](url);
        return new Promise<never>((_resolve, reject) => (giveUp = reject));
      },
      close() {
        giveUp(new Error('Redirect aborted'));
        window.stop();
      },
    };
  },
  startAddress: async () => globalThis.location?.href,
  // The application may look at a frame's address only where that is its own: an empty page of it is there.
  redirectFor: () => `${globalThis.location?.origin}/signed-in.html`,
};
