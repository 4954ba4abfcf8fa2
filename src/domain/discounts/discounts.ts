import type { CouponRecord } from '@/domain/coupons/coupon';
import type { ScanQRGiftCardBaseInfo } from '@/domain/gift-cards/giftCardWords';

/** The chosen gift cards, by their `id` as text. */
export type GiftCardSelection = Record<string, ScanQRGiftCardBaseInfo>;

/** What a payment can be made cheaper with. */
export type Discounts = {
  coupon?: CouponRecord | null;
  giftCards?: GiftCardSelection;
  points?: number;
};
