import { defineCase, RewardsAccountInfoGQL } from '@/api';
import { AppConfigurationActions, store } from '@/core';
import { confetti } from './confetti';

/** How many rewards there are for the member, and how many are new. */
export const getRewardInfo = defineCase(
  'myRewards/getRewardInfo',
  RewardsAccountInfoGQL.GetRewardInfo,
  {
    // Whoever celebrates is told, too.
    counts: 'first',
    isBackground: true,
    applies(result) {
      store.dispatch(
        AppConfigurationActions.setMyRewardInfo({ myRewardInfo: result ?? undefined }),
      );
    },
  },
);

/** In milliseconds. */
const celebration = 5_000;

/** Has confetti fall if there is a reward that the member hasn't seen. */
export function celebrate(unread: unknown) {
  if (Number(unread) > 0) confetti.show(celebration);
}

async function celebrateNews() {
  const outcome = await getRewardInfo();
  if (outcome.kind === 'accepted') celebrate(outcome.result?.unread);
}

/** Where news of rewards leads. What is new is celebrated as soon as the server has said so. */
export function newsOfRewards() {
  void celebrateNews();
  return { opens: 'myRewardsScreen' as const };
}
