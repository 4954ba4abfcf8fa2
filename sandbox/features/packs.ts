import { whenChanged } from '../control';
import { answerAnyone, answerMembers, type MembersQuestion } from '../operations';
import { listPage } from '../pages';
import { pictureAddress } from '../pictures';
import type { World } from '../world';
import { billOf } from '../world/bill';
import { cardOf } from '../world/cards';
import { couponsOf, giftCardsOf, offersOf } from '../world/holdings';
import { kept } from '../world/kept';
import type { Member } from '../world/members';
import { merchants, type Merchant } from '../world/merchants';
import { currency, toAmount, toCents } from '../world/money';
import { pay, takeCheckedPin } from '../world/paying';
import { Refusal } from '../world/refusal';
import { holdTicket, type TicketOnSale, ticketsOf, ticketsOnSale } from '../world/tickets';

type SubPack = {
  id: number;
  name: string;
  /** What its picture shows. */
  shown: string;
  /** In cents, as all that follows. */
  price: number;
  giftCards: { merchant: Merchant; value: number }[];
  coupons: ReturnType<typeof offersOf>;
  tickets: TicketOnSale[];
};
type Pack = { id: number; name: string; about: string; subPacks: SubPack[] };

type Theme = [name: string, about: string, merchant: string, event: string];
const themes: Theme[] = [
  ['Junkanoo Weekend', 'A good meal, then the drums.', 'Conch Kitchen', 'Junkanoo Night'],
  ['Coffee Mornings', 'Breakfast with the boats.', 'Harbour Coffee', 'Harbour Regatta'],
  ['Diving Days', 'Two reefs, and a dry towel.', 'Blue Hole Divers', 'Harbour Regatta'],
  ['Market Tours', 'Fresh fruit, and who grows it.', 'Palm Grocers', 'Junkanoo Night'],
  ['Music Nights', 'Until the last boat leaves.', 'Harbour Coffee', 'Reef Concert'],
  ['Boat Trips', 'Out with the tide, back with the sun.', 'Conch Kitchen', 'Harbour Regatta'],
];
const towns = ['Nassau', 'Freeport', 'Exuma', 'Andros'];

type Contents = Pick<SubPack, 'giftCards' | 'coupons' | 'tickets'>;
const worthOf = ({ giftCards, tickets }: Contents) =>
  giftCards.reduce((sum, { value }) => sum + value, 0) +
  tickets.reduce((sum, { price }) => sum + price, 0);

/** One is reduced, one is free, and one costs what it is worth. */
function createSubPacks(packId: number, merchant: Merchant, event: string): SubPack[] {
  const [percentOff, voucher, twoForOne] = offersOf(merchant);
  const ticket = ticketsOnSale.find(
    (known) => known.merchant === merchant && known.name === event,
  )!;
  const giftCard = { merchant, value: 3_000 };
  const forTwo = {
    giftCards: [giftCard],
    coupons: [percentOff!, voucher!],
    tickets: [ticket, ticket],
  };
  const free = { giftCards: [], coupons: [twoForOne!], tickets: [] };
  const forOne = { giftCards: [giftCard], coupons: [], tickets: [ticket] };
  const id = packId * 10;
  return [
    { id, name: 'A Day for Two', shown: event, price: worthOf(forTwo) * 0.75, ...forTwo },
    { id: id + 1, name: 'A First Taste', shown: merchant.name, price: 0, ...free },
    { id: id + 2, name: 'A Day Alone', shown: 'Gift', price: worthOf(forOne), ...forOne },
  ];
}

const packsOf = kept((_: World): Pack[] =>
  towns.flatMap((town, row) =>
    themes.map(([name, about, seller, event], column) => {
      const id = 301 + row * themes.length + column;
      const merchant = merchants.find((known) => known.name === seller)!;
      return {
        id,
        name: `${name} in ${town}`,
        about,
        subPacks: createSubPacks(id, merchant, event),
      };
    }),
  ),
);

function subPackOf(world: World, id: unknown): SubPack {
  const subPacks = packsOf(world).flatMap((pack) => pack.subPacks);
  const subPack = subPacks.find((known) => known.id === Number(id));
  if (!subPack) throw new Refusal('sub_zub_not_exists');
  return subPack;
}

const money = { currencyCode: currency, currencySymbol: '$', fractionalLength: 2 };
const inAMonth = () => Date.now() + 30 * 86_400_000;

const assetsOf = (world: World, { giftCards, coupons, tickets }: SubPack) => [
  ...giftCards.map(({ merchant, value }) => ({
    assetType: 'GIFT_PLIM',
    assetName: `${merchant.name} Gift Card`,
    merchantName: merchant.name,
    price: toAmount(value),
    thumbnailUrl: pictureAddress(world, merchant.name, 'giftCard'),
  })),
  ...coupons.map(({ name, merchant, kind, percentOff, voucher }) => ({
    assetType: 'COUPON',
    assetName: name,
    merchantName: merchant.name,
    couponType: kind,
    percentOff,
    voucherAmount: toAmount(voucher),
    expireDate: inAMonth(),
    thumbnailUrl: pictureAddress(world, name, 'coupon'),
  })),
  ...tickets.map(({ name, merchant, price }) => ({
    assetType: 'TICKET',
    assetName: name,
    merchantName: merchant.name,
    price: toAmount(price),
    thumbnailUrl: pictureAddress(world, name, 'event'),
  })),
];

answerAnyone({
  getLinqoZubListForMobile({ input, world }) {
    const packs = packsOf(world).map(({ id, name, about }) => ({
      id,
      name,
      shortDescription: about,
      imageUrl: pictureAddress(world, name, 'tile'),
    }));
    const posterUrl = pictureAddress(world, 'Gift', 'tile');
    return { ...listPage(packs, input), posterUrl, currency: money };
  },

  getLinqoSubZubListUserView({ input, world }) {
    const pack = packsOf(world).find(({ id }) => id === Number(input.linqoZubId));
    if (!pack) throw new Refusal('linqo_zub_is_not_active');
    const subPacks = pack.subPacks.map((subPack) => ({
      id: subPack.id,
      name: subPack.name,
      imageUrl: pictureAddress(world, subPack.shown, 'tile'),
      originalPrice: toAmount(worthOf(subPack)),
      discountPrice: toAmount(subPack.price),
    }));
    return {
      ...listPage(subPacks, input.pagingModel as typeof input),
      title: pack.name,
      posterUrl: pictureAddress(world, pack.name, 'tile'),
      currency: money,
    };
  },

  getLinqoSubZubMobileDetails({ input, world }) {
    const subPack = subPackOf(world, input.linqoSubZubId);
    return {
      linqoSubZubId: subPack.id,
      name: subPack.name,
      imageUrl: pictureAddress(world, subPack.shown, 'tile'),
      giftPlimNum: subPack.giftCards.length,
      couponNum: subPack.coupons.length,
      ticketNum: subPack.tickets.length,
      totalValue: toAmount(worthOf(subPack)),
      totalPrice: toAmount(subPack.price),
      currency: money,
      assets: assetsOf(world, subPack),
    };
  },
});

/** Sells the packs, for the merchants whose things are in them. */
const seller: Merchant = {
  ...merchants[0]!,
  name: 'Linqo Zub',
  discountPercent: 0,
  cashbackPercent: 0,
  takesPoints: true,
};

function charge({ input, world, member }: MembersQuestion, price: number) {
  takeCheckedPin(member);
  const card = cardOf(member, input.sourceAccountToken);
  const bill = billOf(member, seller, price, { points: Number(input.pointRedeem) });
  const transaction = pay(world, member, card, seller, bill, undefined, 0);
  Object.assign(transaction, { category: 'linqo_zub', type: 'LinqoZubTransaction' });
  return transaction.id;
}

/** What each member has taken for nothing: there is one of each. */
const giftsOf = kept((_: Member) => new Set<SubPack>());

function take(member: Member, subPack: SubPack) {
  if (giftsOf(member).has(subPack)) throw new Refusal('free_sub_zub_received');
  giftsOf(member).add(subPack);
}

function put({ giftCards, coupons, tickets }: SubPack, { world, member }: MembersQuestion) {
  for (const { merchant, value } of giftCards)
    giftCardsOf(member).unshift({
      id: world.nextId(),
      name: `${merchant.name} Gift Card`,
      merchant,
      value,
    });
  for (const coupon of coupons) {
    const id = world.nextId();
    const own = { idCoupon: id, idCampaign: id + 500_000, code: `PACK${id}`, isUsed: false };
    couponsOf(member).unshift({ ...coupon, ...own });
  }
  const visitor = [
    { title: 'First Name', value: member.fname },
    { title: 'Last Name', value: member.lname },
  ];
  for (const ticket of tickets)
    ticketsOf(member).unshift(holdTicket(world.nextId(), ticket, visitor));
}

answerMembers({
  linqoSubZubCheckout(question) {
    const { input, world, member } = question;
    const subPack = subPackOf(world, input.linqoSubZubId);
    const transactionId = subPack.price ? charge(question, subPack.price) : undefined;
    if (!subPack.price) take(member, subPack);
    put(subPack, question);
    return { orderNumber: world.nextId(), subZubName: subPack.name, transactionId };
  },
});

declare module '../control' {
  interface MemberChange {
    packPrice?: { id: number; price: number };
  }
}

whenChanged({
  /** Its seller has thought again, for everybody. */
  packPrice(_, { id, price }, world) {
    subPackOf(world, id).price = price && toCents(price);
  },
});
