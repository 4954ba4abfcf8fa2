import { defineCase, RewardsAccountInfoGQL } from '@/api';
import { AppConfig, memberId } from '@/core';
import type { PageAsked } from '@/common-ui';
import { namedPlace } from '@/domain/places/lastLocation';

/** Which movements of the member's points are told. */
export const PointHistory = { received: 1, spent: 2 } as const;

type Wanted = PageAsked & { type: (typeof PointHistory)[keyof typeof PointHistory] };

/** The member's points as they came and went. The server says on which day of the member's that was. */
export const getUserPointHistoryWithTimeZone = defineCase(
  'myRewards/getUserPointHistoryWithTimeZone',
  RewardsAccountInfoGQL.GetUserPointHistoryWithTimeZone,
  {
    input: ({ pageIndex, pageSize, type }: Wanted) => ({
      page: pageIndex,
      size: pageSize,
      type,
      lang: AppConfig.CURRENT_LANGAUGE,
      timeZone: Intl.DateTimeFormat().resolvedOptions().timeZone,
      userId: memberId(),
    }),
    takes: ({ result }) =>
      (result ?? []).flatMap(({ day, data }) =>
        (data ?? []).map((movement) => ({ ...movement, day: day ?? '' })),
      ),
  },
);

/** The ways to earn points that there are at present. */
export const getAllEnablePointType = defineCase(
  'howToEarnPoints/getAllEnablePointType',
  RewardsAccountInfoGQL.GetAllEnablePointType,
  {
    input: (_page: PageAsked) => ({ lang: AppConfig.CURRENT_LANGAUGE }),
    takes: ({ result }) => ({ items: result ?? [], totalPages: 1 }),
  },
);

/** What points can buy is asked for near the place that was looked around last. */
const nearby = ({ pageIndex, pageSize }: PageAsked) => ({ ...namedPlace(), pageIndex, pageSize });

export const getGiftCardsList = defineCase(
  'reward_options/getGiftCardsList',
  RewardsAccountInfoGQL.GetAllPromoGiftplimsByLocation,
  { input: nearby, takes: ({ result }) => result ?? [] },
);

export const getProductsList = defineCase(
  'reward_options/getProductsList',
  RewardsAccountInfoGQL.GetProductionBuyPoint,
  { input: nearby, takes: ({ result }) => result ?? [] },
);
