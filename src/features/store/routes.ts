import type { Routes } from '@/core';
import type { StoreInfo } from '@/domain/merchants/storeSlice';
import type { KnownStore } from './knownStore';

declare module '@/core' {
  interface RouteParams {
    storeDetailScreen: KnownStore;
    moreInformationScreen: StoreInfo;
  }
}

export const storeRoutes: Routes = {
  storeDetailScreen: {
    load: () => import('./StoreDetailScreen'),
    leadsTo: ['paymentAtStoreEnterAmountScreen', 'moreInformationScreen'],
    recordOf: ({ fkUser, idPlims }) => String(fkUser || idPlims),
  },
  moreInformationScreen: { load: () => import('./MoreInformationScreen') },
  productListByMerchantScreen: {
    load: () => import('./ProductListByMerchantScreen'),
    leadsTo: ['productDetailScreen'],
    recordOf: ({ fkUser, groupID }) => `${fkUser} ${groupID}`,
  },
};
