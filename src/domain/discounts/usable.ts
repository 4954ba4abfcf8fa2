import { convertToNumberSafely } from '@/core';
import { type CouponRecord, CouponType } from '@/domain/coupons/coupon';
import type { GiftCardSelection } from './discounts';
import type { ScanQRGiftCardBaseInfo } from '@/domain/gift-cards/giftCardWords';

/** A line of an order. */
export type OrderedProduct = {
  readonly idProducts?: string | number | boolean | null;
  readonly quantity?: string | number | boolean | null;
};

const gets = ({ idProduct, quantityBuy }: CouponRecord, line: OrderedProduct) =>
  Number(line.idProducts) === Number(idProduct ?? NaN) &&
  Number(line.quantity) >= Number(quantityBuy ?? NaN);

/** True for an id that it is asked about for the first time. */
function firstTimes() {
  const known = new Set<unknown>();
  return (id: unknown) => !known.has(id) && !!known.add(id);
}

/** Each coupon once. What gives goods for goods needs an order that has enough of them. */
export function usableCoupons(
  coupons: readonly CouponRecord[],
  products: readonly OrderedProduct[] = [],
): CouponRecord[] {
  const isNew = firstTimes();
  return coupons.filter(
    (coupon) =>
      Number(coupon.idCoupon) > 0 &&
      isNew(coupon.idCoupon) &&
      (coupon.couponType !== CouponType.CampaignTypeBuyXGetY ||
        products.some((line) => gets(coupon, line))),
  );
}

/** The coupon in use comes first, the others by their numbers. */
export function withFirst(coupons: CouponRecord[], inUse: CouponRecord | undefined) {
  const isInUse = ({ idCoupon }: CouponRecord) => idCoupon === inUse?.idCoupon;
  if (!coupons.some(isInUse)) return coupons;
  const others = coupons.filter((coupon) => !isInUse(coupon));
  others.sort((one, other) => Number(one.idCoupon) - Number(other.idCoupon));
  return [...coupons.filter(isInUse), ...others];
}

export const giftCardId = ({ id }: ScanQRGiftCardBaseInfo) => String(id);

/** Each gift card with money on it once, those in use first. */
export function usableGiftCards(
  giftCards: readonly ScanQRGiftCardBaseInfo[],
  inUse: GiftCardSelection,
): ScanQRGiftCardBaseInfo[] {
  const isNew = firstTimes();
  const usable = giftCards.filter(
    ({ id, cert_value }) => id && convertToNumberSafely(cert_value) > 0 && isNew(String(id)),
  );
  const isInUse = (giftCard: ScanQRGiftCardBaseInfo) => giftCardId(giftCard) in inUse;
  return [...usable.filter(isInUse), ...usable.filter((giftCard) => !isInUse(giftCard))];
}

/** Those of a choice that still have money on them, with what that is by now. */
export const leftOf = (
  chosen: GiftCardSelection,
  giftCards: readonly ScanQRGiftCardBaseInfo[],
): GiftCardSelection =>
  Object.fromEntries(
    usableGiftCards(giftCards, chosen)
      .map((card) => [giftCardId(card), card] as const)
      .filter(([id]) => id in chosen),
  );
