import { ListScreen, useItemsList } from '@/common-ui';
import { translate } from '../texts';
import { getWeeklySpecialsList } from './contentCases';
import { SpecialsGrid } from './SpecialsGrid';

/** All come at once. */
async function ask(_page: { pageIndex: number; pageSize: number }) {
  const outcome = await getWeeklySpecialsList();
  return outcome.kind === 'accepted'
    ? { ...outcome, result: { items: outcome.result, totalPages: 1 } }
    : outcome;
}

export default function WeeklySpecialList() {
  const list = useItemsList({
    ask,
    filters: {},
    renewOn: ['return'],
    tell: () => undefined,
  });
  return (
    <ListScreen title={translate('weeklySpecials.title')}>
      <SpecialsGrid list={list} hasCoupons />
    </ListScreen>
  );
}
