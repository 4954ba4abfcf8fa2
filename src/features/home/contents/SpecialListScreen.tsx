import { memberId, useRouteParams } from '@/core';
import { ListScreen, useItemsList } from '@/common-ui';
import { translate } from '../texts';
import type { ContentAsked } from '@/domain/merchants/contentCase';
import { getSpecialsList } from './contentCases';
import { SpecialsGrid } from './SpecialsGrid';

const ask = (asked: Omit<ContentAsked, 'fkUser'>) =>
  getSpecialsList({ ...asked, fkUser: Math.max(memberId(), 0) });

/** The special offers of a merchant, the newest first. */
export default function SpecialListScreen() {
  const { groupID, linqoType, linqogroup, idPlims } = useRouteParams<'specialListScreen'>();
  const list = useItemsList({
    ask,
    filters: {
      groupID,
      linqoType: linqoType ?? 0,
      linqogroup,
      activePlim: idPlims,
      latitude: 0,
      longitude: 0,
      orderBy: 'NEW_TO_OLD',
      pageSize: 15,
    },
    renewOn: ['return'],
    tell: () => undefined,
  });
  return (
    <ListScreen title={translate('special.title')}>
      <SpecialsGrid list={list} />
    </ListScreen>
  );
}
