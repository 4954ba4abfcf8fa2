import { EGetItemsListStatus, useAppear, useItemDetail } from '@/common-ui';
import { getCountryAndState } from '../identityCases';

/** The country whose documents are accepted, with its islands; asked for again where it hasn't come. */
export function useCountry() {
  const { item, isWaiting, getItem } = useItemDetail({
    threadId: 'kycCountry',
    ask: getCountryAndState,
  });
  const reload = () => void (item || getItem(EGetItemsListStatus.BackgroundRefreshing));
  useAppear(reload);
  return { country: item, isLoading: isWaiting, reload };
}
