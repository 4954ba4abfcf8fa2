import type { Coupon, GiftCard } from './holdings';
import type { Member } from './members';
import type { Merchant } from './merchants';
import { inCents, reducedBy, shareOf } from './money';
import { Refusal } from './refusal';

/** What a member wants to take off an amount. */
export type Extras = {
  coupon?: Coupon;
  giftCards?: GiftCard[];
  points?: number;
  /** The merchant's own when left out; what lies in a cart is cheaper already. */
  discountPercent?: number;
};

/** In cents. */
export type Bill = {
  amount: number;
  coupon?: Coupon;
  couponTotal: number;
  giftCards: { giftCard: GiftCard; share: number }[];
  giftCardTotal: number;
  redeemable: number;
  points: number;
  pointTotal: number;
  total: number;
  /** Points that the member earns. */
  cashback: number;
};

/** A point is worth a cent. Tenths of one can be spent too, and are rounded like any other money. */
const worthOf = (points: number) => inCents(points * 0.01);

function couponValue(coupon: Coupon | undefined, left: number): number {
  if (!coupon) return 0;
  if (coupon.isUsed) throw new Refusal('coupon_consumer_redeem_reach_limit');
  if (coupon.kind === 2) return Math.min(shareOf(left, coupon.percentOff), coupon.maxOff);
  return Math.min(coupon.voucher, left);
}

export const cashbackOf = (merchant: Merchant, cents: number) =>
  Math.floor((cents * merchant.cashbackPercent) / 100);

/** The merchant's discount comes first, then the coupon, the gift cards and the points. */
export function billOf(
  member: Member,
  merchant: Merchant,
  amount: number,
  { coupon, giftCards = [], points = 0, discountPercent = merchant.discountPercent }: Extras = {},
): Bill {
  let left = reducedBy(amount, discountPercent);
  const couponTotal = couponValue(coupon, left);
  left -= couponTotal;

  const shares = giftCards.map((giftCard) => {
    const share = Math.min(giftCard.value, left);
    left -= share;
    return { giftCard, share };
  });
  const giftCardTotal = shares.reduce((sum, { share }) => sum + share, 0);

  // Whoever was shown a price with points must not be charged without them.
  if (points && (!merchant.takesPoints || points > member.points))
    throw new Refusal('not_enough_point');
  const redeemable = merchant.takesPoints ? Math.min(member.points, left) : 0;
  const redeemed = Math.min(points, redeemable);
  const pointTotal = worthOf(redeemed);
  const total = left - pointTotal;
  return {
    amount,
    coupon,
    couponTotal,
    giftCards: shares,
    giftCardTotal,
    redeemable,
    points: redeemed,
    pointTotal,
    total,
    cashback: cashbackOf(merchant, total),
  };
}

/** What a payment by credit card costs beside the amount. */
export function processingFee(cents: number) {
  const fees = shareOf(cents, 3);
  const feesVAT = shareOf(fees, 10);
  return { fees, feesVAT, totalFee: fees + feesVAT };
}
