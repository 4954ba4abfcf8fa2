import type { Routes } from '@/core';

declare module '@/core' {
  interface RouteParams {
    kycBenefitsScreen: { kycStatus: string };
  }
}

export const moreRoutes: Routes = {
  MoreTab: { tab: 'more', load: () => import('./MoreScreen') },
};
