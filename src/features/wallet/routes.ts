import type { Routes } from '@/core';
import type { WalletTabKeys } from '@/common-ui';

declare module '@/core' {
  interface RouteParams {
    /** `screen` is the page that it opens on. */
    WalletTab: { screen?: (typeof WalletTabKeys)[keyof typeof WalletTabKeys] };
  }
}

export const walletRoutes: Routes = {
  WalletTab: { tab: 'wallet', load: () => import('./WalletScreen') },
  cashCardDetailScreen: {
    load: () => import('./card-detail/CashCardDetailScreen'),
    recordOf: ({ card }) => card.tokenValue,
  },
};
