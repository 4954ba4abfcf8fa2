import { answerAnyone, answerMembers, type Input } from '../operations';
import { pageOf } from '../pages';
import { pictureAddress } from '../pictures';
import type { World } from '../world';
import { giftCardsOnSale } from '../world/giftCards';
import { offersOf } from '../world/holdings';
import { merchantByCard, merchantById, merchants } from '../world/merchants';
import { bahamas, toAmount } from '../world/money';
import { productsOf } from '../world/products';
import { ticketsOnSale } from '../world/tickets';

const inAMonth = () => Date.now() + 30 * 86_400_000;

const offers: [name: string, percentOff: number, voucherAmount: number][] = [
  ['Coffee for Two', 0, 5],
  ['Sun Lotion Week', 20, 0],
  ['Pearl Earrings', 15, 0],
  ['Conch Salad Friday', 0, 7.5],
  ['Fresh Fruit Basket', 10, 0],
  ['Snorkel Trip', 25, 0],
];
const specials = (world: World) =>
  offers.map(([couponName, percentOff, voucherAmount], index) => ({
    idCoupon: 501 + index,
    couponName,
    merchantName: merchants[index]?.name,
    couponType: percentOff ? 2 : 4,
    percentOff,
    voucherAmount,
    imageSpecial: pictureAddress(world, couponName, 'coupon'),
    expireDate: inAMonth(),
    locale: bahamas,
  }));

function coupons(world: World, fkUser: unknown) {
  const merchant = merchantById(fkUser);
  return offersOf(merchant).map(({ kind, name, percentOff, voucher }, index) => ({
    idCoupon: merchant.fkUser * 10 + index,
    idCoupons: merchant.fkUser * 10 + index,
    couponName: name,
    merchantName: merchant.name,
    imageUrl: pictureAddress(world, name, 'coupon'),
    couponType: kind,
    percentOff,
    voucherAmount: toAmount(voucher),
    expireDate: inAMonth(),
    fkUser: merchant.fkUser,
    fkPlim: merchant.idPlims,
  }));
}

const giftCards = (world: World, fkUser: unknown) =>
  giftCardsOnSale
    .filter(({ merchant }) => merchant.fkUser === Number(fkUser))
    .map(({ id, name, least, most, discountPercent }) => ({
      idGiftItem: id,
      displayName: name,
      imgThumbnail: pictureAddress(world, name, 'giftCard'),
      minValue: toAmount(least),
      maxValue: toAmount(most),
      discount: discountPercent,
      locale: bahamas,
    }));

const tickets = (world: World, fkUser: unknown) =>
  ticketsOnSale
    .filter(({ merchant }) => merchant.fkUser === Number(fkUser))
    .map(({ id, name, price, place, startDate, endDate, description, terms }) => ({
      id,
      title: name,
      imageUrl: pictureAddress(world, name, 'event'),
      price: toAmount(price),
      startDate,
      endDate,
      ticketLocation: { location: place },
      description,
      termAndCondition: terms,
    }));

const images = (world: World) =>
  merchants.map(({ name }, id) => ({ id, imageUrl: pictureAddress(world, name, 'shop') }));

const videos = (world: World) =>
  merchants.slice(0, 3).map(({ name, fkUser }, id) => ({
    id,
    title: name,
    fkUser,
    merchantName: name,
    thumbnail: pictureAddress(world, name, 'shop'),
    fileMp4: `${world.address}/videos/${id}.mp4`,
  }));

const businessCard = (world: World, idPlims: unknown) => {
  const { name, category, city, latitude, longitude } = merchantByCard(idPlims);
  return [
    {
      plimName: name,
      nameCate: category,
      cityName: city,
      phone: '+12425550100',
      imageMedium: pictureAddress(world, name, 'shop'),
      icons: pictureAddress(world, name, 'logo'),
      latitude,
      longitude,
    },
  ];
};

/** By the platform's kinds of content. */
const contents = new Map<unknown, (world: World, fkUser: unknown) => object[]>([
  [0, businessCard],
  [1, giftCards],
  [2, coupons],
  [3, (world, fkUser) => productsOf(world).filter((product) => product.fkUser === Number(fkUser))],
  [9, specials],
  [15, tickets],
  [100, videos],
  [101, images],
]);

const contentOf = ({ input, world }: { input: Input; world: World }) =>
  pageOf(contents.get(input.linqoType)?.(world, input.fkUser) ?? [], input);

answerMembers({ getLinqoGroupCategory: contentOf });
answerAnyone({
  getCategoryDetail: contentOf,
  viewMerchantActivityFeedofPlim: ({ world }) => specials(world),
});
