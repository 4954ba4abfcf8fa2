import { defineCase, RewardsAccountInfoGQL } from '@/api';
import { AppConfigurationActions, store } from '@/core';

/** How many rewards there are for the member, and how many are new. */
export const getRewardInfo = defineCase(
  'myRewards/getRewardInfo',
  RewardsAccountInfoGQL.GetRewardInfo,
  {
    counts: 'latest',
    isBackground: true,
    applies(result) {
      store.dispatch(
        AppConfigurationActions.setMyRewardInfo({ myRewardInfo: result ?? undefined }),
      );
    },
  },
);
