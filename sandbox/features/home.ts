import { answerAnyone, answerMembers } from '../operations';
import { holds, listPage, pageOf } from '../pages';
import { pictureAddress, portraitAddress } from '../pictures';
import type { World } from '../world';
import { merchants } from '../world/merchants';
import { currency, toAmount } from '../world/money';
import { contentGroups, storeInfo } from '../world/stores';

function contentZones(world: World) {
  const merchant = merchants[0]!;
  const { fkUser, idPlims, name: merchantName } = merchant;
  return [
    {
      idZoneG: 1,
      Name: 'Nassau',
      fkUser,
      fkPlim: idPlims,
      selectPlim: idPlims,
      merchantName,
      listLinqoCatgory: contentGroups(world, merchant),
    },
  ];
}

const services = [
  ['Top Up', 'top-up'],
  ['Phone Plan', 'phone-plan'],
  ['Pay Bills', 'pay-bill'],
  ['Shopping', 'shopping'],
  ['Gift Cards', 'gift-card'],
  ['Linqo Zub', 'linqo-zub'],
  ['Invite Friends', 'invite-friend'],
] as const;

const stories = (world: World) =>
  merchants.map((merchant, index) => ({
    idNews: index + 1,
    fkUser: merchant.fkUser,
    fkPlim: merchant.idPlims,
    fullName: merchant.name,
    timeAgo: `${index + 1}h`,
    comment: `See what is new at ${merchant.name} in ${merchant.city}.`,
    ...(index === 1
      ? {
          mediaType: 1,
          videoUrl: `${world.address}/videos/story.mp4`,
          videoThumbnail: pictureAddress(world, merchant.name, 'shop'),
        }
      : { mediaType: 3, thumbMedia: pictureAddress(world, merchant.name, 'shop') }),
  }));

answerMembers({
  getAccountBalance: ({ member }) => ({ balance: toAmount(member.cards[0]!.balance), currency }),
  getPeopleAndBusiness({ input, world, member }) {
    const people = world.members
      .filter((other) => other !== member)
      .map(({ idUsers, fkPlim, fname, lname }) => {
        const plimName = `${fname} ${lname}`;
        const imageMedium = portraitAddress(world, idUsers);
        return { fkUser: idUsers, idPlims: fkPlim, plimName, imageMedium, isTraded: 0 };
      });
    const businesses = merchants.map((merchant) => storeInfo(world, merchant));
    const near = [...people, ...businesses];
    return pageOf(
      near.filter(({ plimName }) => holds(plimName, input.plimName)),
      input,
    );
  },
  getLinqoZoneAtHomeUser: ({ world }) => contentZones(world),
  getNewsFeedADVForUserScreenActive4: ({ input, world }) => pageOf(stories(world), input),
});

answerAnyone({
  getFeatureContentByAnonymous: ({ world }) => contentZones(world),
  getBillPayCategories: ({ world }) =>
    services.map(([name, provider]) => ({
      name,
      provider,
      urlPhoto: pictureAddress(world, provider, 'service'),
      merchantId: 0,
    })),
  getMerchantsHavingOnlineGiftCards({ input, world }) {
    const sellers = merchants.filter(({ name }) => holds(name, input.keyword));
    const listed = sellers.map((merchant) => ({
      id: merchant.fkUser,
      merchantName: merchant.name,
      mediumLogo: pictureAddress(world, merchant.name, 'logo'),
      category: merchant.category,
    }));
    return listPage(listed, input);
  },
});
