import type { Routes } from '@/core';
import type { ContentGroup } from '@/domain/merchants/contentGroups';

declare module '@/core' {
  interface RouteParams {
    couponsListScreen: ContentGroup;
  }
}

export const couponsRoutes: Routes = {
  couponsListScreen: {
    load: () => import('./CouponsListScreen'),
    recordOf: ({ fkUser, groupID }) => `${fkUser} ${groupID}`,
  },
};
