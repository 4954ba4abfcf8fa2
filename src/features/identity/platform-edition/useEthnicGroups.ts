import { EGetItemsListStatus, useAppear, useItemDetail } from '@/common-ui';
import { getEthnicGroups } from '../identityCases';

/** The groups to choose from, asked for again where they haven't come. */
export function useEthnicGroups() {
  const { item, isWaiting, getItem } = useItemDetail({
    threadId: 'kycEthnicGroups',
    ask: getEthnicGroups,
  });
  const reload = () => void (item?.length || getItem(EGetItemsListStatus.BackgroundRefreshing));
  useAppear(reload);
  return { groups: item ?? [], isLoading: isWaiting, reload };
}
