import type { Routes } from '@/core';

export const walletRoutes: Routes = {
  WalletTab: { tab: 'wallet', load: () => import('./WalletScreen') },
  cashCardDetailScreen: {
    load: () => import('./card-detail/CashCardDetailScreen'),
    recordOf: ({ card }) => card.tokenValue,
  },
};
