import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import { authSelectors, translate as common } from '@/core';
import { Container, Header, LightTheme, SearchRow } from '@/common-ui';
import { PlaceRow } from '@/domain/places/PlaceRow';
import { PeopleList } from '../PeopleList';
import { translate } from '../texts';
import { KindFilter } from './KindFilter';
import { useFind } from './useFind';

function Find() {
  const { list, row, place, kind, chooseKind } = useFind();
  return (
    <>
      <SearchRow
        {...row}
        renderRightActionButton={() => <KindFilter kind={kind} onChoose={chooseKind} />}
        testID="searchBar"
      />
      <PlaceRow isBar place={place} testID="find-business-and-people_location" />
      <PeopleList
        list={list}
        emptyString={common('noUserFound')}
        testID="find-business-and-people"
      />
    </>
  );
}

/** Where members find one another, and businesses. */
export default function FindBusinessAndPeopleScreen() {
  const { lat, lng } = useSelector(authSelectors.getLastLocation) ?? {};
  return (
    <Container
      hasSpaceGradient={false}
      style={styles.page}
      testID="find-business-and-people_container"
      HeaderComponentContainer={Header}
      headerComponentProps={{ title: translate('findBusinessAndPeople.title') }}
    >
      {/* The search around another place starts without a word. */}
      <Find key={`${lat} ${lng}`} />
    </Container>
  );
}

const styles = StyleSheet.create({ page: { backgroundColor: LightTheme.colors.white } });
