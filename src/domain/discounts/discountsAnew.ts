import { type Outcome, statusCodeOf } from '@/api';
import type { CouponRecord } from '@/domain/coupons/coupon';
import { accepted } from '@/domain/paying/outcomes';
import { getPointRate, getSpendablePoints } from '@/domain/points/pointCases';
import {
  getCouponByUserAndProduct,
  getCouponInMerchantByCouponCode,
  getGiftPlimByUserAndMerchantId,
} from './discountCases';
import type { Discounts, GiftCardSelection } from './discounts';
import { leftOf } from './usable';

type Buying = { merchantId: number; idProducts?: string };
type Chosen = Discounts & { pointRate?: number };

/** It may have come from the member's list or by its code. Nothing where it can't be used any more. */
async function couponAnew(coupon: CouponRecord, buying: Buying): Promise<Outcome<Discounts>> {
  const held = await getCouponByUserAndProduct(buying);
  if (held.kind !== 'accepted') return held;
  const own = held.result.items.find(({ idCoupon }) => idCoupon === coupon.idCoupon);
  const { couponCode } = coupon;
  if (own) return accepted({ coupon: { ...own, couponCode: own.couponCode || couponCode } });
  if (!couponCode) return accepted({ coupon: undefined });
  const found = await getCouponInMerchantByCouponCode({ ...buying, couponCode });
  if (found.kind === 'refused' && statusCodeOf(found)) return accepted({ coupon: undefined });
  if (found.kind !== 'accepted') return found;
  const isIt = found.result.idCoupon === coupon.idCoupon;
  return accepted({ coupon: isIt ? { ...found.result, couponCode } : undefined });
}

async function giftCardsAnew(
  chosen: GiftCardSelection,
  buying: Buying,
): Promise<Outcome<Discounts>> {
  const held = await getGiftPlimByUserAndMerchantId(buying);
  if (held.kind !== 'accepted') return held;
  return accepted({ giftCards: leftOf(chosen, held.result.items) });
}

async function pointsAnew(points: number): Promise<Outcome<Chosen>> {
  const held = await getSpendablePoints();
  if (held.kind !== 'accepted') return held;
  // Asked second: unlike the first question, it waits for no connection.
  const rate = await getPointRate();
  if (rate.kind !== 'accepted') return rate;
  return accepted({ points: Math.min(points, held.result), pointRate: rate.result });
}

/**
 * The chosen discounts as the server has them now: another phone may have spent them. Without every answer
 * there are none.
 */
export async function discountsAnew<Choices extends Chosen>(
  choices: Choices,
  buying: Buying,
): Promise<Outcome<Choices>> {
  const { coupon, giftCards = {}, points } = choices;
  const outcomes = await Promise.all([
    coupon?.idCoupon ? couponAnew(coupon, buying) : accepted({}),
    Object.keys(giftCards).length ? giftCardsAnew(giftCards, buying) : accepted({}),
    points ? pointsAnew(points) : accepted({}),
  ]);
  let now = choices;
  for (const outcome of outcomes) {
    if (outcome.kind !== 'accepted') return outcome;
    now = { ...now, ...outcome.result };
  }
  return accepted(now);
}
