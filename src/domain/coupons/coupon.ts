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
