import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { showError } from '@/api';
import {
  confirmAndRun,
  NavigationService,
  PopupManager,
  translate as common,
  useRouteParams,
} from '@/core';
import { EGetItemsListStatus, type PageAsked, useItemsList, useWhenInFront } from '@/common-ui';
import {
  deleteGroup,
  hasNamesake,
  knownGroups,
  peopleIn,
  showPeople,
} from '@/domain/connections/groupCases';
import { type Person, plimOf } from '@/domain/connections/person';
import { translate } from '../texts';
import { getSpecificConnectionGroup } from './connectionLists';
import { useGroup } from './useGroup';

/** A group with the people in it, and what the member can do with it. */
export function useGroupDetail() {
  const group = useGroup(useRouteParams<'connectionGroupDetail'>().groupInfo);
  const whenInFront = useWhenInFront();
  const [keyword, setKeyword] = useState('');
  const arrPlim = String(group.arrfkPlim ?? '');
  const list = useItemsList({
    ask: (asked: PageAsked & { keyword: string }) =>
      getSpecificConnectionGroup({ ...asked, arrPlim }),
    idOf: ({ fkPlim }) => fkPlim,
    filters: { keyword, pageSize: 20 },
    renewOn: ['refreshConnectionList'],
  });

  // Somebody has come or gone: the others stay in their places.
  const shown = useRef(arrPlim);
  const follow = useEffectEvent(() => {
    if (shown.current === arrPlim) return;
    shown.current = arrPlim;
    list.reload(EGetItemsListStatus.BackgroundRefreshing);
  });
  useEffect(() => follow(), [arrPlim]);

  async function confirmDeletion() {
    const outcome = await confirmAndRun(
      {
        title: translate('myConnection.deleteGroup'),
        message: translate('myConnection.plDelete'),
        cancelButton: { text: common('cancel') },
        confirmButton: { text: translate('myConnection.delete') },
      },
      () => deleteGroup(group),
    );
    if (outcome?.kind === 'accepted') whenInFront(NavigationService.goBack);
    else if (outcome) showError(outcome);
  }

  return {
    group,
    list,
    search: setKeyword,
    /** Somebody who isn't connected any more. */
    leaveOut(person: Person) {
      const people = peopleIn(group).filter((plim) => plim !== plimOf(person));
      list.removeItem((other) => plimOf(other) === plimOf(person));
      showPeople(group, people);
    },
    async deleteGroup() {
      const known = await knownGroups();
      if (known.kind !== 'accepted') return showError(known);
      if (hasNamesake(group, known.result))
        return void PopupManager.instance?.show({
          message: translate('myConnection.plNamesake', { groupName: group.tagsName }),
          confirmButton: { text: common('ok') },
        });
      whenInFront(confirmDeletion);
    },
  };
}
