import type { Routes } from '@/core';

declare module '@/core' {
  interface RouteParams {
    shoppingScreen: { initialTab?: string };
    kycBenefitsScreen: { kycStatus: string };
  }
}

export const moreRoutes: Routes = {
  MoreTab: { tab: 'more', load: () => import('./MoreScreen') },
};
