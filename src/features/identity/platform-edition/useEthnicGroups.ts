import { EGetItemsListStatus, useAppear, useItemDetail } from '@/common-ui';
import { accepted } from '@/domain/paying/outcomes';
import { getCodeOptionDataByOptionType } from '../identityCases';

async function askForGroups() {
  const outcome = await getCodeOptionDataByOptionType({ optionType: '100' });
  if (outcome.kind !== 'accepted') return outcome;
  const inOrder = [...outcome.result].sort(
    (one, other) => Number(one.optionId) - Number(other.optionId),
  );
  return accepted(inOrder.map(({ optionData }) => optionData ?? ''));
}

/** The groups to choose from, asked for again where they haven't come. */
export function useEthnicGroups() {
  const { item, isWaiting, getItem } = useItemDetail({
    threadId: 'kycEthnicGroups',
    ask: askForGroups,
  });
  const reload = () => void (item?.length || getItem(EGetItemsListStatus.BackgroundRefreshing));
  useAppear(reload);
  return { groups: item ?? [], isLoading: isWaiting, reload };
}
