import type { Routes } from '@/core';

export const walletRoutes: Routes = {
  WalletTab: { tab: 'wallet', load: () => import('./WalletScreen') },
};
