import { translatorOf } from '@/core';

export const translate = translatorOf({
  coupons: { title: 'Coupons', noCouponFound: 'No coupon found' },
});
