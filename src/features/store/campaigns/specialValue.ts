import { convertToNumberSafely, moneyOf } from '@/core';
import { valueOf } from '@/domain/coupons/couponWords';
import { type CouponRecord, CouponType } from '@/domain/coupons/coupon';

/** What a store's coupon or special gives, in a few words; nothing where its name says it. */
export function specialValue(campaign: CouponRecord): string {
  const { campaignType, maxOff, locale } = campaign;
  if (campaignType !== CouponType.CampaignTypeFreeStuff)
    return valueOf({ ...campaign, offerDetail: undefined });
  if (convertToNumberSafely(maxOff) <= 0) return '';
  return moneyOf(maxOff, locale?.currency);
}
