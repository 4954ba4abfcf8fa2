import type { Routes } from '@/core';

export const productRoutes: Routes = {
  productDetailScreen: {
    load: () => import('./ProductDetailScreen'),
    leadsTo: ['shoppingCartScreen', 'storeDetailScreen'],
    recordOf: ({ id }) => id,
  },
};
