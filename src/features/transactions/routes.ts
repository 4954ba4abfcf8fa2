import type { Routes } from '@/core';

declare module '@/core' {
  interface RouteParams {
    /** Without a card it starts with the member's first. */
    transactionHistoryScreen: { cardToken?: string };
    /** A push message knows the transaction alone. */
    transactionDetails: { id: string; cardToken?: string };
  }
}

export const transactionsRoutes: Routes = {
  transactionHistoryScreen: {
    load: () => import('./TransactionHistoryScreen'),
    tab: 'transactions',
    isAlsoAboveTabs: true,
    recordOf: ({ cardToken }) => cardToken,
  },
  transactionDetails: {
    load: () => import('./TransactionDetailScreen'),
    recordOf: ({ id }) => id,
  },
};
