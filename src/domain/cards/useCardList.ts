import { useSelector } from 'react-redux';
import { isOffline } from '@/api';
import { useAppear } from '@/common-ui/hooks/useAppear';
import { EGetItemsListStatus, useFetchingList } from '@/common-ui/lists';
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
  const list = useFetchingList({ ask: askForAll, filters: {} });
  useAppear(() => {
    if (!list.isWaiting && !isOffline()) list.reload(EGetItemsListStatus.BackgroundRefreshing);
  });
  return { ...list, items };
}
