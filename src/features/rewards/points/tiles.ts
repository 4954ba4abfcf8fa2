import { type RouteKey } from '@/core';
import { LightTheme } from '@/common-ui';
import { translate } from '../texts';

const { icons } = LightTheme.components;

type Tile = { icon: typeof icons.myRewardsCustom; title: string; opens: RouteKey };

/** Where the points tab leads, by the key that the configuration gives a tile. */
export const tiles: Partial<Record<string, Tile>> = {
  my_rewards: {
    icon: icons.myRewardsCustom,
    title: translate('wallet.pointsTab.myRewards'),
    opens: 'myRewardsScreen',
  },
  how_to_earn_points: {
    icon: icons.howToEarnPointsCustom,
    title: translate('wallet.pointsTab.howToEarnPoints'),
    opens: 'howToEarnPointsScreen',
  },
  point_redemption: {
    icon: icons.pointRedemptionCustom,
    title: translate('wallet.pointsTab.pointRedemption'),
    opens: 'pointRedemptionScreen',
  },
  reward_options: {
    icon: icons.rewardOptionsCustom,
    title: translate('wallet.pointsTab.rewardOptions'),
    opens: 'rewardOptionsScreen',
  },
};
