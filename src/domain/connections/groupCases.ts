import { answers, ConnectionGQL, defineCase, type Outcome, sessionsEnded } from '@/api';
import type { ResultOf } from '@/api/registry';
import { convertToNumberSafely, memberId, sessionId } from '@/core';
import { itemsListOf } from '@/common-ui';
import { inTurn } from '@/platform/inTurn';
import { ownPlim } from './connectionCases';
import { idPlimOf, plimOf, type Person } from './person';
import { translate } from './texts';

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
export const hasNamesake = (
  { tagsId, tagsName }: ConnectionGroup,
  among: readonly ConnectionGroup[] = groups.getItems(),
) =>
  among.some(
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

/** The groups as they are shown, or as the server tells of them where they are still to come. */
export async function knownGroups(): Promise<Outcome<readonly ConnectionGroup[]>> {
  const shown = groups.getItems();
  if (shown.length) return { kind: 'accepted', result: shown };
  const outcome = await getMyConnections({});
  return outcome.kind === 'accepted' ? { ...outcome, result: outcome.result.items } : outcome;
}

/** The groups as the server has them now: another phone may have changed them. */
function askAnew() {
  answers.outdate();
  return getMyConnections({});
}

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

/** Deletes a group, or says why not. It may have gone all the same, now or from another phone. */
export async function deleteGroup(group: ConnectionGroup) {
  const outcome = await deleteConnectionGroup(group);
  if (!('failure' in outcome)) return outcome;
  const now = await askAnew();
  if (now.kind !== 'accepted' || now.result.items.some(isSame(group))) return outcome;
  groups.removeItem(isSame(group));
  return { kind: 'accepted' } as const;
}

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

type GroupChange = { group: ConnectionGroup; added?: number[]; removed?: number[] };

/** Two at a time would each undo the other. */
const turns = inTurn();

/** Puts people into a group and takes others out, and leaves whoever else is in it by now. */
export function changePeople({ group, added = [], removed = [] }: GroupChange) {
  const session = sessionsEnded();
  return turns(async () => {
    if (session !== sessionsEnded()) return { kind: 'notSent', reason: 'sessionOver' } as const;
    const now = await askAnew();
    if (now.kind !== 'accepted') return now;
    const newest = now.result.items.find(isSame(group));
    if (!newest) {
      groups.removeItem(isSame(group));
      return {
        kind: 'refused',
        failure: { message: translate('myConnection.groupGone') },
      } as const;
    }
    const others = peopleIn(newest).filter((plim) => ![...added, ...removed].includes(plim));
    return addConnectionToGroup({ group: newest, people: [...others, ...added] });
  });
}

/** Whoever isn't connected any more is in no group either: the next change of a group would bring them back. */
export async function leaveGroups(person: Person) {
  const plim = plimOf(person);
  const outcome = await getMyConnections({});
  if (outcome.kind !== 'accepted') return;
  for (const group of outcome.result.items) {
    if (!peopleIn(group).includes(plim)) continue;
    const left = await changePeople({ group, removed: [plim] });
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
      fkPlim: idPlimOf(person),
      arrIdTags: tags.join(','),
    }),
    changes: 'refreshConnectionList',
  },
);
