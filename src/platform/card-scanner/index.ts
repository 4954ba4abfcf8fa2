import type { CardScanner } from './types';

export type { CardScanner, ScannedCard } from './types';

/** Reading cards takes a licensed component that this application comes without, on every device. */
export const cardScanner: CardScanner = {
  isAvailable: () => false,
  async scan() {
    throw new Error('This device has no card scanner.');
  },
};
