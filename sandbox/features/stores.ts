import { answerAnyone, answerMembers } from '../operations';
import { pageOf } from '../pages';
import { pictureAddress } from '../pictures';
import type { World } from '../world';
import { couponsOf, offersOf } from '../world/holdings';
import { type Merchant, merchantByCard, merchants } from '../world/merchants';
import { bahamas, toAmount } from '../world/money';
import { Refusal } from '../world/refusal';
import { contentGroups } from '../world/stores';

/** How much each merchant shows: the first, the third and the fourth have everything, the fifth nothing. */
const windows = [
  { groups: 9, posts: 14, offers: 4 },
  { groups: 4, posts: 2, offers: 2 },
  { groups: 9, posts: 3, offers: 4 },
  { groups: 6, posts: 10, offers: 4 },
  { groups: 0, posts: 0, offers: 0 },
  { groups: 3, posts: 1, offers: 1 },
];
const windowOf = (merchant: Merchant) => windows[merchants.indexOf(merchant)]!;

const news = [
  'New in the window this week. Come in and have a look!',
  'We are open until ten on Fridays, with music from the terrace.',
  'Thank you, Bahamas: five years in the same place, and still the same family behind the counter.',
  'Pay with your phone and skip the queue.',
  'A short film from behind the scenes.',
];

const posts = (world: World, merchant: Merchant) =>
  Array.from({ length: windowOf(merchant).posts }, (_, index) => {
    const thumbMedia = pictureAddress(world, merchant.name, 'shop');
    const isVideo = index % news.length === 4;
    return {
      idNews: merchant.fkUser * 100 + index,
      fkUser: merchant.fkUser,
      fkPlim: merchant.idPlims,
      fullName: merchant.name,
      comment: news[index % news.length],
      timeAgo: `${index + 1} day${index ? 's' : ''} ago`,
      thumbMedia,
      mediaType: isVideo ? 1 : 3,
      rawFile: isVideo ? `${world.address}/videos/story.mp4` : '',
    };
  });

/** The last of a merchant's offers is a special, the others are coupons. */
const campaigns = (world: World, merchant: Merchant) =>
  offersOf(merchant)
    .slice(0, windowOf(merchant).offers)
    .map(({ kind, name, percentOff, maxOff, voucher }, index) => {
      const id = merchant.fkUser * 10 + index;
      const isSpecial = kind === 5;
      return {
        idCoupon: isSpecial ? 0 : id,
        idCampaignSpecail: isSpecial ? id : 0,
        couponName: name,
        couponType: isSpecial ? 1 : kind,
        campaignType: isSpecial ? kind : 0,
        percentOff,
        maxOff: toAmount(isSpecial ? voucher : maxOff),
        voucherAmount: toAmount(voucher),
        imageShow: pictureAddress(world, merchant.name, 'logo'),
        expireDate: Date.now() + 30 * 86_400_000,
        locale: bahamas,
      };
    });

answerAnyone({
  getCampaigns: ({ input, world }) => campaigns(world, merchantByCard(input.idPlimMerchant)),
  getPromotions: ({ input, world }) =>
    pageOf(posts(world, merchantByCard(input.idPlimMerchant)), input),
  getLinqoCategories({ input, world }) {
    const merchant = merchants.find(({ fkUser }) => fkUser === Number(input.idKz));
    return merchant && contentGroups(world, merchant).slice(0, windowOf(merchant).groups);
  },
});

answerMembers({
  addSpecialToWallet({ input, member }) {
    const merchant = merchantByCard(input.fkPlim);
    const offer = offersOf(merchant)[Number(input.idSpecial) - merchant.fkUser * 10];
    if (!offer) throw new Refusal('coupon_not_found');
    const coupons = couponsOf(member);
    if (coupons.some(({ name }) => name === offer.name)) return { messages: 'EXIST' };
    const id = member.idUsers * 100 + coupons.length;
    const code = `SAVE${id}`;
    coupons.push({ ...offer, idCoupon: id, idCampaign: id + 500_000, code, isUsed: false });
    return { messages: 'SUCCESS' };
  },
});
