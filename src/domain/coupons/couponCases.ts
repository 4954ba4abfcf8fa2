import { CouponGQL, defineCase, HomeGQL, StoreDetailGQL } from '@/api';
import { memberId } from '@/core';
import type { ItemOf, PageAsked } from '@/common-ui';
import { contentCase } from '@/domain/merchants/contentCase';

/** The coupons that a merchant's tile leads to. */
export const getCouponList = contentCase(
  'Coupon/getCouponList',
  HomeGQL.HomeContent.GetLinqoGroupCategoryQuery,
  StoreDetailGQL.CategoriesQuery.GetCategoryDetailCouponsQuery,
);

/** The coupons that the member has collected. */
export const getWalletCouponList = defineCase(
  'Coupon/getWalletCouponList',
  CouponGQL.LoadCouponList,
  {
    input: ({ pageIndex, pageSize }: PageAsked) => ({
      filter: -1,
      keyword: '',
      fkUser: memberId(),
      pageIndex,
      pageSize,
    }),
    takes: ({ result }) => result ?? [],
  },
);

export type OfferedCoupon = ItemOf<typeof getCouponList>;
export type WalletCoupon = ItemOf<typeof getWalletCouponList>;
