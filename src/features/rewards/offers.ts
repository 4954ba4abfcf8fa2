import { later } from '@/common-ui';

// The wallet's tabs.
export const PointsTab = later(() => import('./points/PointsTab'));
export const LoyaltyCardsTab = later(() => import('./loyalty/LoyaltyCardsTab'));
