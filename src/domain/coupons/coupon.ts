import { convertToNumberSafely } from '@/core';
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

/** By which a payment names a coupon. One that no campaign has given has only its own number. */
export const paidCouponId = ({ idCampaignSpecail, idCoupon }: CouponRecord): number =>
  convertToNumberSafely(idCampaignSpecail) || convertToNumberSafely(idCoupon);
