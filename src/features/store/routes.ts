import type { Routes } from '@/core';
import type { ContentGroup } from '@/domain/merchants/contentGroups';
import type { StoreInfo } from '@/domain/merchants/storeSlice';
import type { Spot } from '@/platform/links';
import type { KnownStore } from './knownStore';

declare module '@/core' {
  interface RouteParams {
    storeDetailScreen: KnownStore;
    moreInformationScreen: StoreInfo;
    /** Seen from a place, where one is known. */
    productListByMerchantScreen: ContentGroup &
      Partial<Spot> & {
        /** Whoever has written a link has named the group, and not the merchant. */
        isNamedByLink?: boolean;
      };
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
