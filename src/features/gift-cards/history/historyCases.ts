import { defineCase, GiftCardGQL } from '@/api';
import { memberId } from '@/core';
import type { PageAsked } from '@/common-ui';

type Wanted = PageAsked & { from: number; to: number };

/** What merchants took from the member's gift cards, the newest first. */
export const getGiftCardRedemptionHistory = defineCase(
  'RedemptionHistory/getGiftCardRedemptionHistory',
  GiftCardGQL.GetGiftCardRedemptionHistory,
  {
    input: ({ from, to, pageIndex, pageSize }: Wanted) => ({
      startTimestamp: from,
      endTimeStamp: to,
      // The server counts them from 0.
      pageIndex: pageIndex - 1,
      pageSize,
      type: 'GiftCardRedeemTransaction',
      userId: Math.max(memberId(), 0),
    }),
    takes: ({ result }) => ({
      items: result?.content ?? [],
      // The page behind the last that it tells of may hold some, too.
      totalPages: result?.totalPages ? result.totalPages + 1 : 0,
    }),
  },
);
