import type { Selected } from '@/api/registry';
import type { campaignCoupon } from '@/api/registries/records/coupons';

/** What a coupon gives. */
export const CouponType = {
  CampaignTypeBlank: 1,
  CampaignTypePercentOff: 2,
  CampaignTypeBuyXGetY: 3,
  CampaignTypeVoucher: 4,
  CampaignTypeFreeStuff: 5,
  CampaignTypeAdvertising: 6,
  CampaignTypePunchCard: 8,
  CampaignTypeGreenStamp: 12,
  CampaignTypePurchaseCard: 15,
} as const;

export type CouponRecord = Partial<Selected<typeof campaignCoupon>>;

/** A gift card that the member can spend at the merchant. */
export type ScanQRGiftCardBaseInfo = {
  id?: string | number | boolean | null;
  name?: string | null;
  img?: string | null;
  thumb?: string | null;
  currency?: string | null;
  /** What is left on it. */
  cert_value?: string | number | boolean | null;
  type?: string | number | boolean | null;
  locale?: { currency?: string | null } | null;
};

/** The chosen gift cards, by their `id` as text. */
export type GiftCardSelection = Record<string, ScanQRGiftCardBaseInfo>;

/** What a payment can be made cheaper with. */
export type Discounts = {
  coupon?: CouponRecord | null;
  giftCards?: GiftCardSelection;
  points?: number;
};
