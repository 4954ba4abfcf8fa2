import { jsonText } from '@/api';
import { type AuthRoot, authSelectors, convertToNumberSafely as number, store } from '@/core';
import { paidCouponId } from '@/domain/coupons/coupon';
import type { Discounts } from '@/domain/discounts/discounts';
import { hasCoupon, shareGiftCards } from './amounts';

/** The coupon and the gift cards as the older payments take them. */
export function writeDiscounts(
  { coupon, giftCards = {} }: Discounts,
  { giftCardDiscount }: { giftCardDiscount: number },
  currency: string,
) {
  const account = authSelectors.getAccountInformation(store.getState<AuthRoot>());
  return {
    couponArray: hasCoupon(coupon)
      ? jsonText([
          {
            idCouponsTransaction: paidCouponId(coupon),
            couponCode: coupon.couponCode,
            couponType: coupon.couponType == null ? undefined : number(coupon.couponType),
          },
        ])
      : ('' as const),
    giftPlimArray: giftCardDiscount
      ? jsonText(
          shareGiftCards(giftCards, giftCardDiscount).map(({ card, amount }) => ({
            transId: card.id ?? '',
            currency: card.currency || currency || account?.locale?.currency || '',
            amount,
            typeGift: card.type ?? '',
            userId: account?.idUsers ?? -1,
          })),
        )
      : ('' as const),
  };
}
