import { CouponGQL, defineCase, HomeGQL, ScanQrGQL, StoreDetailGQL } from '@/api';
import { memberId } from '@/core';
import type { PageAsked } from '@/common-ui';
import { contentCase } from '@/domain/merchants/contentCase';

/** What a use case's page holds. */
type ItemOf<Case extends (...given: never) => Promise<unknown>> =
  Extract<Awaited<ReturnType<Case>>, { kind: 'accepted' }> extends {
    result: readonly (infer Item)[];
  }
    ? Item
    : never;

/** The gift cards that the member was given, with the codes that pay with them. */
export const getGiftCardList = defineCase(
  'payment/getGiftCardList',
  ScanQrGQL.getWalletDisplayByReceiverUserIdQuery,
  {
    input: ({ pageIndex, pageSize }: PageAsked) => ({
      receiverUserId: String(memberId()),
      keyword: '',
      pageIndex: String(pageIndex),
      pageSize: String(pageSize),
      filter: '0',
    }),
    takes: ({ result }) => result?.transDisplay ?? [],
  },
);

type WantedGiftCards = PageAsked & {
  keyword?: string;
  /** All merchants' when left out. */
  merchantId?: number;
};

/** The gift cards that are for sale. */
export const getListGiftCard = defineCase(
  'giftCard/getListGiftCard',
  HomeGQL.FeatureGiftCards.GetListGiftCardQuery,
  {
    input: (wanted: WantedGiftCards) => ({ ...wanted, categoryId: '-1' }),
    takes: ({ result }) => ({
      items: result?.data ?? [],
      totalItems: result?.total,
      totalPages: result?.totalPages ?? 0,
    }),
  },
);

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
export type HeldGiftCardRecord = ItemOf<typeof getGiftCardList>;
export type WalletCoupon = ItemOf<typeof getWalletCouponList>;
