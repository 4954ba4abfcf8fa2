import { whenChanged } from '../control';
import { answerMembers } from '../operations';
import { holds, pageOf } from '../pages';
import { pictureAddress, portraitAddress } from '../pictures';
import type { World } from '../world';
import { kept } from '../world/kept';
import type { Member } from '../world/members';
import { merchants } from '../world/merchants';
import { Refusal } from '../world/refusal';

type Group = { id: number; name: string; people: number[] };

declare module '../control' {
  interface MemberChange {
    /** The member's groups by name, with the ids of those in them, who are connected with the member. */
    groups?: Record<string, number[]>;
  }
}

/** By the ids of those whom the member is connected with. */
const connectionsOf = kept((_: Member) => new Set<number>());
const groupsOf = kept((_: Member): Group[] => []);

whenChanged({
  groups(member, groups, world) {
    const before = groupsOf(member).splice(0);
    for (const [name, people] of Object.entries(groups)) {
      const id = before.find((group) => group.name === name)?.id ?? world.nextId();
      groupsOf(member).push({ id, name, people });
      for (const id of people) connectionsOf(member).add(id);
    }
  },
});

/** Everybody whom the member can meet. */
function peopleAround(world: World, member: Member) {
  const people = world.members
    .filter((other) => other !== member)
    .map(({ idUsers, fkPlim, fname, lname, email }) => ({
      fkUser: idUsers,
      idPlims: fkPlim,
      name: `${fname} ${lname}`,
      email,
      city: undefined,
      picture: portraitAddress(world, idUsers),
      isMerchant: false,
    }));
  const businesses = merchants.map(({ fkUser, idPlims, name, city }) => ({
    fkUser,
    idPlims,
    name,
    email: undefined,
    city,
    picture: pictureAddress(world, name, 'logo'),
    isMerchant: true,
  }));
  return [...people, ...businesses];
}

/** Those whom the member is connected with, as the lists of connections tell of them. */
const connected = (world: World, member: Member, keyword: unknown) =>
  peopleAround(world, member)
    .filter(({ idPlims, name }) => connectionsOf(member).has(idPlims) && holds(name, keyword))
    .map(({ fkUser, idPlims, name, city, picture, isMerchant }) => ({
      fkUser,
      idPlims,
      fkPlim: idPlims,
      idLinqos: idPlims,
      plimName: name,
      cityName: city,
      imageMedium: picture,
      isMerchant: isMerchant ? 1 : 0,
    }));

const idsIn = (list: unknown) => String(list).split(',').map(Number).filter(Boolean);

function groupOf(member: Member, isMeant: (group: Group) => boolean): Group {
  const group = groupsOf(member).find(isMeant);
  if (!group) throw new Refusal('group_not_found', 'There is no such group.');
  return group;
}

const onlyPeople = 1;
const onlyBusinesses = 2;

answerMembers({
  getSearchPeopleAndbusinessPlimLinqoByName({ input, world, member }) {
    const found = peopleAround(world, member)
      .filter(({ isMerchant }) => input.filter !== (isMerchant ? onlyPeople : onlyBusinesses))
      .filter(({ name }) => holds(name, input.plimName))
      .map(({ city, picture, ...person }) => ({ ...person, address: city, imageUrl: picture }));
    return pageOf(found, input);
  },
  getRecipientList({ input, world, member }) {
    const found = peopleAround(world, member)
      .filter(({ isMerchant, name }) => !isMerchant && holds(name, input.keyword))
      .map(({ picture, ...person }) => ({ ...person, imageUrl: picture }));
    return pageOf(found, input);
  },
  getFriendWithCard: ({ input, world, member }) =>
    pageOf(
      connected(world, member, '').filter(({ isMerchant }) => !isMerchant),
      input,
    ),
  getConnectionStatusWithPlim({ input, member }) {
    const fkPlim = Number(input.fkPlim);
    const isConnected = connectionsOf(member).has(fkPlim);
    const stands = isConnected ? 1 : 0;
    return [{ fkPlim, approved: stands, isTraded: stands, idLinqos: isConnected ? fkPlim : -1 }];
  },
  addConnectionWithPlim({ input, member }) {
    connectionsOf(member).add(Number(input.fkFriendPlim));
    return [{ idLiqo: Number(input.fkFriendPlim) }];
  },
  disconnectWithPlim({ input, member }) {
    connectionsOf(member).delete(Number(input.idLinqos));
  },
  searchConnectionByName: ({ input, world, member }) =>
    pageOf(connected(world, member, input.keyWordPlimName), input),
});

answerMembers({
  getUserConnectionGroup({ world, member }) {
    const pictures = new Map(
      peopleAround(world, member).map(({ idPlims, picture }) => [idPlims, picture]),
    );
    const groups = groupsOf(member).map(({ id, name, people }) => ({
      tagsId: id,
      tagsName: name,
      arrfkPlim: people.join(','),
      countNumPlim: people.length,
      imageSmall: pictures.get(people[0] ?? 0),
    }));
    // Whoever is in no group comes first, under no name.
    return [{ tagsId: 0, arrfkPlim: '' }, ...groups];
  },
  getSpecificConnectionGroup({ input, world, member }) {
    const wanted = idsIn(input.arrPlim);
    const found = connected(world, member, input.keyword);
    return pageOf(
      found.filter(({ fkPlim }) => wanted.includes(fkPlim)),
      input,
    );
  },
  createNewConnectionGroup({ input, world, member }) {
    groupsOf(member).push({ id: world.nextId(), name: String(input.tagsName), people: [] });
  },
  /** Renames a group; one without a name is none. */
  deleteConnectionGroup({ input, member }) {
    const group = groupOf(member, ({ name }) => name === input.tagNameOld);
    group.name = String(input.tagNameNew);
    if (!group.name) groupsOf(member).splice(groupsOf(member).indexOf(group), 1);
  },
  addConnectionToGroup({ input, member }) {
    groupOf(member, ({ id }) => id === input.tagId).people = idsIn(input.listfkPlimNews);
  },
  addPlimToGroups({ input, member }) {
    const fkPlim = Number(input.fkPlim);
    return idsIn(input.arrIdTags).map((idTags) => {
      const { name, people } = groupOf(member, ({ id }) => id === idTags);
      if (!people.includes(fkPlim)) people.push(fkPlim);
      return { fkPlim, idTags, tagsName: name, checkActive: 1 };
    });
  },
});
