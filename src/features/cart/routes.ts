import type { Routes } from '@/core';

export const cartRoutes: Routes = {
  shoppingCartScreen: {
    load: () => import('./ShoppingCartScreen'),
    leadsTo: ['orderConfirmationScreen'],
  },
};
