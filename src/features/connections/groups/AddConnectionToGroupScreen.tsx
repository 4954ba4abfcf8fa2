import { useState } from 'react';
import { showError } from '@/api';
import { NavigationService, toggled, translate as common, useRouteParams } from '@/core';
import {
  Button,
  Container,
  Footer,
  Header,
  toastSuccess,
  useItemsList,
  useOnceDrawn,
  useWhenInFront,
} from '@/common-ui';
import { changePeople, peopleIn } from '@/domain/connections/groupCases';
import { PeopleList } from '../PeopleList';
import { translate } from '../texts';
import { searchConnectionByName } from './connectionLists';
import { ConnectionSearch } from './ConnectionSearch';
import { useGroup } from './useGroup';

/** Where the member chooses who is in a group. Whoever is in it is chosen from the start. */
export default function AddConnectionToGroupScreen() {
  const group = useGroup(useRouteParams<'addConnectionToGroup'>().groupInfo);
  const [keyword, setKeyword] = useState('');
  const [before] = useState(() => peopleIn(group));
  const [chosen, setChosen] = useState(before);
  const [isSaving, setSaving] = useState(false);
  const whenInFront = useWhenInFront();
  const list = useItemsList({
    ask: searchConnectionByName,
    idOf: ({ fkPlim }) => fkPlim,
    filters: { keyWordPlimName: keyword, pageSize: 20 },
  });

  const save = useOnceDrawn(async () => {
    setSaving(true);
    const outcome = await changePeople({
      group,
      added: chosen.filter((plim) => !before.includes(plim)),
      removed: before.filter((plim) => !chosen.includes(plim)),
    });
    setSaving(false);
    if (outcome.kind !== 'accepted') return showError(outcome);
    whenInFront(NavigationService.goBack);
    toastSuccess(translate('myConnection.successful'));
  });
  return (
    <Container
      hasSpaceGradient={false}
      testID="AddConnectionToGroup_container"
      HeaderComponentContainer={Header}
      headerComponentProps={{
        title: translate('myConnection.addToGroupName', { groupName: group.tagsName }),
      }}
    >
      <ConnectionSearch
        placeholder={translate('myConnection.searchByName')}
        onSearch={setKeyword}
        testID="AddConnectionToGroup_search"
      />
      <PeopleList
        list={list}
        chosen={chosen}
        onChoose={(plim) => setChosen((before) => toggled(before, plim))}
        testID="AddConnectionToGroup"
      />
      {(list.items.length > 0 || chosen.length > 0 || !!keyword) && (
        <Footer paddingTop="3" paddingBottom="3">
          <Button
            text={common('confirm')}
            loading={isSaving}
            onPress={save}
            testID="AddConnectionToGroup_confirm"
          />
        </Footer>
      )}
    </Container>
  );
}
