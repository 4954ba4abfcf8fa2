import { convertToNumberSafely, roundMoney } from '@/core';
import { type CouponRecord, CouponType } from '@/domain/coupons/coupon';
import type { Discounts, GiftCardSelection } from '@/domain/discounts/discounts';

/** What a merchant takes off by itself. */
export const calculateMerchantDiscountAmount = (percent: unknown, amount: number): number =>
  (convertToNumberSafely(percent) / 100) * amount;

/** An answer names all its fields, also where nothing is in any. */
const holdsAnything = (value: unknown): boolean =>
  value !== null && typeof value === 'object' ? Object.values(value).some(holdsAnything) : !!value;

export const hasCoupon = (coupon: CouponRecord | null | undefined): coupon is CouponRecord =>
  holdsAnything(coupon);

function couponDiscount(base: number, coupon: CouponRecord | null | undefined): number {
  if (!hasCoupon(coupon)) return 0;
  // However it was filled in, it neither costs anything nor gives more than there is to pay.
  const within = (off: number) => Math.max(0, Math.min(base, off));
  const kind = Number(coupon.campaignType);
  if (kind === CouponType.CampaignTypePercentOff) {
    const share = (base * convertToNumberSafely(coupon.percentOff)) / 100;
    return within(Math.min(share, convertToNumberSafely(coupon.maxOff)));
  }
  const isVoucher =
    kind === CouponType.CampaignTypeVoucher || kind === CouponType.CampaignTypeFreeStuff;
  return isVoucher ? within(convertToNumberSafely(coupon.voucherAmount)) : 0;
}

/** How many points an amount takes. A fraction of one can't be spent; 819.9999999999999 are 820. */
export const pointsFor = (amount: number, rate: number): number =>
  rate > 0 ? Math.trunc(Number((amount / rate).toFixed(6))) : 0;

type Sum = Discounts & {
  subTotal: number;
  merchantDiscount?: number;
  /** What one point is worth. */
  pointRate?: number;
  /** A tax, for example. */
  extra?: number;
};

/**
 * What is left to pay: the merchant's own discount comes first, then the coupon, the gift cards and the
 * points, each from what the one before has left.
 */
export function calculatePaymentAmount(sum: Sum) {
  const { subTotal, merchantDiscount = 0, coupon, giftCards = {}, extra = 0 } = sum;
  const { points = 0, pointRate = 0 } = sum;
  const base = roundMoney(subTotal - merchantDiscount + extra);

  const couponDiscountAmount = roundMoney(couponDiscount(base, coupon));
  const afterCoupon = roundMoney(base - couponDiscountAmount);

  const held = Object.values(giftCards).reduce(
    (total, card) => total + convertToNumberSafely(card.cert_value),
    0,
  );
  const giftCardDiscountAmount = roundMoney(Math.min(afterCoupon, held));
  const afterGiftCards = roundMoney(afterCoupon - giftCardDiscountAmount);

  const isDisabledPointRedemption = afterGiftCards <= 0;
  const mostPoints = isDisabledPointRedemption ? 0 : pointsFor(afterGiftCards, pointRate);
  const redeemable = Math.min(mostPoints, points);
  const redeemPointDiscountValue = roundMoney(redeemable * pointRate);
  // Nobody gives points for nothing.
  const redeemPointValue = redeemPointDiscountValue ? redeemable : 0;
  return {
    totalAmount: roundMoney(afterGiftCards - redeemPointDiscountValue),
    couponDiscountAmount,
    giftCardDiscountAmount,
    redeemPointValue,
    redeemPointDiscountValue,
    isDisabledPointRedemption,
  };
}

/** What each gift card pays of their common discount, in the order of the selection. */
export function shareGiftCards(giftCards: GiftCardSelection, discount: number) {
  let left = discount;
  return Object.values(giftCards).map((card) => {
    const amount = roundMoney(Math.max(0, Math.min(convertToNumberSafely(card.cert_value), left)));
    left = roundMoney(left - amount);
    return { card, amount };
  });
}
