import type { CardRecord } from '@/domain/cards/cardRecord';

/** Pays with a card at a terminal. Its code is fetched when it is first wanted. */
export async function payWithNfc(card: CardRecord) {
  const payment = await import('./payment/payWithNfc');
  await payment.payWithNfc(card);
}
