import { type DateValue, formatDate, moneyOf, readDate } from '@/core';
import { CouponType } from './coupon';
import { translate } from './texts';

/** What cards show of a coupon, whichever list it came with. */
export type ShownCoupon = {
  readonly couponName?: string | null;
  readonly merchantName?: string | null;
  readonly imageUrl?: string | null;
  readonly imageShow?: string | null;
  readonly description?: string | null;
  readonly offerDetail?: string | null;
  readonly couponType?: number | null;
  readonly percentOff?: number | null;
  readonly voucherAmount?: number | null;
  readonly expireDate?: string | number | boolean | null;
  readonly locale?: { readonly currency?: string | null } | null;
};

/**
 * What it gives, in a few words; nothing for a coupon whose name says it. `hasDecimals` as for `moneyOf`.
 */
export function valueOf(coupon: ShownCoupon, hasDecimals?: boolean): string {
  const { couponType, percentOff, voucherAmount, offerDetail, locale } = coupon;
  if (couponType === CouponType.CampaignTypePercentOff && percentOff)
    return translate('coupons.percentOff', { percent: percentOff });
  if (couponType === CouponType.CampaignTypeBuyXGetY) return offerDetail ?? '';
  if (couponType === CouponType.CampaignTypeVoucher && voucherAmount)
    return moneyOf(voucherAmount, locale?.currency, hasDecimals);
  return '';
}

/** "Valid until 12/31/2026"; nothing for a coupon without an end. */
export function termOf({ expireDate }: ShownCoupon, key: 'validUntil' | 'expireDate'): string {
  const date = formatDate(readDate(expireDate as DateValue, true), 'MM/DD/YYYY');
  return date && translate(`coupons.${key}`, { date });
}
