import { NavigationService } from '@/core';
import { Container, Header } from '@/common-ui';
import { PeopleList } from '../PeopleList';
import { translate } from '../texts';
import { ConnectionSearch } from './ConnectionSearch';
import { GroupDetailMenu } from './GroupDetailMenu';
import { useGroupDetail } from './useGroupDetail';

/** The people and businesses in one of the member's groups. */
export default function ConnectionGroupDetailScreen() {
  const { group, list, search, leaveOut, deleteGroup } = useGroupDetail();
  return (
    <Container
      hasSpaceGradient={false}
      testID="ConnectionGroupDetail_container"
      HeaderComponentContainer={Header}
      headerComponentProps={{
        title: group.tagsName ?? '',
        rightActionComponent: (
          <GroupDetailMenu
            onAddConnection={() =>
              NavigationService.navigate('addConnectionToGroup', { groupInfo: group })
            }
            onDeleteGroup={() => void deleteGroup()}
          />
        ),
      }}
    >
      <ConnectionSearch
        placeholder={translate('myConnection.searchConnections')}
        onSearch={search}
        testID="ConnectionGroupDetail_searchBar"
      />
      <PeopleList list={list} onDisconnected={leaveOut} testID="ConnectionGroupDetail" />
    </Container>
  );
}
