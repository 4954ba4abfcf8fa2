import type { Routes } from '@/core';

export const moreRoutes: Routes = {
  MoreTab: { tab: 'more', load: () => import('./MoreScreen') },
};
