import type { Routes } from '@/core';

declare module '@/core' {
  interface RouteParams {
    /** Opened on one of its pages, by the key of that. */
    WalletTab: {
      screen?: 'cards' | 'giftCards' | 'tickets' | 'walletCoupons' | 'punchCards' | 'points';
    };
  }
}

export const walletRoutes: Routes = {
  WalletTab: { tab: 'wallet', load: () => import('./WalletScreen') },
  cashCardDetailScreen: {
    load: () => import('./card-detail/CashCardDetailScreen'),
    recordOf: ({ card }) => card.tokenValue,
  },
};
