import { answerMembers } from '../operations';
import { holds, pageOf } from '../pages';
import { pictureAddress } from '../pictures';
import type { World } from '../world';
import { couponsOf, giftCardsOf, type Coupon, type GiftCard } from '../world/holdings';
import { codeOf } from '../world/giftCards';
import type { Member } from '../world/members';
import { bahamas, currency, toAmount } from '../world/money';
import { Refusal } from '../world/refusal';

const inAYear = () => Date.now() + 365 * 86_400_000;

const couponRecord = (world: World, coupon: Coupon) => ({
  idCoupon: coupon.idCoupon,
  idCampaignSpecail: coupon.idCampaign,
  fkUser: coupon.merchant.fkUser,
  fkPlim: coupon.merchant.idPlims,
  merchantName: coupon.merchant.name,
  couponName: coupon.name,
  description: coupon.name,
  couponCode: coupon.code,
  couponType: coupon.kind,
  campaignType: coupon.kind,
  percentOff: coupon.percentOff,
  maxOff: toAmount(coupon.maxOff),
  voucherAmount: toAmount(coupon.voucher),
  offerDetail: coupon.name,
  imageShow: pictureAddress(world, coupon.name, 'coupon'),
  logos: pictureAddress(world, coupon.merchant.name, 'logo'),
  expireDate: inAYear(),
  isInWallet: true,
  locale: bahamas,
  location: { latitude: coupon.merchant.latitude, longitude: coupon.merchant.longitude },
});

const giftCardRecord = (world: World, giftCard: GiftCard) => {
  const { id, name, merchant, value } = giftCard;
  const code = codeOf(giftCard);
  return {
    id,
    idTransaction: id,
    name,
    merchantId: merchant.fkUser,
    merchantName: merchant.name,
    img: pictureAddress(world, name, 'giftCard'),
    thumb: pictureAddress(world, name, 'giftCard'),
    imgCard: pictureAddress(world, name, 'giftCard'),
    imgThumbnail: pictureAddress(world, name, 'giftCard'),
    cert_value: toAmount(value),
    currency,
    type: 'GIFT_PLIM',
    redemptionCodeText: code.text,
    cert_barcode_text: code.text,
    barcodeFormat: code.format,
    giftango_pin_id_string: String(id).slice(-4),
    cardNum: String(id),
    isGiftPlim: 1,
    scope: 'LOCAL',
    expiredDate: inAYear(),
    description: `Good for anything that ${merchant.name} sells.`,
    redeemInstructions:
      '<ol><li>Choose what you like.</li><li>Show the code to the cashier.</li></ol>',
    cert_terms_conditions: 'What is left on the gift card stays there.',
    locale: bahamas,
  };
};

const usableAt = (member: Member, merchantId: unknown) =>
  couponsOf(member).filter(
    ({ merchant, isUsed }) => merchant.fkUser === Number(merchantId) && !isUsed,
  );

answerMembers({
  getCouponByUserAndProduct: ({ input, world, member }) =>
    usableAt(member, input.merchantId).map((coupon) => couponRecord(world, coupon)),
  getCouponInMerchantByCouponCode({ input, world, member }) {
    const coupon = usableAt(member, input.fkMerchant).find(({ code }) => code === input.couponCode);
    if (!coupon) throw new Refusal('coupon_not_found');
    return couponRecord(world, coupon);
  },
  checkApplyCouponForUser({ input, world, member }) {
    const coupon = couponsOf(member).find(({ idCoupon }) => idCoupon === Number(input.couponId));
    if (!coupon) throw new Refusal('coupon_not_found');
    if (coupon.isUsed) throw new Refusal('coupon_consumer_redeem_reach_limit');
    return { ...couponRecord(world, coupon), id: coupon.idCoupon };
  },
  getGiftPlimByUserAndMerchantId: ({ input, world, member }) =>
    giftCardsOf(member)
      .filter(({ merchant }) => merchant.fkUser === Number(input.merchantId))
      .map((giftCard) => giftCardRecord(world, giftCard)),
  getWalletCouponList: ({ input, world, member }) =>
    pageOf(
      couponsOf(member).filter(({ name, isUsed }) => !isUsed && holds(name, input.keyword)),
      input,
    ).map((coupon) => couponRecord(world, coupon)),
  getWalletDisplayByReceiverUserId: ({ input, world, member }) => ({
    transDisplay: pageOf(
      giftCardsOf(member).filter(({ name }) => holds(name, input.keyword)),
      input,
    ).map((giftCard) => giftCardRecord(world, giftCard)),
  }),
});
