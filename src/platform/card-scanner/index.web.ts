import { simulated } from '../simulation';
import type { CardScanner } from './types';

export type { CardScanner, ScannedCard } from './types';

/** A page has none, but the handle holds a card to one. */
export const cardScanner: CardScanner = {
  isAvailable: () => !!simulated.get().paymentCard,
  async scan() {
    const { paymentCard } = simulated.get();
    return paymentCard === 'closed' ? undefined : paymentCard;
  },
};
