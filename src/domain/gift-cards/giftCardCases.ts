import { defineCase, HomeGQL, ScanQrGQL } from '@/api';
import { memberId } from '@/core';
import type { ItemOf, PageAsked } from '@/common-ui';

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
    isCheckSessionLogin: false,
    input: (wanted: WantedGiftCards) => ({ ...wanted, categoryId: '-1' }),
    takes: ({ result }) => ({
      items: result?.data ?? [],
      totalItems: result?.total,
      totalPages: result?.totalPages ?? 0,
    }),
  },
);

export type HeldGiftCardRecord = ItemOf<typeof getGiftCardList>;
