import { later } from '@/common-ui';

// The wallet's tabs.
export const PointsTab = later(() => import('./points/PointsTab'));
export const RewardGiftCardsTab = later(() => import('./options/GiftCardsTab'));
export const RewardProductsTab = later(() => import('./options/ProductsTab'));
export const LoyaltyCardsTab = later(() => import('./loyalty/LoyaltyCardsTab'));
