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

type WantedCoupons = PageAsked & {
  keyword?: string;
  /** A kind of coupon, by the server's number for it. All of them when left out. */
  filter?: number;
};

/** The coupons that the member has collected. */
export const getWalletCouponList = defineCase(
  'Coupon/getWalletCouponList',
  CouponGQL.LoadCouponList,
  {
    input: ({ keyword = '', filter = -1, ...page }: WantedCoupons) => ({
      ...page,
      keyword,
      filter,
      fkUser: memberId(),
    }),
    takes: ({ result }) => result ?? [],
  },
);

export type OfferedCoupon = ItemOf<typeof getCouponList>;
export type WalletCoupon = ItemOf<typeof getWalletCouponList>;
