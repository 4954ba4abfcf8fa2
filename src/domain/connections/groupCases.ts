import { ConnectionGQL, defineCase } from '@/api';
import type { ResultOf } from '@/api/registry';
import { convertToNumberSafely, memberId, sessionId } from '@/core';
import { itemsListOf } from '@/common-ui';
import { ownPlim } from './connectionCases';
import { plimOf, type Person } from './person';

/** Some of the member's connections, under a name. */
export type ConnectionGroup = Partial<
  ResultOf<typeof ConnectionGQL.GetUserConnectionGroup>[number]
>;

/** Where the groups are kept. Whoever shows or changes one finds it there, as it now is. */
export const groupsThread = 'connections/groups';
const groups = itemsListOf<ConnectionGroup>(groupsThread);

const isSame = (one: ConnectionGroup) => (other: ConnectionGroup) => one.tagsId === other.tagsId;

/**
 * Whether another group is called the same. The server tells groups by their names when it deletes one, and
 * could take the wrong one.
 */
export const hasNamesake = ({ tagsId, tagsName }: ConnectionGroup) =>
  groups
    .getItems()
    .some(
      (other) => other.tagsId !== tagsId && plainNameOf(other.tagsName) === plainNameOf(tagsName),
    );

const plainNameOf = (name: ConnectionGroup['tagsName']) => (name ?? '').trim().toLowerCase();

/** The ids of those in a group. */
export const peopleIn = ({ arrfkPlim }: ConnectionGroup): number[] =>
  String(arrfkPlim ?? '')
    .split(',')
    .map(convertToNumberSafely)
    .filter(Boolean);

/** Shows a group with other people in it, before the server tells of it. */
export const showPeople = (group: ConnectionGroup, people: number[]) =>
  groups.changeItem(isSame(group), { arrfkPlim: people.join(',') });

export const getMyConnections = defineCase(
  'MyConnections/getMyConnections',
  ConnectionGQL.GetUserConnectionGroup,
  {
    input: () => ({ fkPlim: ownPlim(), fkUser: memberId() }),
    takes: ({ result }) => ({
      // Number 0 holds whoever is in no group.
      items: (result ?? []).filter(({ tagsId }) => convertToNumberSafely(tagsId) !== 0),
      totalPages: 1,
    }),
  },
);

export const createNewConnectionGroup = defineCase(
  'MyConnections/createNewConnectionGroup',
  ConnectionGQL.CreateNewConnectionGroup,
  {
    input: ({ tagsName }: { tagsName: string }) => ({
      fkUser: memberId(),
      sessionID: sessionId(),
      tagsName,
    }),
    changes: 'refreshConnectionList',
  },
);

/** The server takes a group without a name for none. Its people stay connected. */
export const deleteConnectionGroup = defineCase(
  'MyConnections/deleteConnectionGroup',
  ConnectionGQL.DeleteConnectionGroup,
  {
    isFinal: true,
    input: ({ tagsName }: ConnectionGroup) => ({
      fkUser: memberId(),
      sessionID: sessionId(),
      tagNameOld: tagsName ?? '',
      tagNameNew: '',
    }),
    applies: (_, group) => groups.removeItem(isSame(group)),
    changes: 'refreshConnectionList',
  },
);

/** Leaves these people in a group, and nobody else. */
export const addConnectionToGroup = defineCase(
  'MyConnections/addConnectionToGroup',
  ConnectionGQL.AddConnectionToGroup,
  {
    input: ({ group, people }: { group: ConnectionGroup; people: number[] }) => ({
      fkUser: memberId(),
      sessionID: sessionId(),
      tagId: convertToNumberSafely(group.tagsId),
      listfkPlimOld: String(group.arrfkPlim ?? ''),
      listfkPlimNews: people.join(','),
    }),
    applies: (_, { group, people }) => showPeople(group, people),
    changes: 'refreshConnectionList',
  },
);

/** Whoever isn't connected any more is in no group either: the next change of a group would bring them back. */
export async function leaveGroups(person: Person) {
  const plim = plimOf(person);
  const outcome = await getMyConnections({});
  if (outcome.kind !== 'accepted') return;
  for (const group of outcome.result.items) {
    const people = peopleIn(group);
    if (!people.includes(plim)) continue;
    const left = await addConnectionToGroup({
      group,
      people: people.filter((one) => one !== plim),
    });
    // The next one's would go out in another member's name, where one has signed in meanwhile.
    if (left.kind === 'notSent') return;
  }
}

/** Puts a person into groups, beside those who are in them. */
export const addPlimToGroups = defineCase(
  'MyConnections/addPlimToGroups',
  ConnectionGQL.AddPlimToGroups,
  {
    input: ({ person, tags }: { person: Person; tags: number[] }) => ({
      fkUser: memberId(),
      sessionID: sessionId(),
      fkPlim: plimOf(person),
      arrIdTags: tags.join(','),
    }),
    changes: 'refreshConnectionList',
  },
);
