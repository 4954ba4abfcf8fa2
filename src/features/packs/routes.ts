import type { Routes } from '@/core';
import type { PackId, SubPack } from './pack';

declare module '@/core' {
  interface RouteParams {
    /** An address can open it without naming the pack. */
    linqoSubZubListScreen: { linqoZubId?: PackId };
    linqoZubDetailScreen: { linqoSubZubId: PackId };
    orderConfirmationByLinqoZubScreen: { subZubDetails: SubPack };
  }
}

export const packRoutes: Routes = {
  linqoZubListScreen: {
    load: () => import('./lists/PackListScreen'),
    leadsTo: ['linqoSubZubListScreen'],
  },
  linqoSubZubListScreen: {
    load: () => import('./lists/SubPackListScreen'),
    leadsTo: ['linqoZubDetailScreen'],
    recordOf: ({ linqoZubId }) => String(linqoZubId),
  },
  linqoZubDetailScreen: {
    load: () => import('./detail/PackDetailScreen'),
    leadsTo: ['orderConfirmationByLinqoZubScreen'],
    recordOf: ({ linqoSubZubId }) => String(linqoSubZubId),
  },
  orderConfirmationByLinqoZubScreen: {
    load: () => import('./confirmation/PackConfirmationScreen'),
    leadsTo: ['paymentStatusNewScreen'],
    recordOf: ({ subZubDetails }) => String(subZubDetails.linqoSubZubId),
  },
};
