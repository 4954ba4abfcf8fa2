import { useSelector } from 'react-redux';
import { useItemsList } from '@/common-ui';
import { getCardList } from './cardCases';
import { getCardListState } from './paymentSlice';

/** The server gives all cards at once: as a list of one page. */
async function askForAll() {
  const outcome = await getCardList();
  if (outcome.kind !== 'accepted') return outcome;
  return { ...outcome, result: { items: outcome.result, totalPages: 1 } };
}

/**
 * The member's cards, for a list: those known from before stand at once, and the server is asked whenever
 * the screen comes to the front.
 */
export function useCardList() {
  const items = useSelector(getCardListState);
  const list = useItemsList({
    ask: askForAll,
    filters: {},
    isKnown: !!items.length,
    renewOn: ['return'],
  });
  return { ...list, items };
}
