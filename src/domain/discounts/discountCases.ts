import { defineCase, ScanQrGQL } from '@/api';
import { memberId } from '@/core';
import type { PageAsked } from '@/common-ui';
import type { CouponRecord } from '@/domain/coupons/coupon';
import type { ScanQRGiftCardBaseInfo } from '@/domain/gift-cards/giftCardWords';

type Buying = {
  merchantId: number;
  /** Of an order's products, with commas between them; empty for a payment. */
  idProducts?: string;
};

/** These lists come whole. */
const onePage = <Item>(items: readonly Item[] | null | undefined) => ({
  items: items ?? [],
  totalPages: 1,
});

/** The member's coupons that this merchant takes. */
export const getCouponByUserAndProduct = defineCase(
  'payment/getCouponByUserAndProduct',
  ScanQrGQL.getCouponByUserAndProductQuery,
  {
    input: ({ merchantId, idProducts = '' }: Buying) => ({
      userId: memberId(),
      idProducts,
      merchantId,
    }),
    takes: ({ result }) => onePage<CouponRecord>(result),
  },
);

/** The coupon behind a typed code; an empty record where there is none. */
export const getCouponInMerchantByCouponCode = defineCase(
  'payment/getCouponInMerchantByCouponCode',
  ScanQrGQL.getCouponInMerchantByCouponCodeQuery,
  {
    input: ({ merchantId, idProducts = '', couponCode }: Buying & { couponCode: string }) => ({
      couponCode,
      fkMerchant: merchantId,
      fkUser: memberId(),
      idProducts,
    }),
    takes: ({ result }): CouponRecord => result ?? {},
  },
);

/** Accepted: the member may use this coupon now. */
export const checkApplyCouponForUser = defineCase(
  'payment/checkApplyCouponForUser',
  ScanQrGQL.checkApplyCouponForUserQuery,
  {
    input: ({ idCoupon }: CouponRecord) => ({ fkUser: memberId(), couponId: idCoupon ?? -1 }),
  },
);

/** The member's gift cards that this merchant takes. */
export const getGiftPlimByUserAndMerchantId = defineCase(
  'payment/getGiftPlimByUserAndMerchantId',
  ScanQrGQL.getGiftPlimByUserAndMerchantIdQuery,
  {
    input: ({ merchantId }: Buying) => ({ userId: memberId(), merchantId }),
    takes: ({ result }) => onePage<ScanQRGiftCardBaseInfo>(result),
  },
);

/** The coupons and specials of all merchants that the member can use, by name. */
export const getCouponList = defineCase(
  'payment/getCouponList',
  ScanQrGQL.getCouponSpecialForWalletUserQuery,
  {
    input: ({ keyword = '', ...page }: PageAsked & { keyword?: string }) => ({ keyword, ...page }),
    takes: ({ result }): readonly CouponRecord[] => result ?? [],
  },
);
