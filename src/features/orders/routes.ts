import type { Routes } from '@/core';

declare module '@/core' {
  interface RouteParams {
    ordersDetailScreen: { orderNumber: string };
  }
}

export const ordersRoutes: Routes = {
  myOrdersScreen: { load: () => import('./MyOrdersScreen'), leadsTo: ['ordersDetailScreen'] },
  ordersDetailScreen: {
    load: () => import('./OrdersDetailScreen'),
    recordOf: ({ orderNumber }) => orderNumber,
  },
};
