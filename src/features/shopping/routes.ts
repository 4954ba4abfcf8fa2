import type { LastLocation, Routes } from '@/core';

declare module '@/core' {
  interface RouteParams {
    /** The tab to turn to: "nearby", "giftCards" or "products". */
    shoppingScreen: { initialTab?: string };
    setLocationScreen: { onChangeLocation?: (place: LastLocation) => void };
  }
}

export const shoppingRoutes: Routes = {
  shoppingScreen: {
    tab: 'shopping',
    load: () => import('./ShoppingScreen'),
    leadsTo: ['storeDetailScreen', 'productDetailScreen', 'setLocationScreen'],
  },
  setLocationScreen: { load: () => import('./SetLocationScreen') },
};
