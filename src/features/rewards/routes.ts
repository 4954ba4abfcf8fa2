import type { Routes } from '@/core';
import type { PunchCard } from './loyalty/loyaltyCard';

declare module '@/core' {
  interface RouteParams {
    punchCardDetailScreen: PunchCard;
  }
}

export const rewardsRoutes: Routes = {
  myRewardsScreen: { load: () => import('./history/MyRewardsScreen') },
  pointRedemptionScreen: { load: () => import('./history/PointRedemptionScreen') },
  howToEarnPointsScreen: { load: () => import('./earning/HowToEarnPointsScreen') },
  rewardOptionsScreen: { load: () => import('./options/RewardOptionsScreen') },
  punchCardDetailScreen: {
    load: () => import('./loyalty/PunchCardDetailScreen'),
    recordOf: ({ idCampaignSpecail, idCoupon }) => `${idCampaignSpecail} ${idCoupon}`,
  },
};
