import { useState } from 'react';
import { NavigationService, translate } from '@/core';
import { VerticalList, type VerticalListProps } from '@/common-ui';
import { isBusiness, type Person, plimOf } from '@/domain/connections/person';
import { PersonLine, PersonRow, PersonToCome } from '@/domain/connections/PersonRow';
import { ProfileDrawer } from '@/domain/connections/ProfileDrawer';

type PeopleListProps = Required<Pick<VerticalListProps<Person>, 'list'>> & {
  /** What the names of its parts begin with. */
  testID: string;
  emptyString?: string;
  /** The ids of those who are chosen, where a touch chooses. Else it leads to the person or the store. */
  chosen?: number[];
  onChoose?: (plim: number) => void;
  onDisconnected?: (person: Person) => void;
};

/** People and businesses, each with what the member can do with them. */
export function PeopleList({
  list,
  testID,
  emptyString = translate('noResultsFound'),
  chosen,
  onChoose,
  onDisconnected,
}: PeopleListProps) {
  const [opened, setOpened] = useState<Person>();

  function press(person: Person) {
    if (onChoose) onChoose(plimOf(person));
    else if (isBusiness(person)) NavigationService.navigate('storeDetailScreen', person);
    else setOpened(person);
  }
  return (
    <>
      <VerticalList
        list={list}
        keyExtractor={(person) => String(plimOf(person))}
        renderItem={({ item }) => (
          <PersonRow
            person={item}
            isChosen={chosen?.includes(plimOf(item))}
            onPress={() => press(item)}
            testID={`${testID}_businessItem`}
          />
        )}
        extraData={chosen}
        renderSkeleton={() => <PersonToCome />}
        ItemSeparatorComponent={PersonLine}
        extensionProps={{ emptyString }}
        testIDs={{ area: `${testID}_content`, skeleton: `${testID}_skeleton` }}
        testID={`${testID}_list`}
      />
      <ProfileDrawer
        person={opened}
        onDismiss={() => setOpened(undefined)}
        onDisconnectSuccess={onDisconnected}
      />
    </>
  );
}
